import { getOrCreate, Pool } from '#engine';
import { type BattleActType, BattleHurtType, type BtStateType } from '#enums/battle';
import { BattleAffect } from './BattleAffect';
import type { ActionRecord } from './records';

const POOL = 'BattleAction';

type Affects = Map<number, BattleAffect[]>;

/** The key of one unit's skill, buff or extra effect. */
export const keyOf = (id: number, unit: number): string => `${id}_${unit}`;

/** One step of playback, with everything that it does to units. All maps are in the order of the first entry. */
export class BattleAction {
  type!: BtStateType;
  /** The kind of report action that it comes from. */
  actType!: BattleActType;
  /** The acting unit; of a buff, who bears it. 0 without one. */
  atterId!: number;
  skillId!: number;
  beHiterId!: number;

  isShadow = false;
  /** Which shadow, from 1. */
  shadowId = 0;
  /** The unit itself strikes beside its shadows. */
  shadowReal = false;

  readonly affectList: BattleAffect[] = [];
  /** Everything that happens to the units that were hit. */
  readonly skHurtMap: Affects = new Map();
  /** Units whose health changes. */
  readonly skHurtKeyMap = new Set<number>();
  /** Units of which only the energy or the maximum health changes. */
  readonly skNoHurtKeyMap = new Set<number>();
  /** The first change of health of each unit that was hit. */
  readonly hitAffList: BattleAffect[] = [];
  /** What the action's consequences do to units that it did not hit. */
  readonly suActAffMap: Affects = new Map();
  /** Buffs on units that were hit, by unit. */
  readonly hitBuffActMap = new Map<number, BattleAction[]>();
  /** Buffs on other units. */
  readonly noHitBuffActList: BattleAction[] = [];
  /** The total damage that each unit takes. */
  readonly totHurtMap = new Map<number, BattleAffect>();
  /** The total healing of each unit. */
  readonly totReplyMap = new Map<number, BattleAffect>();
  /** Units that an extra effect keeps alive. */
  readonly unDieMap = new Map<number, BattleAffect>();
  readonly exSkillMap = new Map<string, ActionRecord>();

  static create(type: BtStateType, actType: BattleActType, atterId = 0, skillId = 0, beHiterId = 0): BattleAction {
    const step = Pool.take(POOL, () => new BattleAction());
    return Object.assign(step, { type, actType, atterId, skillId, beHiterId });
  }

  /** Adds a change that the action itself caused. */
  addSkillAff(affect: BattleAffect): void {
    const { beHiterId } = affect;
    if (affect.isHealth) {
      if (!this.skHurtKeyMap.has(beHiterId)) this.hitAffList.push(affect);
      this.skHurtKeyMap.add(beHiterId);
      this.skNoHurtKeyMap.delete(beHiterId);
    } else if (!this.skHurtKeyMap.has(beHiterId)) this.skNoHurtKeyMap.add(beHiterId);
    this.addAffToMap(affect, beHiterId);
  }

  /** Adds a change that one of its consequences caused. */
  addSuActAff(affect: BattleAffect): void {
    const { beHiterId } = affect;
    this.join(affect, beHiterId, this.skHurtMap.has(beHiterId) ? this.skHurtMap : this.suActAffMap);
  }

  addAffToMap(affect: BattleAffect, unit: number): void {
    this.join(affect, unit, this.skHurtMap);
  }

  private join(affect: BattleAffect, unit: number, map: Affects): void {
    getOrCreate(map, unit, () => []).push(affect);
    this.affectList.push(affect);
    this.addTotalHurt(affect);
  }

  private addTotalHurt(affect: BattleAffect): void {
    const { beHiterId, hiterId, skillId, flags, hurt } = affect;
    if (!affect.isHealth) return;
    const map = hurt > 0 ? this.totReplyMap : this.totHurtMap;
    const total = getOrCreate(map, beHiterId, () => BattleAffect.create(beHiterId, hiterId, skillId, flags, 0));
    total.hurt += hurt;
    if (map === this.totHurtMap) flagTotal(total, affect);
  }

  addBuffAct(step: BattleAction): void {
    const { atterId } = step;
    if (this.skHurtKeyMap.has(atterId)) getOrCreate(this.hitBuffActMap, atterId, () => []).push(step);
    else this.noHitBuffActList.push(step);
  }

  addUnDieAttr(affect: BattleAffect): void {
    this.unDieMap.get(affect.beHiterId)?.recover();
    this.unDieMap.set(affect.beHiterId, affect);
  }
  isUnDie(unit: number): boolean {
    return this.unDieMap.has(unit);
  }

  addExSkill(action: ActionRecord): void {
    this.exSkillMap.set(keyOf(action.skillCfgId, action.atter), action);
  }

  /** It has something to show. */
  get isUseAct(): boolean {
    return this.affectList.length > 0 || this.noHitBuffActList.length > 0;
  }

  /** Returns the step and its changes to their pools. */
  recover(): void {
    for (const step of [...this.hitBuffActMap.values(), this.noHitBuffActList].flat()) step.recover();
    const totals = [this.totHurtMap, this.totReplyMap, this.unDieMap].flatMap(map => [...map.values()]);
    for (const affect of [...this.affectList, ...totals]) affect.recover();
    for (const held of Object.values(this)) {
      if (held instanceof Map || held instanceof Set) held.clear();
      else if (Array.isArray(held)) held.length = 0;
    }
    this.isShadow = this.shadowReal = false;
    this.shadowId = 0;
    Pool.give(POOL, this);
  }
}

const { Default, Crit, CommonBlock, PerfectBlock } = BattleHurtType;

/** One number shows all damage: critical if any of it was, and blocked only if nothing went through. */
function flagTotal(total: BattleAffect, { flag, flags }: BattleAffect): void {
  const take = (by: number, all: readonly number[]) => Object.assign(total, { flag: by, flags: all });
  if (flag === Crit || (flags.length > 2 && flags[1] === Crit)) take(Crit, flags);
  if (total.hurt === 0 && flag === PerfectBlock) take(flag, flags);
  else if (total.hurt !== 0 && total.flag !== Crit && total.flag !== CommonBlock) take(Default, [Default]);
}
