/** Sends JSON to servers and tells what they answer. It asks once: whoever wants to try again does so in `onError`. */
import type { Request } from "../../engine/device/Device";
import { engine } from "../../engine/Engine";
import { GameLog } from "../log/GameLog";

/** Called on the target. */
export type OnReply<Target, Reply> = ((this: Target, reply: Reply) => void) | null;
export type OnFailure<Target> = ((this: Target, detail: unknown) => void) | null;
/** Names and values by turns. */
export type HeaderList = readonly string[];

export class HttpClient {
  /** On their way. */
  static readonly liveRequests: Request[] = [];
  /** The developer's server. Each request brings its whole address all the same. */
  serverPath = "";

  Init(serverPath: string) {
    this.serverPath = serverPath;
  }

  /** Without a target nobody is called. An error in `onSuccess` goes to `onError`, too. */
  Request<Target extends object, Reply>(
    body: object,
    url: string,
    target: Target | null,
    onSuccess: OnReply<Target, Reply>,
    onError: OnFailure<Target> = null,
    method: Request["method"] = "POST",
    headers: HeaderList = [],
  ) {
    const request = { url, method, headers: byName(headers), body: JSON.stringify(body) };
    HttpClient.liveRequests.push(request);
    ask(request)
      .then((reply) => target && onSuccess?.call(target, reply as Reply))
      .finally(() => HttpClient.RemoveLiveRequest(request))
      .catch((detail) => {
        if (target && onError) onError.call(target, detail);
        else GameLog.WeakLog("请求失败", detail);
      })
      .catch((error) => engine.clock.onError(error));
  }

  static RemoveLiveRequest(request: Request) {
    const at = HttpClient.liveRequests.indexOf(request);
    if (at >= 0) HttpClient.liveRequests.splice(at, 1);
  }
}

async function ask(request: Request): Promise<unknown> {
  if (!request.url) throw new Error("没有配置服务器地址");
  const { status, text } = await engine.requests.send(request);
  const [place] = request.url.split("?"); // what follows may be secret
  if (status >= 400) throw new Error(`${place} 返回了 ${status}`);
  try {
    return JSON.parse(text);
  } catch {
    throw new Error(`${place} 的回复无法读取`);
  }
}

function byName(headers: HeaderList) {
  const names: Record<string, string> = {};
  for (let i = 0; i < headers.length; i += 2) names[headers[i]] = headers[i + 1];
  return names;
}
