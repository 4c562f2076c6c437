import { PADLOCK, TICK } from '#app/components/extend/HeroChoiceCell';
import { getSkillIconPath } from '#app/data/hero/cards';
import { ItemBox } from '#core/component/ItemBox';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface TalentItem extends Nodes<'hero/TalentItem'> {}

export enum TalentState {
  Locked = 0,
  Available = 1,
  Active = 2,
}

export interface TalentEntry {
  talent: Cfg<'HeroAddSkillCfg'>;
  state: TalentState;
}

export class TalentItem extends ItemBox<TalentEntry> {
  protected override dataChanged(): void {
    const { talent, state } = this.item;
    this.img_skill.src = getSkillIconPath(talent.skillId);
    this.img_skill.gray = this.img_mark.visible = state !== TalentState.Available;
    this.img_mark.src = state === TalentState.Active ? TICK : PADLOCK;
  }

  protected override showSelected(selected: boolean): void {
    this.img_selected.visible = selected;
  }
}
