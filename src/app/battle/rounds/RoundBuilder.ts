import { C } from '#core/config/C';
import { getOrCreate } from '#engine';
import { BattleActType, BattleSkillMoveType, BattleSkillType, BtStateType } from '#enums/battle';
import { BattleAction, keyOf } from './BattleAction';
import { isHealth } from './BattleAffect';
import type { ActionRecord, ResultRecord, RoundRecord } from './records';
import {
  affectOf,
  alone,
  approachOf,
  entrance,
  eventOf,
  hurtOf,
  isShadowy,
  joinHitAffect,
  keepAlive,
  rowOf,
  shadowsOf,
  stepOf,
} from './steps';

type Group = BattleAction[];

const { Skill, AddBuff, DelBuff, CalcBuff, Exeffect, TotemPasiv } = BattleActType;

/** A skill or an extra effect that brings back the fallen. */
const REBIRTH = 4;

/**
 * Turns the actions of a round into groups of steps. The steps of a group start together, and a group starts when
 * no unit is busy with the one before.
 *
 * A unit that walks up to its target and hits it makes `[Move, Skill]`, `[ExHurt]` and `[Empty]`, which is a pause. The
 * round ends with `[CalcBuffHurt]` and `[Empty]`.
 */
export class RoundBuilder {
  readonly groups: Group[] = [];
  /** This round's buff ticks, shown together at its end. */
  private readonly settled = new Map<string, ActionRecord>();
  private readonly settlements = new Map<number, ResultRecord[]>();

  constructor({ actions, subfighters = [] }: RoundRecord) {
    if (subfighters.length) this.add(entrance(subfighters));
    for (const action of actions) {
      this.doAction(action);
      const pauses = action.type === Skill && (rowOf(action)?.skilleventid ?? 0) > 0;
      if (pauses) this.add(stepOf(BtStateType.Empty, action));
    }
    this.settle();
    this.add(BattleAction.create(BtStateType.Empty, Skill));
  }

  private add(...group: Group): void {
    if (group.length) this.groups.push(group);
  }

  private settle(): void {
    const steps = [...this.settled.values()].map(action => stepOf(BtStateType.CalcBuff, action, action.atter));
    const hurts = BattleAction.create(BtStateType.CalcBuffHurt, Skill);
    for (const [unit, results] of this.settlements)
      for (const result of results) hurts.addAffToMap(affectOf(result, 0), unit);
    this.add(...steps, hurts);
  }

  // --- Actions -----------------------------------------------------------------------------

  /**
   * `hasOwnSteps` is false for the consequences of a skill or an extra effect: most of them are shown by its steps, and
   * add none of their own.
   */
  private doAction(action: ActionRecord, hasOwnSteps = true): void {
    const { type } = action;
    if (type === Skill) {
      this.doSkill(action);
      this.doSubAction(action, false);
      this.doDelShadow(action);
      this.doShadowSubSkill(action);
    } else if (type === CalcBuff) {
      this.settled.set(keyOf(action.skillCfgId, action.atter), action);
      for (const result of action.results) getOrCreate(this.settlements, result.beHiter, () => []).push(result);
      this.doSubAction(action, true);
    } else if (!hasOwnSteps) return;
    else if (type === Exeffect) {
      this.doExEffect(action);
      this.doSubAction(action, false);
      this.doDelShadow(action);
    } else {
      const buff = type === AddBuff ? BtStateType.AddBuff : BtStateType.DelBuff;
      this.add(...(type === TotemPasiv ? [] : [stepOf(buff, action)]), ...hurtOf(action));
      this.doSubAction(action, true);
    }
  }

  private doSubAction(action: ActionRecord, hasOwnSteps: boolean): void {
    if (hasOwnSteps) this.doSkillName(action);
    for (const consequence of action.subActions ?? []) this.doAction(alone(consequence), hasOwnSteps);
  }

