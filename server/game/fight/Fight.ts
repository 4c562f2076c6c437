import { BattleSkillType, BattleActType as Do, BattleHurtType as Hurt, BattleAttrType as Key } from '#enums/battle';
import type { ReportCamp, ReportPlayer, ReportResult, ReportRound } from '#formats/messages/fights';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Buff, Effect, Extra, REBIRTH_SCAR, Target } from '../../tables/battle/skills';
import { Talent } from '../../tables/battle/totems';
import { Act } from './Act';
import { chance } from './chance';
import { rollDamage } from './damage';
import { disables, Fighter, FULL, type Seat, type SeatAfter } from './Fighter';
import { FightingTotem, type TotemSeat } from './FightingTotem';
import { haloOf } from './halo';
import { choose } from './targets';

type Skill = Cfg<'SkillCfg'>;

/** The origin of damage or healing: a fighter, a totem, or the caster of a buff. */
interface Source {
  id: number;
  attack: number;
}

/** One side of a fight. A reserve enters when the unit in its slot has died. */
export interface Camp {
  player?: ReportPlayer;
  /** The `MonsterGroupCfg` row of a camp of monsters. */
  group?: number;
  seats: readonly Seat[];
  totem?: TotemSeat;
  reserve?: readonly Seat[];
}

export interface Outcome {
  a: ReportCamp;
  b: ReportCamp;
  r: ReportRound[];
}

/** Energy that a totem gains per round. */
const TOTEM_ENERGY_PER_ROUND = 34;

const percent = (whole: number, share: number): number => Math.round((whole * share) / 100);
const mean = (numbers: readonly number[]): number =>
  numbers.reduce((sum, number) => sum + number, 0) / Math.max(1, numbers.length);

/** Simulates a whole fight. The same seed gives the same report. */
export class Fight {
  /** All damage that each side has taken. */
  readonly damageTaken = [0, 0];
  private readonly camps: readonly [ReportCamp, ReportCamp];
  /** Every seat of both camps, with the dead and the reserve. */
  private readonly everybody: Fighter[] = [];
  private readonly units: Fighter[] = [];
  private reserve: Fighter[] = [];
  private readonly beasts: FightingTotem[] = [];
  private readonly chance: () => number;
  private acts: Act[] = [];
  private lastId = 0;

  constructor(a: Camp, b: Camp, seed: number) {
    this.chance = chance(seed);
    this.camps = [this.enter(a, 0), this.enter(b, 1)];
  }

  private enter({ player, seats, totem, reserve = [] }: Camp, side: 0 | 1): ReportCamp {
    const halo = haloOf(seats.map(({ cardId }) => cardId));
    const fighter = (seat: Seat) => new Fighter(++this.lastId, side, seat, halo);
    const placed = seats.map(fighter);
    const spare = reserve.map(fighter);
    this.everybody.push(...placed, ...spare);
    const fighters = placed.filter(({ isAlive }) => isAlive);
    const waiting = spare.filter(({ isAlive }) => isAlive);
    const attack = mean(fighters.map(fighter => fighter.attack));
    const beast = totem && new FightingTotem(++this.lastId, side, totem, attack);
    this.units.push(...fighters);
    this.reserve.push(...waiting);
    if (beast) this.beasts.push(beast);
    const report = (fighter: Fighter) => fighter.report();
    return { r: player, f: fighters.map(report), t: beast?.report(), a: waiting.map(report), h: [] };
  }

  /** Fights at least one round and at most `most`. When time runs out the defender wins. */
  run(most: number): Outcome {
    const [a, b] = this.camps;
    const r: ReportRound[] = [];
    do r.push(this.round(r.length + 1));
    while (r.length < most && !this.isOver);
    a.w = this.isBeaten(1);
    b.w = !a.w;
    return { a, b, r };
  }

  seatsAfter(side: 0 | 1): SeatAfter[] {
    return this.everybody.filter(unit => unit.side === side).map(unit => unit.after());
  }

  private isBeaten(side: number): boolean {
    return ![...this.units.filter(unit => unit.isAlive || unit.canRise), ...this.reserve].some(u => u.side === side);
  }
  /** A side that still has a unit to revive has not lost. */
  private get isOver(): boolean {
    const stands = (side: number) => this.units.some(unit => unit.side === side && unit.isAlive);
    const a = this.isBeaten(0);
    const b = this.isBeaten(1);
    return (a && (b || stands(1))) || (b && stands(0));
  }

