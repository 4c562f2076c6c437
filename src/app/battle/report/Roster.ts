import { sayError } from '#core/common/log';
import { BattleActType, BattleSide } from '#enums/battle';
import type { ReportCamp } from '#formats/messages/fights';
import { isHealth } from '../rounds/BattleAffect';
import type { ActionRecord, ResultRecord, SubActionRecord } from '../rounds/records';
import { BattleFighter } from './BattleFighter';

const { SideDown, SideUp } = BattleSide;

/** All units of a battle, and what each of them did in it. */
export class Roster {
  myWarcraft: BattleFighter | null = null;
  beWarcraft: BattleFighter | null = null;

  /** All units of both camps. */
  campUnits: readonly BattleFighter[] = [];
  /** Those on the field from the start, totems among them. */
  mainCampUnits: readonly BattleFighter[] = [];
  /** Those who enter later. */
  subCampUnits: readonly BattleFighter[] = [];

  private units = new Map<number, BattleFighter>();
  private myUnits: readonly BattleFighter[] = [];
  private beUnits: readonly BattleFighter[] = [];

  protected enter(own: ReportCamp, other: ReportCamp): void {
    this.myWarcraft = this.seat(own, SideDown);
    this.beWarcraft = this.seat(other, SideUp);
    for (const unit of own.a ?? []) this.addSubstitute(new BattleFighter(unit, SideDown));
    for (const unit of other.a ?? []) this.addSubstitute(new BattleFighter(unit, SideUp));
  }

  /** Adds a camp's fighters and totem, and returns the totem. */
  private seat({ f = [], t }: ReportCamp, side: BattleSide): BattleFighter | null {
    const totem = t ? new BattleFighter(t, side, true) : null;
    for (const unit of f) this.addFighter(new BattleFighter(unit, side));
    if (totem) this.addFighter(totem);
    return totem;
  }

  private addFighter(unit: BattleFighter): void {
    if (this.addUnit(unit)) this.mainCampUnits = [...this.mainCampUnits, unit];
  }
  private addSubstitute(unit: BattleFighter): void {
    if (this.addUnit(unit)) this.subCampUnits = [...this.subCampUnits, unit];
  }

  /** Of two units with the same id the later one counts; false for that. */
  private addUnit(unit: BattleFighter): boolean {
    const isNew = !this.units.has(unit.id);
    if (isNew) this.campUnits = [...this.campUnits, unit];
    else sayError('two units of a battle have the same id', unit.id);
    this.units.set(unit.id, unit);
    if (unit.side === SideDown) this.myUnits = [...this.myUnits, unit];
    else this.beUnits = [...this.beUnits, unit];
    return isNew;
  }

  protected leave(): void {
    this.myWarcraft = this.beWarcraft = null;
    this.campUnits = this.mainCampUnits = this.subCampUnits = this.myUnits = this.beUnits = [];
    this.units = new Map();
  }

  // --- Asking ------------------------------------------------------------------------------

  /** Fighters, totem and substitutes of a camp. */
  getCampUnits(side: BattleSide): readonly BattleFighter[] {
    return side === SideDown ? this.myUnits : this.beUnits;
  }

  getUnit(id: number): BattleFighter | undefined {
    const unit = this.units.get(id);
    if (!unit) sayError('no such unit in the battle', id);
    return unit;
  }

  getSubUnit(id: number): BattleFighter | undefined {
    return this.subCampUnits.find(unit => unit.id === id);
  }

  // --- Damage and healing ------------------------------------------------------------------

  /** Counts what an action and its consequences did to health. */
  protected calcuHurt(action: ActionRecord | SubActionRecord): void {
    for (const result of action.results) {
      if (!isHealth(result.flag[0])) continue;
      this.doerOf(action, result)?.addHurt(result);
      this.getUnit(result.beHiter)?.addBeHurt(result);
    }
    if ('subActions' in action) for (const consequence of action.subActions ?? []) this.calcuHurt(consequence);
  }

  /** The report credits a totem talent's healing to the healed unit. */
  private doerOf({ type }: ActionRecord | SubActionRecord, { hiter, value }: ResultRecord): BattleFighter | null {
    if (type !== BattleActType.TotemPasiv || value >= 0) return this.getUnit(hiter) ?? null;
    return hiter === this.myWarcraft?.id ? this.myWarcraft : this.beWarcraft;
  }

  private sum(side: BattleSide, what: 'totalHurt' | 'totalCure' | 'totalBeHurt'): number {
    return this.getCampUnits(side).reduce((sum, unit) => sum + unit[what], 0);
  }
  get myTotalHurt(): number {
    return this.sum(SideDown, 'totalHurt');
  }
  get beTotalHurt(): number {
    return this.sum(SideUp, 'totalHurt');
  }
  get myTotalCure(): number {
    return this.sum(SideDown, 'totalCure');
  }
  get beTotalCure(): number {
    return this.sum(SideUp, 'totalCure');
  }
  get myTotalBeHurt(): number {
    return this.sum(SideDown, 'totalBeHurt');
  }
  get beTotalBeHurt(): number {
    return this.sum(SideUp, 'totalBeHurt');
  }
}
