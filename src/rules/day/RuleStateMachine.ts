/**
 * State machine of a run's days. A state is left once its action has succeeded and the conditions of one of its
 * transitions hold.
 */
import { GameLog } from "../../core/log/GameLog";
import type { Entity } from "../../ecs/Entity";
import { type RuleConditionNode, RuleResult, type RuleState } from "./RuleNode";

const NO_STATE = -1;

export class RuleStateMachine {
  states: RuleState[] = [];
  parallelStates: RuleState[] = [];
  speed = 1;
  /** The entity that the machine controls; null for the days of a run. */
  entity: Entity | null = null;
  /** A state whose transitions can be taken from any other state. */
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

  /**
   * Runs the current action and takes a transition if possible. The new state's action is first visited in the next step.
   */
  Update(dt: number) {
    const { nowState, anyState } = this;
    if (!nowState) return;
    const seconds = dt * this.speed;
    nowState.isDone = nowState.action.Visit(seconds) === RuleResult.Succeeded;
    for (const { action } of this.parallelStates) action.Visit(seconds);
    const next = this.DetectNextStateId(nowState, seconds);
    const any = anyState ? this.DetectNextStateId(anyState, seconds) : NO_STATE;
    const target = any === NO_STATE ? next : any;
    if (target !== NO_STATE) this.ChangeNewState(this.GetStateById(target));
  }

  GetStateById(id: number) {
    return this.states.find((state) => state.id === id) ?? warnMissingState(id);
  }
  /** Finds a state by the name of its action. */
  GetStateByName(name: string) {
    return this.states.find(({ action }) => action.name === name) ?? warnMissingState(name);
  }
  ChangeStateByName(name: string) {
    this.ChangeNewState(this.GetStateByName(name));
  }

  DetectConditionsIsAllOK(conditions: readonly RuleConditionNode[], dt: number) {
    return conditions.every((node) => (node.Visit(dt) === RuleResult.Succeeded) !== node.negation);
  }
  /** Id of the state that follows, or -1 if the state can't be left yet. */
  DetectNextStateId(state: RuleState, dt: number) {
    if (!state.isDone) return NO_STATE;
    const line = state.lines.find(({ conditions }) => this.DetectConditionsIsAllOK(conditions, dt));
    return line?.targetId ?? NO_STATE;
  }

  ChangeNewState(state: RuleState | null) {
    if (!state) return;
    this.nowState?.action.Exit();
    this.nowState = state;
    state.action.Enter();
    state.isDone = false;
  }
}

function warnMissingState(state: number | string) {
  GameLog.Warn("没有这个状态", state);
  return null;
}
