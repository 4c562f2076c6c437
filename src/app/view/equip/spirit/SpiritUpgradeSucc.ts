import { playPopupEntrance } from '#app/components/pop/popupEntrance';
import { getHeroEquipIdByPart2 } from '#app/data/hero/worn';
import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';
import { showSkill, skillAt } from './casting';
import type { CastResult } from './SpiritOpenSucc';

export interface SpiritUpgradeSucc extends Nodes<'equip/spirit/SpiritUpgradeSucc'> {}

const ROOM_BELOW_TEXT = 30;

/** A part was raised: its piece, and its new skill. */
export class SpiritUpgradeSucc extends AView<CastResult> {
  override $viewName = 'SpiritUpgradeSucc';

  protected override onCreate(): void {
    const { heroInfo, data } = this.data;
    const { part, lv } = data;
    this.equip.setData({ part, equipId: getHeroEquipIdByPart2(heroInfo, part), num: 1, spiritLv: lv });
    const { name, desc } = showSkill(this.skill, skillAt(heroInfo, part, lv));
    const { lbl_desc, box_content } = this;
    this.lbl_name.text = name;
    lbl_desc.text = desc;
    const textEnd = Math.ceil(lbl_desc.y + lbl_desc.height);
    this.height = box_content.height = Math.max(this.height, textEnd + ROOM_BELOW_TEXT);
    playPopupEntrance(this, box_content);
  }
}
