/**
 * What a story is about, by name: it stands in the middle of the beach while somebody has to decide.
 * `content/events/subjects.ts` says which event shows which.
 */
import { join, type Parts } from "../../art/shapes";
import type { Group, Place, Thing } from "../place";
import {
  applePrinter,
  bookPrinter,
  doorWithBread,
  glassCase,
  guideAlone,
  guideAtWork,
  handprint,
  littleTug,
  porridge,
  queueing,
  recycler,
  redButton,
  redStone,
  shyStone,
  slidingDoor,
  sweeper,
  tollBooth,
  vendingMachine,
  windowCleaner,
} from "./aboard";
import { ferry, surveyShip, tourBoat } from "./boats";
import { guestWithBill, whistler } from "./bush";
import {
  bearOnSill,
  boatForTwoRooms,
  fourNextDoor,
  fullLift,
  hedgehogBill,
  longBill,
  rockingChair,
  seatedCoats,
  sleepyCaptain,
  softBed,
  thinWall,
  twoDoors,
  vacancySign,
} from "./fullHouse";
import { goatAtDesk, goatOnBarrel } from "./goat";
import { bigParcel, lockedCase, politeCan, thirdTap, wishLamp } from "./goods";
import { breakfast, pool, queueingCrab } from "./guests";
import { coinTable, fallenBanner, iceCreamVan } from "./lobby";
import {
  boiler,
  coldBoat,
  hattedCrab,
  sealInTub,
  sealWithSnow,
  sealWithTowel,
  sleepingBear,
  stuckSnowman,
  tableOfTomorrow,
  wakingBear,
  warmFridge,
} from "./offSeason";
import type { Subject } from "./parts";
import { floatingDoor, pirates, stageShip } from "./pirates";
import {
  bigClock,
  calendar,
  expressMail,
  fishBowl,
  seaSample,
  shipOfToday,
  tableOfYesterday,
} from "./postponed";
import {
  boatForMistakes,
  foreverSoup,
  frogWithPuddle,
  goldKey,
  gooseWithNumber,
  kitchenCall,
  loyalBed,
  puppyOnLuggage,
  returnSlot,
  telephone,
  tickingMachine,
} from "./refund";
import { butler, cupboard, mealCart, warmCart } from "./service";
import { parachute, radio, theodolite } from "./signals";
import { littlePlane, washedBowl } from "./sky";
import { audit, returnedBottle } from "./tide";
import { piano, seabird, suggestionBox } from "./visitors";

const all = {
  Ferry: ferry,
  TourBoat: tourBoat,
  SurveyShip: surveyShip,
  Radio: radio,
  Parachute: parachute,
  Theodolite: theodolite,
  WashedBowl: washedBowl,
  Plane: littlePlane,
  Whistler: whistler,
  Guest: guestWithBill,
  IceCreamVan: iceCreamVan,
  CoinTable: coinTable,
  FallenBanner: fallenBanner,
  Pirates: pirates,
  StageShip: stageShip,
  FloatingDoor: floatingDoor,
  GoatOnBarrel: goatOnBarrel,
  GoatAtDesk: goatAtDesk,
  Audit: audit,
  Bottle: returnedBottle,
  Butler: butler,
  MealCart: mealCart,
  WarmCart: warmCart,
  Cupboard: cupboard,
  QueueingCrab: queueingCrab,
  Pool: pool,
  Breakfast: breakfast,
  ThirdTap: thirdTap,
  PoliteCan: politeCan,
  WishLamp: wishLamp,
  Parcel: bigParcel,
  LockedCase: lockedCase,
  Seabird: seabird,
  Piano: piano,
  SuggestionBox: suggestionBox,
  KitchenCall: kitchenCall,
  SealWithTowel: sealWithTowel,
  SealWithSnow: sealWithSnow,
  SealInTub: sealInTub,
  ColdBoat: coldBoat,
  StuckSnowman: stuckSnowman,
  SleepingBear: sleepingBear,
  WakingBear: wakingBear,
  Boiler: boiler,
  TableOfTomorrow: tableOfTomorrow,
  WarmFridge: warmFridge,
  HattedCrab: hattedCrab,
  ExpressMail: expressMail,
  Calendar: calendar,
  FishBowl: fishBowl,
  SeaSample: seaSample,
  ShipOfToday: shipOfToday,
  TableOfYesterday: tableOfYesterday,
  BigClock: bigClock,
  TwoDoors: twoDoors,
  ThinWall: thinWall,
  FourNextDoor: fourNextDoor,
  BoatForTwoRooms: boatForTwoRooms,
  SleepyCaptain: sleepyCaptain,
  VacancySign: vacancySign,
  FullLift: fullLift,
  LongBill: longBill,
  BearOnSill: bearOnSill,
  HedgehogBill: hedgehogBill,
  SoftBed: softBed,
  RockingChair: rockingChair,
  SeatedCoats: seatedCoats,
  TickingMachine: tickingMachine,
  GooseWithNumber: gooseWithNumber,
  PuppyOnLuggage: puppyOnLuggage,
  BoatForMistakes: boatForMistakes,
  LoyalBed: loyalBed,
  GoldKey: goldKey,
  FrogWithPuddle: frogWithPuddle,
  ReturnSlot: returnSlot,
  ForeverSoup: foreverSoup,
  Telephone: telephone,
  Sweeper: sweeper,
  VendingMachine: vendingMachine,
  DoorWithBread: doorWithBread,
  SlidingDoor: slidingDoor,
  GuideAtWork: guideAtWork,
  GuideAlone: guideAlone,
  QueueingRobot: queueing,
  ApplePrinter: applePrinter,
  BookPrinter: bookPrinter,
  Recycler: recycler,
  WindowCleaner: windowCleaner,
  Handprint: handprint,
  TollBooth: tollBooth,
  GlassCase: glassCase,
  ShyStone: shyStone,
  RedStone: redStone,
  Porridge: porridge,
  RedButton: redButton,
  LittleTug: littleTug,
};
export type SubjectName = keyof typeof all;

/** Still parts that lie between two moving ones are one picture. */
function thingsOf(subject: Subject): Thing[] {
  const things: Thing[] = [];
  let still: Parts[] = [];
  const rest = () => {
    const picture = join(still);
    if (picture) things.push({ name: `still${things.length}`, at: [0, 0], picture: () => picture });
    still = [];
  };
  for (const part of subject) {
    if (typeof part !== "object" || part === null || Array.isArray(part)) {
      still.push(part);
      continue;
    }
    rest();
    const { place: at, moves, picture, when } = part;
    things.push({ name: `moving${things.length}`, at, moves, when, picture: () => picture });
  }
  rest();
  return things;
}

const groups = Object.entries(all).map(
  ([name, subject]): Group => ({ name: `Subject_${name}`, at: [0, 0], depth: 0, things: thingsOf(subject) }),
);
export const subjects: Place = { name: "Subject", hours: ["Day"], groups };
