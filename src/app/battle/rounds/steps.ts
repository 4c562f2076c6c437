import { C } from '#core/config/C';
import { BattleActType, BattleHurtType, BattleSkillMoveType, BtStateType } from '#enums/battle';
import type { Cfg } from '#formats/records';
import { BattleAction } from './BattleAction';
import { BattleAffect, isHealth } from './BattleAffect';
import type { ActionRecord, ResultRecord, SubActionRecord } from './records';

const { Situ, Shadow, ShadowVir } = BattleSkillMoveType;
/** An extra effect that keeps somebody alive. */
const UNDYING = 20;

// --- What the tables say of an action ------------------------------------------------------------

/** Names the table row of an action. */
type ActionKey = Pick<ActionRecord, 'type' | 'skillCfgId'>;

export const rowOf = ({ type, skillCfgId }: ActionKey): Cfg<'SkillCfg'> | Cfg<'ExEffectCfg'> | undefined =>
  type === BattleActType.Skill ? C.SkillCfg[skillCfgId] : C.ExEffectCfg[skillCfgId];

/** The action's visuals; undefined for a plain one. */
export const eventOf = (action: ActionKey): Cfg<'SkilleventCfg'> | undefined =>
  C.SkilleventCfg[rowOf(action)?.skilleventid ?? 0];

export const isShadowy = (event?: Cfg<'SkilleventCfg'>): boolean =>
  event?.position === Shadow || event?.position === ShadowVir;

// --- Steps ---------------------------------------------------------------------------------------

/** Wraps a consequence as an action without consequences. */
export const alone = ({ atter, type, skillCfgId, results }: SubActionRecord): ActionRecord => ({
  atter,
  type,
  skillCfgId,
  results,
});

export const stepOf = (type: BtStateType, { type: kind, atter, skillCfgId }: ActionRecord, target = 0): BattleAction =>
  BattleAction.create(type, kind, atter, skillCfgId, target);

export const affectOf = ({ beHiter, hiter, flag, value }: ResultRecord, skillId: number): BattleAffect =>
  BattleAffect.create(beHiter, hiter, skillId, flag, value);

/** Puts the results of an action into a step: as its own blows, or as what it set off. */
export function joinHitAffect({ results, skillCfgId, subActions }: ActionRecord, step: BattleAction): void {
  for (const result of results) {
    const affect = affectOf(result, skillCfgId);
    if (subActions) step.addSkillAff(affect);
    else step.addSuActAff(affect);
  }
}

/** Notes who survives by an extra effect. */
export function keepAlive({ skillCfgId, subActions = [] }: ActionRecord, step: BattleAction): void {
  for (const { skillCfgId: id, results } of subActions)
    if (C.ExEffectCfg[id]?.effect === UNDYING)
      for (const result of results) step.addUnDieAttr(affectOf(result, skillCfgId));
}

/** The results of an action, if it has any. */
export function hurtOf(action: ActionRecord): BattleAction[] {
  if (!action.results.length) return [];
  const step = stepOf(BtStateType.Hurt, action);
  joinHitAffect(action, step);
  return [step];
}

export function entrance(substitutes: readonly number[]): BattleAction {
  const step = BattleAction.create(BtStateType.DoSubUnit, BattleActType.Skill);
  for (const unit of substitutes) step.addSuActAff(BattleAffect.create(unit, 0, 0, [BattleHurtType.Default], 0));
  return step;
}

/** How the acting unit gets to its target, if it has to. */
export function approachOf(action: ActionRecord): BattleAction[] {
  const position = eventOf(action)?.position ?? Situ;
  const [first] = action.results;
  if (!first || position === Situ || !(position in BattleSkillMoveType)) return [];
  if (position !== Shadow && position !== ShadowVir) return [stepOf(BtStateType.Move, action, first.beHiter)];
  const appear = position === Shadow ? BtStateType.CreateShadow : BtStateType.CreateVirShadow;
  return [...shadowsOf(action, appear), ...shadowsOf(action, BtStateType.Move)];
}

/** The same step for each shadow: one stands for each result, but for mere changes of energy or highest health. */
export function shadowsOf(action: ActionRecord, type: BtStateType, isVirtual = false): BattleAction[] {
  const steps: BattleAction[] = [];
  for (const [place, result] of action.results.entries()) {
    if (result.flag.length === 1 && !isHealth(result.flag[0])) continue;
    const step = stepOf(type, action, result.beHiter);
    step.isShadow = true;
    step.shadowId = place + 1;
    if (type === BtStateType.Skill) step.addSkillAff(affectOf(result, action.skillCfgId));
    keepAlive(action, step);
    steps.push(step);
  }
  if (type === BtStateType.Skill && isVirtual) {
    const own = stepOf(type, action);
    own.shadowReal = true;
    steps.push(own);
  }
  return steps;
}
