/** Opens a WebSocket, in browsers and on mini-game hosts. */
import { hostObject } from "../hostObject";
import type { Socket } from "./MatchClient";

/** A mini-game host's socket, which registers listeners by methods. */
export interface HostSocket {
  onOpen(listener: () => void): void;
  onMessage(listener: (event: { data: unknown }) => void): void;
  onClose(listener: () => void): void;
  send(options: { data: string }): void;
  close(options: object): void;
}

export function openSocket(url: string): Socket {
  const host = hostObject()?.connectSocket?.({ url });
  if (!host) return new WebSocket(url) as Socket;
  const socket: Socket = {
    onopen: null,
    onmessage: null,
    onclose: null,
    send: (data) => host.send({ data }),
    close: () => host.close({}),
  };
  host.onOpen(() => socket.onopen?.());
  host.onMessage((event) => socket.onmessage?.(event));
  host.onClose(() => socket.onclose?.());
  return socket;
}