  // --- Rounds ------------------------------------------------------------------------------

  private round(i: number): ReportRound {
    this.acts = [];
    const f = this.relieve();
    for (const beast of this.beasts) if (!this.isOver) this.wake(beast);
    const order = [...this.units].sort((a, b) => b.speed - a.speed || a.id - b.id);
    for (const unit of order) if (!this.isOver) this.turn(unit);
    for (const unit of order) if (!this.isOver) this.settle(unit);
    return { i, a: this.acts.map(act => act.report()), ...(f.length && { f }) };
  }

  private begin(by: { id: number }, type: Do, id = 0): Act {
    const act = new Act(by.id, type, id);
    this.acts.push(act);
    return act;
  }

  private relieve(): number[] {
    const isFree = ({ side, slot }: Fighter) =>
      !this.units.some(unit => unit.side === side && unit.slot === slot && (unit.isAlive || unit.canRise));
    const fresh: Fighter[] = [];
    for (const unit of this.reserve) {
      if (!isFree(unit)) continue;
      fresh.push(unit);
      this.units.push(unit);
    }
    this.reserve = this.reserve.filter(unit => !fresh.includes(unit));
    for (const unit of fresh) this.encourage(unit);
    return fresh.map(({ id }) => id);
  }

  /** Applies the bonus for a reserve that enters. */
  private encourage(unit: Fighter): void {
    this.begin(unit, Do.AddBuff, Buff.Renewed);
    unit.buffs.set(Buff.Renewed, { source: unit, left: 2 });
  }

  /** Charges a totem, and lets it attack when it is full. */
  private wake(beast: FightingTotem): void {
    const act = this.begin(beast, Do.TotemPasiv);
    const [weakest] = choose(beast, Target.Wounded, 1, this.units, this.chance);
    const healing = beast.talent(Talent.Healing);
    if (healing && weakest) this.heal(beast, weakest, healing, act);
    act.charge(beast, TOTEM_ENERGY_PER_ROUND + beast.talent(Talent.Energy));
    if (beast.energy >= FULL && beast.skill) this.use(beast, beast.skill, -FULL);
  }

  private turn(unit: Fighter): void {
    if (!unit.isAlive) this.rise(unit);
    if (!unit.isAlive) return;
    const bond = unit.bond;
    if (bond !== undefined) {
      this.wear(unit, bond);
      return;
    }
    if (unit.energy >= FULL && !unit.isSilent) {
      if (unit.great) this.use(unit, unit.great, -FULL);
    } else if (unit.blow) this.use(unit, unit.blow, unit.blow.ackenergy, unit.passives);
  }

  private rise(unit: Fighter): void {
    const rebirth = unit.rebirths.shift();
    if (!rebirth) return;
    const { id } = unit;
    const lost = percent(unit.maxHp, REBIRTH_SCAR);
    unit.maxHp -= lost;
    unit.hp = Math.max(1, percent(unit.maxHp, rebirth.value));
    this.begin(unit, Do.Skill, rebirth.id).hits.push(
      { h: id, b: id, v: lost, f: [Hurt.MaxHp] },
      { h: id, b: id, v: -unit.hp, f: [Hurt.Default] },
    );
  }

  // --- Blows and healing -------------------------------------------------------------------

  /** Does nothing without a target: all who are left of a side may be waiting to rise or to enter. */
  private use(by: Fighter | FightingTotem, skill: Skill, energy: number, passives: readonly Skill[] = []): void {
    const targets = choose(by, skill.target, skill.targetvalue, this.units, this.chance);
    if (!targets.length) return;
    const act = this.begin(by, Do.Skill, skill.id);
    const boost = skill.type === BattleSkillType.BigSkill ? 1 + by.rate(Key.SKILL_HURT_ADD) : 1;
    for (const target of targets) {
      if (skill.effect === Effect.Heal) this.heal(by, target, skill.value, act);
      else this.hurt(by, target, skill.value * boost, act);
    }
    for (const target of targets) {
      if (target.isAlive && skill.hitenergy) act.charge(target, skill.hitenergy);
      this.afflict(by, skill, target, act);
    }
    act.charge(by, energy);
    for (const passive of passives) this.usePassive(by, passive, targets, act);
  }

