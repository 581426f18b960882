/** A line to a server that stays open, on whatever the game runs. */
import { hostObject } from "../hostObject";
import type { Socket } from "./MatchClient";

/** What hosts of mini-games have in place of a browser's. */
export interface HostSocket {
  onOpen(listen: () => void): void;
  onMessage(listen: (event: { data: unknown }) => void): void;
  onClose(listen: () => void): void;
  send(wanted: { data: string }): void;
  close(wanted: object): void;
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
