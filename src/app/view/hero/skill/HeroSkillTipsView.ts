import type { SkillCell } from '#app/components/extend/HeroSkillIconView';
import { playPopupEntrance } from '#app/components/pop/popupEntrance';
import { getSkillDesc, getSkillName } from '#app/data/hero/cards';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface HeroSkillTipsView extends Nodes<'hero/HeroSkillTips'> {}

const TEXT_UNLOCKS_AT = 1111009;

export class HeroSkillTipsView extends AView<SkillCell> {
  override $viewName = 'HeroSkillTipsView';

  protected override onCreate(): void {
    const skill = this.data;
    const { skillId, isOpen, openLv, isFirst = 1 } = skill;
    this.com_skillIcon.updateCell({ ...skill, showLockLabel: false, showTips: false });
    this.lbl_name.text = getSkillName(skillId);
    this.lbl_kind.text = isFirst === 1 ? '【主动】' : '【被动】';
    this.lbl_desc.text = getSkillDesc(skillId);
    this.lbl_lock.visible = !isOpen;
    this.lbl_lock.text = L.getLanFM(TEXT_UNLOCKS_AT, openLv);
    this.height += this.lbl_desc.height + (isOpen ? 0 : this.lbl_lock.height);
    playPopupEntrance(this, this.box_main);
  }
}
