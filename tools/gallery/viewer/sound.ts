/** Shows the waveform of a sound; a click plays it from there. */
import { html } from "../html";

const WIDTH = 1200;
const HEIGHT = 200;

export async function soundPage(path: string) {
  const file = await (await fetch(path)).arrayBuffer();
  const sound = await new OfflineAudioContext(1, 1, 48_000).decodeAudioData(file);
  const player = html("audio", { src: path });
  const wave = html("canvas", { width: WIDTH, height: HEIGHT });
  const cursor = html("i");
  const time = html("output");
  const play = html("button", {
    textContent: "Play",
    onclick: () => (player.paused ? player.play() : player.pause()),
  });
  const loop = html(
    "label",
    {},
    html("input", { type: "checkbox", onchange: () => (player.loop = !player.loop) }),
    "without end",
  );
  drawWaveform(wave, sound);

  const follow = () => {
    const { currentTime, paused } = player;
    cursor.style.left = `${(currentTime / sound.duration) * 100}%`;
    time.textContent = `${currentTime.toFixed(2)} of ${sound.duration.toFixed(2)} s`;
    play.textContent = paused ? "Play" : "Pause";
    if (!paused) requestAnimationFrame(follow);
  };
  for (const event of ["play", "pause", "ended", "seeked"]) player.addEventListener(event, follow);
  wave.onpointerdown = ({ offsetX }) => {
    player.currentTime = (offsetX / wave.clientWidth) * sound.duration;
    player.play();
  };
  follow();
  return html(
    "section",
    { className: "sound" },
    html("div", {}, wave, cursor),
    html("p", {}, play, loop, time),
    player,
  );
}

/** Draws a column for each pixel, from the lowest to the highest value in its time. */
function drawWaveform(canvas: HTMLCanvasElement, sound: AudioBuffer) {
  const pen = canvas.getContext("2d");
  const values = sound.getChannelData(0);
  const step = values.length / WIDTH;
  if (!pen) return;
  pen.fillStyle = "#c8562c";
  for (let x = 0; x < WIDTH; x++) {
    let [low, high] = [0, 0];
    for (let i = Math.floor(x * step); i < (x + 1) * step; i++) {
      low = Math.min(low, values[i]);
      high = Math.max(high, values[i]);
    }
    pen.fillRect(x, (HEIGHT / 2) * (1 - high), 1, Math.max(1, (HEIGHT / 2) * (high - low)));
  }
}
