/** A short film on a component: what changes of its children in the course of time. */
import { Color } from "pixi.js";
import { engine } from "../engine/Engine";
import type { Component } from "./Component";
import { eases } from "./eases";
import type { KeyFile, TrackFile, TransitionFile } from "./format";
import type { Widget } from "./Widget";

type Value = KeyFile["value"];
interface Track extends TrackFile {
  widget: Widget;
  /** What was there when the transition began: a first key later than 0 starts from it. */
  before: Value;
}

/** These go over from key to key; all others happen at their time. */
const soft = new Set<TrackFile["what"]>([
  ...(["x", "y", "place", "scaleX", "scaleY", "turn", "alpha", "width", "height", "colour", "fill"] as const),
]);

export class Transition {
  readonly name: string;
  /** Runs so many times as fast. */
  speed = 1;
  private readonly seconds: number;
  private at = 0;
  private timesLeft = 0;
  private onDone: (() => void) | null = null;
  /** With keys of its own, since code may set their values; made when the transition is first used. */
  private ownTracks: Track[] | null = null;

  constructor(
    private readonly component: Component,
    private readonly file: TransitionFile,
  ) {
    this.name = file.name;
    this.seconds = Math.max(0.001, ...file.tracks.flatMap(({ keys }) => keys.map((key) => key.at)));
  }

  get playing() {
    return this.timesLeft > 0;
  }

  /** From the start, so many times, 0 for ever. `onDone` is called at the end, but not when it is stopped or played anew. */
  play(times = 1, onDone: (() => void) | null = null) {
    if (this.component.disposed) return;
    this.timesLeft = times || Number.POSITIVE_INFINITY;
    this.onDone = onDone;
    for (const track of this.tracks) track.before = read(track);
    engine.clock.everyFrame(this, this.step);
    this.show(-1, 0);
  }

  /** Where it stands, or at its end, as if it had played so far. */
  stop(atEnd = false) {
    if (!this.playing) return;
    this.timesLeft = 0;
    engine.clock.cancel(this);
    if (!atEnd) return;
    this.show(this.at, this.seconds);
    this.onDone?.();
  }

  /** Sets the keys that bear this label: `setValue("target", x, y)`. */
  setValue(label: string, ...value: [Value] | [x: number, y: number]) {
    const keys = this.tracks.flatMap((track) => track.keys).filter((key) => key.label === label);
    for (const key of keys) key.value = value.length === 2 ? value : value[0];
  }

  /** @internal With its component, where its author said so. */
  begin() {
    if (this.file.auto !== undefined) this.play(this.file.auto);
  }

  private step() {
    const time = this.at + (engine.clock.delta / 1000) * this.speed;
    const rounds = Math.floor(time / this.seconds);
    if (rounds >= this.timesLeft) return this.stop(true);
    if (!rounds) return this.show(this.at, time);
    this.timesLeft -= rounds;
    this.show(this.at, this.seconds);
    if (this.playing) this.show(-1, time % this.seconds);
  }

  /** Softly changing things as they are at `to`, and what happens after `from` until then. */
  private show(from: number, to: number) {
    this.at = to;
    for (const track of this.tracks) {
      const { what, keys } = track;
      if (!soft.has(what)) {
        for (const { at, value } of keys) if (at > from && at <= to) this.happen(track, value);
      } else if (from < keys[keys.length - 1].at) write(track, valueAt(track, to)); // later it is left alone
    }
  }

  private happen(track: Track, value: Value) {
    const name = `${value}`;
    if (track.what === "page") this.component.controller(track.of)?.select(name);
    else if (track.what === "sound") engine.sound.effects.play(name);
    else if (track.what === "play") (track.widget as Component).transition(name)?.play();
    else write(track, value);
  }

  private get tracks() {
    this.ownTracks ??= this.file.tracks.map((track) => ({
      ...track,
      keys: track.keys.map((key) => ({ ...key })),
      widget: this.component.child(track.of) ?? this.component,
      before: 0,
    }));
    return this.ownTracks;
  }
}

function valueAt({ keys, before }: Track, time: number): Value {
  const next = keys.findIndex((key) => key.at > time);
  if (next < 0) return keys[keys.length - 1].value;
  const [from, to]: KeyFile[] = [keys[next - 1] ?? { at: 0, value: before }, keys[next]];
  return mix(from.value, to.value, eases[from.ease ?? "both"]((time - from.at) / (to.at - from.at)));
}

function mix(from: Value, to: Value, share: number): Value {
  const between = (a: number, b: number) => a + (b - a) * share;
  if (typeof from === "number" && typeof to === "number") return between(from, to);
  if (Array.isArray(from) && Array.isArray(to)) return [between(from[0], to[0]), between(from[1], to[1])];
  const [a, b] = [from, to].map((colour) => new Color(`${colour}`).toArray());
  return new Color(a.map((part, i) => between(part, b[i]))).toHex();
}

function read({ widget, what }: Track): Value {
  if (what === "x" || what === "y") return widget.ride[what];
  if (what === "place") return [widget.x, widget.y];
  return (widget as unknown as Record<string, Value>)[what === "turn" ? "rotation" : what];
}

/** x and y ride on top of the widget's own place. */
function write({ widget, what }: Track, value: Value) {
  if (what === "x" || what === "y") widget.rideAt({ [what]: value });
  else if (what === "place") widget.setPlace(...(value as [number, number]));
  else widget.wear({ [what]: value });
}
