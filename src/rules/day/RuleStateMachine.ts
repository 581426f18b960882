/** Leads from one state to the next: a state is left when its action has succeeded and one of its lines passes. */
import { GameLog } from "../../core/log/GameLog";
import type { Entity } from "../../ecs/Entity";
import { type RuleConditionNode, RuleResult, type RuleState } from "./RuleNode";

const NONE = -1;

export class RuleStateMachine {
  states: RuleState[] = [];
  parallelStates: RuleState[] = [];
  speed = 1;
  /** Who acts by it; null for the days of a run. */
  entity: Entity | null = null;
  /** Its lines may always be taken. */
  anyState: RuleState | null = null;
  nowState: RuleState | null = null;
  anyStateId = 0;
  startStateId = 0;

  Init(entity: Entity | null) {
    this.entity = entity;
    this.anyState = this.GetStateById(this.anyStateId);
    if (this.anyState) this.anyState.isDone = true;
    this.nowState = this.GetStateById(this.startStateId);
    this.nowState?.action.Enter();
    for (const state of this.states.filter(({ action }) => action.isParallel)) {
      state.action.Enter();
      this.parallelStates.push(state);
    }
  }

  /** The state that is entered has its first visit in the next step. */
  Update(dt: number) {
    const { nowState, anyState } = this;
    if (!nowState) return;
    const seconds = dt * this.speed;
    nowState.isDone = nowState.action.Visit(seconds) === RuleResult.Succeeded;
    for (const { action } of this.parallelStates) action.Visit(seconds);
    const next = this.DetectNextStateId(nowState, seconds);
    const any = anyState ? this.DetectNextStateId(anyState, seconds) : NONE;
    const target = any === NONE ? next : any;
    if (target !== NONE) this.ChangeNewState(this.GetStateById(target));
  }

  GetStateById(id: number) {
    return this.states.find((state) => state.id === id) ?? missing(id);
  }
  /** By the name of its action. */
  GetStateByName(name: string) {
    return this.states.find(({ action }) => action.name === name) ?? missing(name);
  }
  ChangeStateByName(name: string) {
    this.ChangeNewState(this.GetStateByName(name));
  }

  DetectConditionsIsAllOK(conditions: readonly RuleConditionNode[], dt: number) {
    return conditions.every((node) => (node.Visit(dt) === RuleResult.Succeeded) !== node.negation);
  }
  /** -1 when it can't be left now. */
  DetectNextStateId(state: RuleState, dt: number) {
    if (!state.isDone) return NONE;
    const line = state.lines.find(({ conditions }) => this.DetectConditionsIsAllOK(conditions, dt));
    return line?.targetId ?? NONE;
  }

  ChangeNewState(state: RuleState | null) {
    if (!state) return;
    this.nowState?.action.Exit();
    this.nowState = state;
    state.action.Enter();
    state.isDone = false;
  }
}

function missing(state: number | string) {
  GameLog.Warn("没有这个状态", state);
  return null;
}
