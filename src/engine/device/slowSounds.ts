/** What speakers do with sounds whose file loads slowly, or fails to load. */
import { NoAnswer } from "./timeouts";

/** An effect whose file takes longer to load isn't played at all. */
export const MAX_EFFECT_DELAY_MS = 1000;

/** Whether to go on trying to load a sound that failed: endless sounds (music) yes, but an effect would come too late. */
export const shouldRetry = ({ loops }: { loops: number }, error: unknown) =>
  loops === 0 && error instanceof NoAnswer;
