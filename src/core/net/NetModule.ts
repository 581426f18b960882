/** Module that sends the game's HTTP requests. */
import type { Request } from "../../engine/device/Device";
import { ModuleBase } from "../modules/ModuleBase";
import { ModuleCenter } from "../modules/ModuleCenter";
import { type HeaderList, HttpClient, type OnFailure, type OnReply } from "./HttpClient";

export const JSON_CONTENT: HeaderList = ["Content-Type", "application/json"];

export class NetModule extends ModuleBase {
  override ModuleName = "网络模块";
  readonly httpClient = new HttpClient();

  override Init() {
    ModuleCenter.NetModule = this;
    this.InitOver();
  }

  /** Sends a request, see HttpClient. `_flag` has no effect. `headers` replaces the default headers. */
  Request<Target extends object, Reply>(
    body: object,
    url: string,
    target: Target | null,
    onSuccess: OnReply<Target, Reply>,
    onError: OnFailure<Target> = null,
    _flag = true,
    method: Request["method"] = "POST",
    headers = JSON_CONTENT,
  ) {
    this.httpClient.Request(body, url, target, onSuccess, onError, method, headers);
  }
}
