import type { Totem } from '#app/data/TotemData';
import { TotemData } from '#app/data/TotemData';
import { TotemModel } from '#app/model/TotemModel';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { openingLevels, passiveTalents } from './talents';

export interface TotemSkillPassiveView extends Nodes<'totem/TotemSkillPassive'> {}

const TEXT_OPENS_AT_STAGE = 1120005;

/** The passive talents of the selected totem, and the price of the chosen one's next level. */
export class TotemSkillPassiveView extends AComponent {
  private totemInfo: Totem | null = null;
  private order = 1;

  protected override onCreate(): void {
    this.list.on('tap', this, (index: number) => {
      this.order = index + 1;
      this.onRefresh();
    });
    this.btn_preview.on('click', this, () => {
      if (this.totemInfo) R.notifyView(EEvent.TotemPreview, { type: 1, id: this.totemInfo.id });
    });
    this.btn_up.on('click', this, () =>
      this.com_cost.payOrTip(() => TotemModel.UpTotemPassiveReq(this.totemInfo!.id, this.order)),
    );
    this.dimWhileWaiting(this.btn_up, ProtoDef.onUpTotemPassiveReq);
    // A rollback closes talents, perhaps the chosen one.
    this.whenDone(ProtoDef.onTotemRebirthReq, () => {
      const totem = this.totemInfo!;
      if (!totem.passives.some(({ order }) => order === this.order)) this.setData(totem);
    });
  }

  /** Chooses the lowest talent that can still rise. */
  setData(totem: Totem): void {
    this.totemInfo = totem;
    const rising = totem.passives.filter(({ level }) => level < TotemData.MAX_PASSIVE_LV);
    this.order = rising.sort((a, b) => a.level - b.level)[0]?.order ?? 1;
    this.onRefresh();
  }

  override onRefresh(): void {
    const { btn_up, com_cost } = this;
    const { totemInfo: totem, order } = this;
    btn_up.visible = com_cost.visible = false;
    if (!totem) return;
    const opening = openingLevels();
    this.list.update(
      passiveTalents(totem).map((talent, i) => ({
        ...talent,
        isOpen: totem.activeLv >= opening[i],
        isChosen: order === i + 1,
      })),
    );
    const level = totem.passives.find(passive => passive.order === order)?.level ?? 0;
    this.lbl_lock.text = level ? '' : L.getLanFM(TEXT_OPENS_AT_STAGE, order);
    this.lbl_max.visible = level >= TotemData.MAX_PASSIVE_LV;
    const row = TotemData.getSkillUpgradeConfig(totem.id, order, level);
    if (!level || !row || this.lbl_max.visible) return;
    btn_up.visible = com_cost.visible = true;
    com_cost.show(row.cost);
  }
}
