/** Events and texts that belong to single guests, from the files of this folder. */
import { alex } from "./alex";
import { ashley } from "./ashley";
import { brenwick } from "./brenwick";
import { cardTexts } from "./cards";
import { chuck } from "./chuck";
import { firstFour } from "./firstFour";
import { jizai } from "./jizai";
import { ownTexts } from "./lines";
import { linke } from "./linke";
import { pairs } from "./pairs";
import { paname } from "./paname";
import { raftLines } from "./raft";
import { rebecca } from "./rebecca";
import { flightForecasts, forecasts } from "./rules";
import { twoAtHome } from "./twoAtHome";
import { wang } from "./wang";

export const guests = [
  ...alex,
  ...ashley,
  ...chuck,
  ...jizai,
  ...paname,
  ...wang,
  ...brenwick,
  ...linke,
  ...rebecca,
  ...firstFour,
  ...pairs,
  ...twoAtHome,
];
export const guestsTexts = { ...ownTexts, ...forecasts, ...flightForecasts, ...raftLines, ...cardTexts };
