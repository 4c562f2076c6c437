import { getTujianPower } from '#app/data/hero/strength';
import { type BattleSide, BattleUnitType, BattleAttrType as Key } from '#enums/battle';
import type { ReportUnit } from '#formats/messages/fights';
import type { ResultRecord } from '../rounds/records';

/** How many parts a fighter has of each kind of gear, and the key of the first one. */
const EQUIPMENT = [Key.SHOW_EQUIP_PART1, 4] as const;
const CASTINGS = [Key.SHOW_EQUIP_SPIRIT_PART1, 4] as const;
const INSCRIPTIONS = [Key.SHOW_EPIGRAP_PART1, 5] as const;
const WAR_SPIRITS = [Key.SHOW_WAR_SPIRIT_PART1, 4] as const;

/** The skill damage rate includes the base of 100 %. */
const WHOLE = 10_000;

/** A unit of a battle report: fighter, substitute or totem, as it was when the battle began. */
export class BattleFighter {
  readonly id: number;
  /** The card, or the totem. */
  readonly templateId: number;
  /** The place in the formation from 0; -1 for a totem. */
  readonly grid: number;
  readonly lv: number;
  /** `BattleUnitType`; others than totems bear the server's own kind. */
  readonly type: number;
  readonly properties: ReadonlyMap<number, { id: number; value: number }>;

  /** Totals over the whole battle: dealt and received. */
  totalHurt = 0;
  totalCure = 0;
  totalBeHurt = 0;

  constructor(
    { i, t, g = 0, l = 0, f = BattleUnitType.Monster, p = [] }: ReportUnit,
    readonly side: BattleSide,
    isTotem = false,
  ) {
    this.id = i;
    this.templateId = t;
    this.grid = isTotem ? -1 : g;
    this.lv = l;
    this.type = isTotem ? BattleUnitType.Warcraft : f;
    this.properties = new Map(p.map(({ k, v }) => [k, { id: k, value: v }]));
  }

  get isTotem(): boolean {
    return this.type === BattleUnitType.Warcraft;
  }

  // --- Attributes from the report ----------------------------------------------------------

  private valueOf(key: number): number | undefined {
    return this.properties.get(key)?.value;
  }

  get hp(): number | undefined {
    return this.valueOf(Key.BatPreHp);
  }
  get hpMax(): number | undefined {
    return this.valueOf(Key.MaxHp);
  }
  /** Its energy. */
  get power(): number | undefined {
    return this.valueOf(Key.BatPreEnergy);
  }
  get powerMax(): number | undefined {
    return this.valueOf(Key.MaxEnergy);
  }
  get heroSkin(): number | undefined {
    return this.valueOf(Key.HeroSkin);
  }
  get crisArrId(): number | undefined {
    return this.valueOf(Key.SHOW_CRIS_ATTR);
  }
  get churingaId(): number | undefined {
    return this.valueOf(Key.SHOW_CHURINGA);
  }

  /** What is worn of the first parts, each with its part from 1. */
  private worn([first, count]: readonly [number, number]): { id: number; num: number }[] {
    const parts = Array.from({ length: count }, (_, part) => ({ id: part + 1, num: this.valueOf(first + part) ?? 0 }));
    return parts.filter(({ num }) => num);
  }

  // --- Counting ----------------------------------------------------------------------------

  /** Adds a result to its totals, and returns the damage and the healing. */
  addHurt({ value }: ResultRecord): { hurt: number; cure: number } {
    const done = { hurt: Math.max(0, value), cure: Math.max(0, -value) };
    this.totalHurt += done.hurt;
    this.totalCure += done.cure;
    return done;
  }

  /** Adds a received result to its totals, and returns the damage. */
  addBeHurt({ value }: ResultRecord): number {
    const hurt = Math.max(0, value);
    this.totalBeHurt += hurt;
    return hurt;
  }

  // --- As others show heroes ---------------------------------------------------------------

  get heroPower(): number {
    return this.valueOf(Key.SHOW_POWER) ?? getTujianPower(this.templateId, this.lv);
  }

  get heroProperties(): { attr: number; value: number }[] {
    const found: { attr: number; value: number }[] = [];
    for (let attr: number = Key.SPEED; attr <= Key.REALLY_HURT; attr++) {
      const value = this.valueOf(attr);
      if (value !== undefined) found.push({ attr, value: attr === Key.SKILL_HURT_ADD ? value - WHOLE : value });
    }
    return [...found, { attr: Key.MaxHp, value: this.hpMax ?? 0 }];
  }

  toHeroEntityInfo() {
    const { grid, templateId, lv, heroSkin } = this;
    return { pos: grid, cardId: templateId, heroId: templateId, level: lv, guiseTemId: heroSkin };
  }

  /** What the pop-up about another player's hero shows. */
  toArenaGetHeroInfo() {
    return {
      rid: this.id,
      pos: this.grid,
      power: this.heroPower,
      crisAttrId: this.crisArrId,
      churingaId: this.churingaId,
      properties: this.heroProperties,
      equips: this.worn(EQUIPMENT).map(({ num }) => num),
      epigraphs: this.worn(INSCRIPTIONS).map(({ num }) => num),
      equipSpirits: this.worn(CASTINGS),
      warSpirits: this.worn(WAR_SPIRITS).map(({ num }) => ({ tid: num, extraAttr: [{ id: 0, num: 0 }] })),
    };
  }
}
