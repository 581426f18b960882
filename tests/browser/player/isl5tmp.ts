import "./page";
import { jump } from "../../../src/screens/testers/jump";
import { RunHelper } from "../../../src/rules/RunHelper";
import { theRun } from "../../../src/rules/run/now";
Object.assign(globalThis, { jump, RunHelper, theRun });
