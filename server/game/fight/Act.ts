import { type BattleActType, BattleHurtType } from '#enums/battle';
import type { ReportAction, ReportResult, ReportSubAction } from '#formats/messages/fights';
import { FULL } from './Fighter';

interface Charged {
  id: number;
  energy: number;
}

/** Records one action: its effects, and the actions that it triggers. */
export class Act {
  readonly hits: ReportResult[] = [];
  private readonly charges: ReportResult[] = [];
  private readonly consequences: ReportSubAction[] = [];

  constructor(
    readonly by: number,
    private readonly type: BattleActType,
    private readonly id = 0,
  ) {}

  /** Changes a unit's energy, within its limits. */
  charge(unit: Charged, amount: number): void {
    const energy = Math.max(0, Math.min(FULL, unit.energy + amount));
    const gained = energy - unit.energy;
    unit.energy = energy;
    if (gained) this.charges.push({ h: this.by, b: unit.id, v: -gained, f: [BattleHurtType.Energy] });
  }

  setOff(type: BattleActType, id: number, unit: number, r: ReportResult[] = [], ba = 0): void {
    this.consequences.push({ a: unit, t: type, s: id, r, ba });
  }

  report(): ReportAction {
    const { by: a, type: t, id: s, hits, charges, consequences: sa } = this;
    return { a, t, s, r: [...hits, ...charges], sa };
  }
}
