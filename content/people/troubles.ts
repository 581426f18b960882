/** Clips that everybody has for hunger, thirst, cold, illness, madness and death. */
import { blinks, breath, type Clip, type Moment, type Move, nowAndThen, type Skin } from "./acting";

/** Looks that show a state in all clips. */
export const skins: Record<string, Skin> = { crazy: { face: "mad" }, sick: { tint: "ill" } };

/**
 * Hides the rumble mark at the start and end of `growls`. The keys from 1.7 to 2.5 s leave it out,
 * and that is when the mark shows. A new key outside that span needs it too.
 */
const hideRumble = { over: 0 };
/** The stomach rumbles, and a hand rubs it. */
const growls: Move = [
  [0, { alpha: hideRumble }],
  [1.5, { alpha: hideRumble }],
  [1.7, { headY: 2, armL: { bend: -96 }, joints: { chest: { sizeX: 1.035 }, over: { x: -4 } } }],
  [1.9, { headY: 2, armL: { bend: -82 }, joints: { chest: { sizeX: 0.98 }, over: { x: 2 } } }],
  [2.1, { headY: 2, armL: { bend: -96 }, joints: { chest: { sizeX: 1.03 }, over: { x: -4 } } }],
  [2.3, { headY: 2, armL: { bend: -82 }, joints: { chest: { sizeX: 0.98 }, over: { x: 2 } } }],
  [2.5, { headY: 1, armL: { bend: -94 }, joints: { over: { x: -4 } } }],
  [3, { alpha: hideRumble, armL: { bend: -80 } }],
  [3.8, { alpha: hideRumble, armL: { bend: -94 } }],
  [4.9, { alpha: hideRumble }],
];
/**
 * The head rises for 1 s, drops within 0.5 s, stays low until 3 s and recovers slowly. The empty
 * first and last keys let it begin and end at rest. Its 4.2 s aren't stretched by `pace`, although
 * the round that holds it is.
 */
const sighs: Move = [
  [0, {}],
  [1, { headY: -4, lean: -3, head: -4 }],
  [1.5, { headY: 5, lean: 2, head: 3, y: 1 }],
  [3, { headY: 4, lean: 2, head: 2, y: 1 }],
  [4.2, {}],
];

/**
 * One key every 0.07 s, left and right in turn. The number of keys is rounded: 1.9 s gives 27, the
 * last at 1.82 s. The move has no key at rest; it starts at -0.9, and with 27 or 17 keys it ends
 * there too.
 */
const shivers = (seconds: number): Move =>
  Array.from({ length: Math.round(seconds / 0.07) }, (_, i) => [i * 0.07, { x: i % 2 ? 0.9 : -0.9 }]);
/**
 * Two breaths in, the second deeper, then the head goes from -12 to 20 within 0.15 s. This short
 * gap makes the sneeze sudden. What sits on the head flies up by 10 and drops slightly too low
 * before it settles.
 */
const sneezes: Move = [
  [0, {}],
  [0.5, { head: -6, headY: -3, lean: -2 }],
  [0.8, { head: -5, headY: -2, lean: -2 }],
  [1.3, { head: -12, headY: -7, lean: -5, y: -3 }],
  [1.45, { head: 20, headY: 10, lean: 8, y: 3, joints: { onHead: { y: -10, turn: -8 } } }],
  [1.8, { head: 14, headY: 7, lean: 5, joints: { onHead: { y: 2 } } }],
  [2.8, {}],
];

/** A hand fans air. */
const fans: Move = [
  [0, { armR: { bend: 112 } }],
  [0.14, { armR: { bend: 88 } }],
  [0.28, { armR: { bend: 112 } }],
];
/**
 * `fans`, `pants` and `drips` last 0.28, 0.6 and 2.2 s and move different parts, so they can run
 * side by side. Each ends with the values of its first key, which lets it repeat without a jump.
 */
const pants: Move = [
  [0, {}],
  [0.3, { headY: 2, joints: { mouth: { sizeY: 1.12 } } }],
  [0.6, {}],
];
/** Looks up at the sun, and sighs. */
const complains: Move = [
  [0, {}],
  [0.7, { gaze: [2, -5], head: 4, headY: -3 }],
  [2.2, { gaze: [2, -5], head: 4, headY: -3 }],
  [2.8, { headY: 5, lean: 3 }],
  [4, {}],
];
/**
 * The way back from 16 to -6 lies between 1.9 and 2.2 s, when the marks are invisible, so they
 * seem to fall again and again.
 */
const drips: Move = [
  [0, { alpha: { marks: 0 }, joints: { marks: { y: -6 } } }],
  [0.5, { alpha: { marks: 1 } }],
  [1.5, { alpha: { marks: 1 }, joints: { marks: { y: 8 } } }],
  [1.9, { alpha: { marks: 0 }, joints: { marks: { y: 16 } } }],
  [2.2, { alpha: { marks: 0 }, joints: { marks: { y: -6 } } }],
];

