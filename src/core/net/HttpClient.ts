/** Sends JSON requests and passes on the replies. Failed requests aren't repeated: callers can do that in `onError`. */
import type { Request } from "../../engine/device/Device";
import { engine } from "../../engine/Engine";
import { GameLog } from "../log/GameLog";

/** Handler of a reply; called with the request's target as `this`. */
export type OnReply<Target, Reply> = ((this: Target, reply: Reply) => void) | null;
/** Handler of a failed request; called with the request's target as `this`. */
export type OnFailure<Target> = ((this: Target, detail: unknown) => void) | null;
/** Header names and values, alternating. */
export type HeaderList = readonly string[];

export class HttpClient {
  /** Requests that haven't been answered yet. */
  static readonly liveRequests: Request[] = [];
  /** Base address of the developer's server. Not used by `Request`, which gets complete addresses. */
  serverPath = "";

  Init(serverPath: string) {
    this.serverPath = serverPath;
  }

  /**
   * Sends a request. Without a target no handler is called. An error that is thrown in `onSuccess` is passed to
   * `onError`.
   */
  Request<Target extends object, Reply>(
    body: object,
    url: string,
    target: Target | null,
    onSuccess: OnReply<Target, Reply>,
    onError: OnFailure<Target> = null,
    method: Request["method"] = "POST",
    headers: HeaderList = [],
  ) {
    const request = { url, method, headers: toHeaderObject(headers), body: JSON.stringify(body) };
    HttpClient.liveRequests.push(request);
    sendRequest(request)
      .then((reply) => target && onSuccess?.call(target, reply as Reply))
      .finally(() => HttpClient.RemoveLiveRequest(request))
      .catch((detail) => {
        if (target && onError) onError.call(target, detail);
        else GameLog.WeakLog("请求失败", detail);
      })
      .catch((error) => engine.clock.onError(error));
  }

  static RemoveLiveRequest(request: Request) {
    const index = HttpClient.liveRequests.indexOf(request);
    if (index >= 0) HttpClient.liveRequests.splice(index, 1);
  }
}

async function sendRequest(request: Request): Promise<unknown> {
  if (!request.url) throw new Error("没有配置服务器地址");
  const { status, text } = await engine.requests.send(request);
  const [address] = request.url.split("?"); // the query may hold secrets
  if (status >= 400) throw new Error(`${address} 返回了 ${status}`);
  try {
    return JSON.parse(text);
  } catch {
    throw new Error(`${address} 的回复无法读取`);
  }
}

function toHeaderObject(headers: HeaderList) {
  const headerObject: Record<string, string> = {};
  for (let i = 0; i < headers.length; i += 2) headerObject[headers[i]] = headers[i + 1];
  return headerObject;
}
