import { BattleSkillType, BattleAttrType as Key, BattleBuffSpecialType as Special } from '#enums/battle';
import type { ReportUnit } from '#formats/messages/fights';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { type Attributes, monsterAttributes, WHOLE } from '../../tables/attributes';
import { Effect, Extra } from '../../tables/battle/skills';

type Skill = Cfg<'SkillCfg'>;

/** A unit in its formation slot, counted from 0. */
export interface Seat {
  /** In place of the skills that the card has opened at its level. */
  skillIds?: readonly number[];
  slot: number;
  cardId: number;
  level: number;
  /** The instance id of a player's hero. */
  heroId?: number;
  /** The default is what the card has as a monster. */
  attributes?: Attributes;
  /** Replaces the maximum health, as for a boss that many players wear down. */
  maxHp?: number;
  /** Health and energy from an earlier fight. A seat with `hp` 0 does not fight. */
  hp?: number;
  energy?: number;
  /** More attributes for the report, which only the statistics screen shows. */
  shown?: Record<number, number>;
}

/** A seat as a fight left it. It is plain data: it can be kept, and put into the next camp. */
export interface SeatAfter extends Seat {
  maxHp: number;
  hp: number;
  energy: number;
}

export const isLiving = ({ hp = 1 }: Seat): boolean => hp > 0;

export const FULL = 100;
const FIRST_ENERGY = 50;

/** The rates that count in a fight. */
const RATES = [
  Key.BLOCK,
  Key.CRIT_CHANCE,
  Key.CRIT_ADD,
  Key.SKILL_HURT_ADD,
  Key.IMMUNE_CONTROL,
  Key.ARMOR_BREAK,
  Key.HURT_REDUCE,
];

const skillOf = (id = 0): Skill | undefined => tables.SkillCfg.get(id);

const specialOf = (buff: number): number => tables.BuffCfg.get(buff)?.specialEffect ?? 0;
/** Whether a buff disables its bearer. */
export const disables = (buff: number): boolean => specialOf(buff) > 0 && specialOf(buff) !== Special.Silence;

/** A hero or a monster in a fight. */
export class Fighter {
  readonly slot: number;
  private readonly attributes: Attributes;
  maxHp: number;
  readonly attack: number;
  readonly defence: number;
  readonly speed: number;
  readonly blow?: Skill;
  readonly great?: Skill;
  /** Those that act during a fight: the hero's own, and those of its gear. */
  readonly passives: readonly Skill[];
  /** The passives that can still revive it, each once. */
  readonly rebirths: Skill[];
  /** The extra effects that can still keep it alive through a fatal hit, each once. */
  readonly lifelines: number[];
  hp: number;
  energy: number;
  /** Its buffs, with their caster and remaining duration. */
  readonly buffs = new Map<number, { source: { id: number; attack: number }; left: number }>();

  constructor(
    readonly id: number,
    readonly side: 0 | 1,
    private readonly seat: Seat,
    halo: (attr: number) => number,
  ) {
    const { cardId, level, slot } = seat;
    const card = tables.HeroCfg.get(cardId);
    this.attributes = seat.attributes ?? monsterAttributes(tables, cardId, level);
    const value = (key: Key): number => Math.round((this.attributes[key] ?? 1) * halo(key));
    this.slot = slot;
    this.maxHp = seat.maxHp ?? value(Key.MaxHp);
    this.hp = Math.min(seat.hp ?? this.maxHp, this.maxHp);
    this.energy = seat.energy ?? FIRST_ENERGY;
    this.attack = value(Key.ATTACK);
    this.defence = value(Key.ARMOR);
    this.speed = value(Key.SPEED);
    this.blow = skillOf(card?.norSkill);
    const opened = card?.skill.filter(({ open }) => open <= level).map(({ skillId }) => skillId) ?? [];
    const skills = (seat.skillIds ?? opened).flatMap(id => skillOf(id) ?? []);
    this.great = skills.find(({ type }) => type === BattleSkillType.BigSkill);
    this.passives = skills.filter(({ type }) => type === BattleSkillType.Passive);
    this.rebirths = this.passives.filter(skill => skill.effect === Effect.Rebirth);
    this.lifelines = this.passives
      .flatMap(({ extraEffectID }) => extraEffectID)
      .filter(id => tables.ExEffectCfg.get(id)?.effect === Extra.Undying);
  }

  /** A rate such as the critical chance, as a fraction. */
  rate(key: Key): number {
    return (this.attributes[key] ?? 0) / WHOLE;
  }

  get isAlive(): boolean {
    return this.hp > 0;
  }
  get canRise(): boolean {
    return !this.isAlive && this.rebirths.length > 0;
  }

  /** The buff that disables it, if any. */
  get bond(): number | undefined {
    return [...this.buffs.keys()].find(disables);
  }
  get isSilent(): boolean {
    return [...this.buffs.keys()].some(id => specialOf(id) === Special.Silence);
  }

  after(): SeatAfter {
    return { ...this.seat, maxHp: this.maxHp, hp: this.hp, energy: this.energy };
  }

  report(): ReportUnit {
    const { cardId, level, slot, shown } = this.seat;
    const values = {
      [Key.BatPreHp]: this.hp,
      [Key.CurHp]: this.hp,
      [Key.MaxHp]: this.maxHp,
      [Key.BatPreEnergy]: this.energy,
      [Key.MaxEnergy]: FULL,
      [Key.SPEED]: this.speed,
      [Key.ATTACK]: this.attack,
      [Key.ARMOR]: this.defence,
      ...Object.fromEntries(RATES.map(key => [key, this.attributes[key] ?? 0])),
      // The report's skill damage includes the base of 100 %.
      [Key.SKILL_HURT_ADD]: WHOLE + (this.attributes[Key.SKILL_HURT_ADD] ?? 0),
      ...shown,
    };
    return { i: this.id, t: cardId, g: slot, l: level, f: 0, p: properties(values) };
  }
}

export const properties = (values: Record<number, number>): ReportUnit['p'] =>
  Object.entries(values).map(([k, v]) => ({ k: Number(k), v }));
