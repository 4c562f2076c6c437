import type { TotemRecord } from '#app/components/extend/TotemIcon';
import { playPopupEntrance } from '#app/components/pop/popupEntrance';
import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';
import { activeTalent, passiveTalent } from './talents';

export interface TotemSkillTipsView extends Nodes<'totem/TotemSkillTips'> {}

const PASSIVE_LEVEL = 30;

/** One talent: `flag` 0 is the active one, 1 to 4 a passive one. */
export class TotemSkillTipsView extends AView<{ flag: number; totem: TotemRecord }> {
  protected override onCreate(): void {
    const { flag, totem } = this.data;
    const { icon, name, level, des } = flag
      ? passiveTalent(totem.id, flag, PASSIVE_LEVEL)
      : activeTalent(totem.id, totem.activeLv);
    this.lbl_tag.text = flag ? '【被动】' : '【主动】';
    this.img_icon.src = icon;
    this.lbl_name.text = name;
    this.lbl_level.text = `Lv.${level}`;
    this.lbl_des.text = des;
    playPopupEntrance(this, this.box);
  }
}