  private heal(by: Source, target: Fighter, share: number, act: Act): void {
    const healed = percent(by.attack, share);
    target.hp = Math.min(target.maxHp, target.hp + healed);
    act.hits.push({ h: by.id, b: target.id, v: -healed, f: [Hurt.Default] });
  }

  private hurt(by: Fighter | FightingTotem, target: Fighter, share: number, act: Act, hits = act.hits): void {
    const { damage, flag } = rollDamage(by, target, this.chance);
    const shield = this.beasts.find(({ side }) => side === target.side)?.talent(Talent.Shield) ?? 0;
    this.take(by.id, target, percent(damage * (1 - shield / 100), share), flag, act, hits);
  }

  /** Applies damage, and handles the target's death. */
  private take(by: number, target: Fighter, amount: number, flag: Hurt, act: Act, hits: ReportResult[]): void {
    const lifeline = amount >= target.hp ? target.lifelines.shift() : undefined;
    const taken = lifeline === undefined ? amount : target.hp - 1;
    if (lifeline !== undefined)
      act.setOff(Do.Exeffect, lifeline, target.id, [{ h: target.id, b: target.id, v: 0, f: [Hurt.Default] }]);
    target.hp = Math.max(0, target.hp - taken);
    this.damageTaken[target.side] += taken;
    hits.push({ h: by, b: target.id, v: taken, f: [flag] });
    if (target.isAlive) return;
    for (const buff of target.buffs.keys()) act.setOff(Do.DelBuff, buff, target.id);
    target.buffs.clear();
  }

  // --- Passives ---------------------------------------------------------------------------

  private usePassive(unit: Fighter | FightingTotem, passive: Skill, targets: readonly Fighter[], act: Act): void {
    for (const target of targets) this.afflict(unit, passive, target, act);
    for (const id of passive.extraEffectID) {
      const { effect, rate, value, skilleventid } = tables.ExEffectCfg.get(id)!;
      if (effect !== Extra.Strike || this.chance() * 100 >= rate) continue;
      // A follow-up with its own event hits the original targets; one without picks other units.
      const standing = this.units.filter(other => (skilleventid ? targets.includes(other) : !targets.includes(other)));
      const [target] = choose(unit, Target.Any, 1, standing, this.chance);
      if (!target) continue;
      const hits: ReportResult[] = [];
      this.hurt(unit, target, value, act, hits);
      act.setOff(Do.Exeffect, id, unit.id, hits);
    }
  }

  // --- Buffs -------------------------------------------------------------------------------

  private afflict(by: Source, { addbuff }: Skill, target: Fighter, act: Act): void {
    for (const { id, rate } of addbuff) {
      const buff = tables.BuffCfg.get(id);
      const immunity = buff?.specialEffect ? target.rate(Key.IMMUNE_CONTROL) : 0;
      if (!buff || !target.isAlive || this.chance() * 100 >= rate * (1 - immunity)) continue;
      if (!target.buffs.has(id)) act.setOff(Do.AddBuff, id, target.id, [], by.id);
      target.buffs.set(id, { source: by, left: buff.round });
    }
  }

  /** End of round: buffs tick and age. Disabling buffs last until the unit has missed a turn. */
  private settle(unit: Fighter): void {
    for (const [id, { source }] of unit.buffs) {
      const { attrEffect = 0 } = tables.BuffCfg.get(id) ?? {};
      if (attrEffect) {
        const act = this.begin(unit, Do.CalcBuff, id);
        if (attrEffect < 0) this.heal(source, unit, -attrEffect, act);
        else this.take(source.id, unit, percent(source.attack, attrEffect), Hurt.Default, act, act.hits);
      }
      if (!disables(id)) this.wear(unit, id);
    }
  }

  private wear(unit: Fighter, id: number): void {
    const buff = unit.buffs.get(id);
    if (!buff || --buff.left > 0) return;
    unit.buffs.delete(id);
    this.begin(unit, Do.DelBuff, id);
  }
}
