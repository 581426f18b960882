/**
 * Pictures of the guests' screens (lottery, ticket, group photo, dressing room, collection, sign-in): the parts that
 * move or change. Their backgrounds are in `CDN/Guests/`.
 */
import { noHat } from "../../art/guests/dressingRoom";
import { blind, curtains, frames, litRoom, shutters } from "../../art/guests/hotel";
import { cardBack, cardScene, lever } from "../../art/guests/machine";
import { chair, funnel, office, sea } from "../../art/guests/ship";
import { at, box, cel, circle, clipped, down, ellipse, line, path, rect } from "../../art/shapes";
import { type Drawing, drawing, item } from "../drawing";

/** Cell of the collection, in white and grey: tinted by quality. */
const hole =
  rect(2.5, 2.5, 145, 139, 16, down("#ffffff", "#d2d2d2"), 5) +
  clipped(
    box(5, 5, 140, 134, 14),
    path("M0 0h150v26q-75 12 -150 0z", "#3b10402e"),
    ellipse(75, 124, 44, 8, "#3b104044"),
  );
const ticketRim = cel(box(3.5, 3.5, 113, 113, 34), "#ffffff", "#b4b4b4", { dx: -4, dy: -8, edge: 7 });
const NIGHT = "#241640";

const window = (name: "Later" | "Now" | "Gone", draw: (w: number, h: number) => string) => ({
  [`window${name}`]: drawing(draw(196, 244), [196, 244]),
  [`lastWindow${name}`]: drawing(draw(620, 256), [620, 256]),
});
const drawer = (light: string, deep: string, height: number) =>
  rect(2, 8, 92, height, 18, "#1a0a1c66") +
  cel(box(3, 3, 90, height - 4, 18), light, deep, { dx: 0, dy: -9, edge: 5.5 }) +
  cel(box(32, height - 31, 32, 12, 6), "#ffd25a", "#d08a1c", { dx: 0, dy: -4, edge: 4 });

export const guests = {
  // ---------- the lottery ----------
  cardBack: drawing(at(70, 88, 1, 0, cardBack), [140, 180]),
  cardFront: drawing(
    rect(3, 12, 218, 280, 26, "#1a0f3a99") +
      cel(box(3.5, 3.5, 217, 279, 26), "#ffffff", "#c4c4c4", { dx: 0, dy: -10, edge: 7 }),
    [224, 294],
  ),
  cardScene: drawing(cardScene, [192, 200]),
  lever: drawing(at(14, 162, 1, 0, lever), [94, 176]),

  // ---------- the ticket ----------
  ticketRim: drawing(ticketRim, [120, 120], [48, 48, 48, 48]),
  ticketPaper: drawing(rect(0, 0, 80, 80, 24, down("#fff5dc", "#f5dfb2")), [80, 80], [30, 30, 30, 30]),
  notch: drawing(
    clipped("M0 0H40V70H0z", circle(0, 35, 24, NIGHT) + line("M0 11A24 24 0 0 1 0 59", 7)),
    [40, 70],
  ),

  // ---------- the group photo ----------
  funnel: drawing(funnel, [720, 206]),
  shipSea: drawing(sea, [720, 180]),
  office: drawing(office, [92, 92]),
  deckChair: drawing(at(70, 150, 1, 0, chair), [140, 166]),

  // ---------- the dressing room ----------
  noHat: drawing(noHat, [136, 110]),
  anyHat: item("game-die", 80),
  hatPeg: drawing(rect(2.5, 2.5, 75, 75, 20, down("#ffffff", "#d8d8d8"), 5), [80, 80], [28, 28, 28, 28]),
  hatRail: drawing(
    cel(box(3, 3, 642, 22, 10), "#c98a4e", "#8f5a2c", { dx: 0, dy: -7 }) +
      [68, 196, 324, 452, 580].map((x) => circle(x, 13, 8, "#ffd25a", 4)).join(""),
    [648, 28],
  ),

  // ---------- the collection book ----------
  hole: drawing(hole, [150, 144]),
  drawerShut: drawing(drawer("#c98d52", "#8f5b2c", 108), [96, 118]),
  drawerOpen: drawing(drawer("#fff3d6", "#dcb981", 122), [96, 132]),
  Kind_All: item("luggage", 58),
  Kind_Material: item("woodLog", 58),
  Kind_Drink: item("jug", 58),
  Kind_Food: item("canned-food", 58),
  Kind_Medicine: item("firstAid", 58),
  Kind_Item: item("flashlight", 58, { upright: 20 }),
  Kind_Weapon: item("axe", 58, { upright: 20 }),

  // ---------- signing in ----------
  ...(window("Later", frames.later) as Record<"windowLater" | "lastWindowLater", Drawing>),
  ...(window("Now", frames.now) as Record<"windowNow" | "lastWindowNow", Drawing>),
  ...(window("Gone", frames.gone) as Record<"windowGone" | "lastWindowGone", Drawing>),
  shutters: drawing(shutters(164, 140), [164, 140]),
  litRoom: drawing(litRoom(164, 140), [164, 140]),
  curtains: drawing(curtains(164, 140), [164, 140]),
  blind: drawing(blind, [260, 216]),
  lastRoom: drawing(litRoom(260, 216), [260, 216]),
  lastCurtains: drawing(curtains(260, 216), [260, 216]),
};
