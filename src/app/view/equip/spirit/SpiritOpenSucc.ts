import { playPopupEntrance } from '#app/components/pop/popupEntrance';
import type { HeroInfo } from '#app/data/HeroData';
import { attrLines } from '#app/utils/attrText';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { ConfigUtils } from '#core/config/ConfigUtils';
import type { Nodes } from '#generated/nodes';
import { showSkill, skillAt } from './casting';

export interface SpiritOpenSucc extends Nodes<'equip/spirit/SpiritOpenSucc'> {}

export interface CastResult {
  heroInfo: HeroInfo;
  data: { part: number; lv: number };
}

/** A part was unlocked: the skill that casting will raise, and the attributes gained. */
export class SpiritOpenSucc extends AView<CastResult> {
  override $viewName = 'SpiritOpenSucc';

  protected override onCreate(): void {
    const { heroInfo, data } = this.data;
    const step = ConfigUtils.getEquipSpiritMap(data.part, 0);
    if (!step) {
      sayError('EquipSpiritCfg == null', data.part);
      return;
    }
    this.lbl_name.text = showSkill(this.skill, skillAt(heroInfo, step.skill, 0)).name;
    this.lbl_desc.text = attrLines(step.attribute);
    playPopupEntrance(this, this.box_content);
  }
}