  /** Names the skills behind the buffs that an action brought, over those who cast them. */
  private doSkillName({ subActions = [] }: ActionRecord): void {
    const named = new Map<string, BattleAction>();
    for (const { type, beAtter, skillCfgId } of subActions) {
      const key = keyOf(skillCfgId, beAtter);
      if (type === AddBuff && beAtter > 0 && !named.has(key))
        named.set(key, BattleAction.create(BtStateType.ShowSkillName, AddBuff, beAtter, skillCfgId));
    }
    this.add(...named.values());
  }

  private doSkill(action: ActionRecord): void {
    if (this.doRebirth(action)) return;
    const isBig = C.SkillCfg[action.skillCfgId]?.type === BattleSkillType.BigSkill;
    const approach = approachOf(action);
    // The caster of an ultimate skill moves into position first.
    if (isBig) this.add(...approach);
    this.strike(action, BtStateType.Skill, isBig ? [] : approach);
  }

  private doExEffect(action: ActionRecord): void {
    if (!this.doRebirth(action)) this.strike(action, BtStateType.ExSkill, approachOf(action));
  }

  private doRebirth(action: ActionRecord): boolean {
    if (rowOf(action)?.effect !== REBIRTH) return false;
    const step = stepOf(BtStateType.Rebirth, action);
    joinHitAffect(action, step);
    this.add(step);
    return true;
  }

  /** The blow itself, in a group that may begin with the approach. */
  private strike(action: ActionRecord, type: BtStateType, group: Group): void {
    const event = eventOf(action);
    const extra = stepOf(BtStateType.ExHurt, action);
    let promoted: ActionRecord[] = [];
    if (isShadowy(event)) {
      group.push(...shadowsOf(action, BtStateType.Skill, event?.position === BattleSkillMoveType.ShadowVir));
      this.doNoSkillEvSubAction(action);
      for (const result of action.results)
        if (!isHealth(result.flag[0])) extra.addSkillAff(affectOf(result, action.skillCfgId));
    } else if (!event || event.position in BattleSkillMoveType) {
      const hit = stepOf(type, action);
      joinHitAffect(action, hit);
      promoted = this.doSkillSubAction(action, hit);
      if (event ? hit.affectList.length : hit.isUseAct) group.push(hit);
    }
    this.add(...group);
    this.add(extra);
    for (const effect of promoted) this.doAction(effect);
  }

  // --- What actions set off ----------------------------------------------------------------

  /**
   * Attaches an action's consequences to a step. Returns the extra effects that have their own event, with those that
   * follow them, to be played separately.
   */
  private doSkillSubAction(action: ActionRecord, step?: BattleAction): ActionRecord[] {
    const promoted: ActionRecord[] = [];
    if (!action.subActions) return promoted;
    this.doSkillName(action);
    if (step) keepAlive(action, step);
    for (const consequence of action.subActions) {
      const { type, atter, skillCfgId } = consequence;
      if (type === Exeffect && C.SkilleventCfg[C.ExEffectCfg[skillCfgId]?.skilleventid ?? 0])
        promoted.push({ ...alone(consequence), subActions: [] });
      else if (type === Exeffect && promoted.length) promoted.at(-1)!.subActions!.push(consequence);
      else if (step && type !== Skill && type !== CalcBuff) {
        if (type === Exeffect) step.addExSkill(alone(consequence));
        else if (type === AddBuff) step.addBuffAct(BattleAction.create(BtStateType.AddBuff, type, atter, skillCfgId));
        else if (type === DelBuff) step.addBuffAct(BattleAction.create(BtStateType.DelBuff, type, atter, skillCfgId));
        joinHitAffect(alone(consequence), step);
      }
    }
    return promoted;
  }

  private doNoSkillEvSubAction(action: ActionRecord): void {
    const step = stepOf(BtStateType.NoSkillEvBuff, action);
    this.doSkillSubAction(action, step);
    this.add(step);
  }

  private doDelShadow(action: ActionRecord): void {
    if (isShadowy(eventOf(action))) this.add(...shadowsOf(action, BtStateType.DelShadow));
  }

  private doShadowSubSkill(action: ActionRecord): void {
    if (!isShadowy(eventOf(action))) return;
    for (const effect of this.doSkillSubAction(action)) this.doAction(effect);
  }
}