/** Stamps from one cold foot to the other. */
const stamps: Move = [
  [0, {}],
  ...[0, 1, 2, 3, 4, 5].map((i): Move[number] => [
    0.2 + i * 0.2,
    { y: i % 2 ? 1 : -4, lean: i % 4 < 2 ? 2 : -2, joints: { [i % 4 < 2 ? "footL" : "footR"]: { y: -5 } } },
  ]),
  [1.5, {}],
];

/** Two keyframes of a mouth that speaks. */
const says = (head: number): Moment[] => [
  { head, joints: { mouth: { sizeY: 0.5 } } },
  { head: head + 2, headY: -2, joints: { mouth: { sizeY: 1.15 } } },
];
/**
 * Talks, listens, then shakes. Five head angles give two keys each, ten in all, from 0 to 1.53 s;
 * the arm changes its bend after every second key. The mouth stays nearly shut from 2 to 3.4 s,
 * and six quick keys follow from 3.6 to 4.25 s.
 */
const phones: Move = [
  ...[-2, -2, 3, 3, -3]
    .flatMap(says)
    .map((how, i): Move[number] => [i * 0.17, { ...how, armL: { swing: 70, bend: i % 4 < 2 ? 20 : 44 } }]),
  [2, { head: 7, headX: 3, joints: { mouth: { sizeY: 0.4 } } }],
  [3.4, { head: 9, headX: 4, joints: { mouth: { sizeY: 0.4 } } }],
  ...[0, 1, 2, 3, 4, 5].map((i): Move[number] => [
    3.6 + i * 0.13,
    { y: i % 2 ? 2 : -3, lean: -3, head: -6, joints: { mouth: { sizeY: 1.2 } } },
  ]),
  [4.9, {}],
];
/**
 * A full turn looks the same as none, so the eyes can spin on in opposite directions without a
 * visible jump.
 */
const dizzy: Move = [
  [0, {}],
  [1.9, { joints: { eyeL: { turn: 360 }, eyeR: { turn: -360 } } }],
];

/**
 * `side` is 1 or -1 and mirrors the hop: the arms swing to 106 and 62, or to 62 and 106. The head
 * tilts against the lean. There are only two keys, ground and top; the landing is the first key of
 * whatever follows.
 */
const hop = (side: number): Move => [
  [0, { x: side * 4, lean: side * 5, head: -side * 4, joints: { skull: { sizeX: 1.05, sizeY: 0.94 } } }],
  [
    0.3,
    {
      y: -9,
      armL: { swing: 84 + side * 22 },
      armR: { swing: 84 - side * 22 },
      joints: { skull: { sizeX: 0.97, sizeY: 1.04 } },
    },
  ],
];
/**
 * Keys at 0, 0.3, 0.6, 0.9 and 1.2 s. The last repeats the first moment, which lands the second
 * hop and closes the loop.
 */
const dances: Move = [
  ...hop(1),
  ...hop(-1).map(([at, how]): Move[number] => [at + 0.6, how]),
  [1.2, hop(1)[0][1]],
];
/**
 * Lasts 2 s against the 1.2 s of `dances`, so the two start together again only after 6 s and the
 * dance looks less regular.
 */
const twinkles: Move = [
  [0, {}],
  [1, { alpha: { marks: 0.2 }, joints: { marks: { y: -6 }, eyeL: { turn: 90 }, eyeR: { turn: 90 } } }],
  [2, {}],
];

/** `pace` stretches all times; 1 is normal, more is slower. */
export const troubles = ({ pace = 1 } = {}): Record<string, Clip> => ({
  Idle_Hungry: {
    state: "hungry",
    moves: [breath(5 * pace, 0.02), growls, nowAndThen(11 * pace, { 4: sighs }), blinks(7.7, 3, 6.2)],
  },
  Idle_Thirsty: {
    state: "thirsty",
    moves: [breath(1.9 * pace, 0.026), fans, pants, drips, nowAndThen(10 * pace, { 3: complains })],
  },
  Idle_Cold: {
    state: "cold",
    moves: [
      breath(2.1 * pace, 0.02),
      nowAndThen(2.9, { 0.4: shivers(1.9) }),
      nowAndThen(8 * pace, { 5: stamps }),
      blinks(6.1, 1.7, 4.2),
    ],
  },
  Idle_Illness: {
    state: "ill",
    moves: [
      breath(2.3 * pace, 0.02),
      nowAndThen(3.7, { 1: shivers(1.2) }),
      nowAndThen(9 * pace, { 4: sneezes }),
      [
        [0, {}],
        [1.6, { alpha: { marks: 0.3 }, joints: { marks: { y: -5 } } }],
        [3.2, {}],
      ],
    ],
  },
  Idle_Crazy: { state: "mad", moves: [breath(2.4 * pace), phones, dizzy] },
  Idle_change: { state: "shroom", moves: [dances, twinkles] },
  Idle_Dead: {
    state: "gone",
    moves: [
      [
        [0, { y: 3, lean: -1.5 }],
        [2.2 * pace, { y: -5, lean: 1.5, head: 2, joints: { onHead: { y: -4, turn: 4 } } }],
        [4.4 * pace, { y: 3, lean: -1.5 }],
      ],
    ],
  },
});
