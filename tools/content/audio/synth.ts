/** The synthesiser of all instruments: sines that die away, and the noise of the touch that started them. */
import { type Instrument, type InstrumentName, instruments } from "../../../content/sounds/instruments";

/** Samples a second of all sounds that are made here. */
export const SAMPLE_RATE = 32000;

const strokeCache = new Map<string, Float32Array>();

/** Samples of one stroke that isn't damped. `pitch` is a MIDI number, `force` goes up to 1. */
export function strokeSamples(instrument: InstrumentName, pitch: number, force: number): Float32Array {
  const key = `${instrument} ${pitch} ${force}`;
  let sound = strokeCache.get(key);
  if (!sound) {
    sound = synthesise(instrument, pitch, force);
    strokeCache.set(key, sound);
  }
  return sound;
}

function synthesise(name: InstrumentName, pitch: number, force: number) {
  const { tones, touch, attack }: Instrument = instruments[name];
  const frequency = 440 * 2 ** ((pitch - 69) / 12);
  const slowness = Math.sqrt(440 / frequency); // low notes ring longer
  const seconds = Math.max(
    ...tones.map(([, , life]) => life * slowness),
    touch ? attack + touch.seconds * 2 : 0,
  );
  const sound = new Float32Array(Math.ceil(seconds * SAMPLE_RATE));
  for (const [times, level, life] of tones) {
    // A soft stroke has weaker overtones.
    if (frequency * times < SAMPLE_RATE * 0.45)
      addTone(sound, frequency * times, level * force ** Math.sqrt(times), life * slowness);
  }
  if (touch) addNoise(sound, touch.pitch, touch.level * force, touch.seconds);
  const rise = attack * SAMPLE_RATE;
  for (let i = 0; i < rise; i++) sound[i] *= 0.5 - 0.5 * Math.cos((Math.PI * i) / rise);
  const fall = Math.min(sound.length, 0.01 * SAMPLE_RATE);
  for (let i = 0; i < fall; i++) sound[sound.length - 1 - i] *= i / fall;
  return sound;
}

/** Adds a sine that has lost 60 dB after `life` seconds. Each sample is computed from the two before it. */
function addTone(sound: Float32Array, frequency: number, level: number, life: number) {
  const turn = (2 * Math.PI * frequency) / SAMPLE_RATE;
  const fade = 0.001 ** (1 / (life * SAMPLE_RATE));
  const a = 2 * fade * Math.cos(turn);
  const b = fade * fade;
  let before = 0;
  let now = level * fade * Math.sin(turn);
  for (let i = 1; i < sound.length; i++) {
    sound[i] += now;
    [before, now] = [now, a * now - b * before];
  }
}

/** Adds noise around one frequency. Its seed is fixed, so that equal music gives equal files. */
function addNoise(sound: Float32Array, frequency: number, level: number, life: number) {
  const width = 0.75; // of the noise band: the nearer to 1, the narrower, until it whistles
  const a = 2 * width * Math.cos((2 * Math.PI * frequency) / SAMPLE_RATE);
  const fade = 0.001 ** (1 / (life * SAMPLE_RATE));
  let seed = 1;
  let [before, now, loud] = [0, 0, level];
  for (let i = 0; i < sound.length && loud > 1e-5; i++) {
    seed = (Math.imul(seed, 1664525) + 1013904223) | 0;
    [before, now] = [now, a * now - width * width * before + seed / 2 ** 31];
    sound[i] += now * loud;
    loud *= fade;
  }
}
