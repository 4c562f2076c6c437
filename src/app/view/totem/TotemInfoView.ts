import type { TotemRecord } from '#app/components/extend/TotemIcon';
import { ItemData } from '#app/data/ItemData';
import { TotemData } from '#app/data/TotemData';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';
import { activeTalent, passiveTalents } from './talents';

export interface TotemInfoView extends Nodes<'totem/TotemInfoView'> {}

const LOWEST_QUALITY = 4;
const FOOT = 44;

/** Anybody's totem with its talents. */
export class TotemInfoView extends AView<TotemRecord> {
  protected override onCreate(): void {
    const totem = this.data;
    const { id, activeLv, passives } = totem;
    this.icon.setData(totem);
    this.lbl_name.text = L.getLan(TotemData.getUpgradeConfig(id, activeLv)?.name ?? 0);
    this.lbl_name.color = ItemData.getColorByQua(TotemData.getQuality(activeLv) || LOWEST_QUALITY, true);
    const { icon, name, des } = activeTalent(id, activeLv);
    this.img_skill.src = icon;
    this.lbl_skill.text = name && `${name} Lv.${activeLv}`;
    this.lbl_des.text = des;
    for (const [i, { des }] of passiveTalents(totem).entries())
      Object.assign(this.box_passives.childAt(i)!, { text: des, color: i < passives.length ? '#5dd035' : '#666666' });
    this.box_content.on('resize', this, this.fitContent);
    this.fitContent();
  }

  private fitContent(): void {
    this.height = this.box_content.y + this.box_content.height + FOOT;
  }
}
