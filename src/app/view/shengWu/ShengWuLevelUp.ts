import { ShengWuData } from '#app/data/ShengWuData';
import { HeroModel } from '#app/model/HeroModel';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import type { HalidomCamp } from '#formats/messages/relics';
import type { Gain } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { withoutValues } from './RelicAttributeRow';
import { RelicPanel } from './RelicPanel';

export interface ShengWuLevelUp extends Nodes<'shengWu/ShengWuLevelUp'> {}

/** Raises a relic's level, one experience step a tap. */
export class ShengWuLevelUp extends RelicPanel {
  protected readonly request = ProtoDef.onHalidomLevelUpReq_1359003;
  protected readonly reply = HeroNav.hero_1359003;

  show({ camp, lv, exp }: HalidomCamp): void {
    const row = lv < ShengWuData.getMaxLv() ? ShengWuData.getLevelUpConfig(camp, lv) : null;
    const gains = lv || exp ? this.gainsOf(camp) : withoutValues(ShengWuData.getLevelUpConfig(camp, 1)?.attr);
    this.showStep(camp, { rank: lv, gains, costs: row?.cost ?? null });
    this.progress.visible = row !== null;
    if (!row) return;
    this.progress.max = row.exp;
    this.progress.value = exp;
    this.progress.setLabelShow();
    this.progress.setText();
  }

  protected gainsOf(camp: number): Gain[] {
    return ShengWuData.getLevelAttr(camp) ?? [];
  }

  protected send(camp: number): void {
    HeroModel.HalidomLevelUpReq_1359003(camp);
  }
}
