import type { HeroInfo } from '#app/data/HeroData';
import { getSkillDesc, getSkillName } from '#app/data/hero/cards';
import { HeroModel } from '#app/model/HeroModel';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { tweens } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { type TalentEntry, TalentState } from './TalentItem';

export interface HeroUpStarSkillSelectView extends Nodes<'hero/HeroUpStarSkillSelect'> {}

const CLOSED_SLOT = -1;
const MARKER_MS = 200;

const skillCell = (skillId: number) => ({ skillId, isOpen: true, openLv: 0, showTips: false });

/** Puts talents into the slots that a hero's star-ups have opened. */
export class HeroUpStarSkillSelectView extends AView<{ heroInfo: HeroInfo }> {
  override $viewName = 'HeroUpStarSkillSelectView';
  private slot = 0;
  private hasChanged = false;

  private get hero(): HeroInfo {
    return this.data.heroInfo;
  }
  private get entry(): TalentEntry | undefined {
    return this.list.getItem<TalentEntry>(this.list.selectedIndex);
  }

  protected override onCreate(): void {
    for (const [i, box] of [this.box_slot0, this.box_slot1, this.box_slot2].entries()) {
      box.on('click', this, () => {
        this.slot = i;
        tweens.to(this.img_marker, { x: box.x }, MARKER_MS);
        this.showTalent();
      });
    }
    this.list.selectHandler = () => this.showTalent();
    this.btn_use.on('click', this, this.onUse);
    this.dimWhileWaiting(this.btn_use, ProtoDef.HeroPutSkillReq);
    this.whenDone(ProtoDef.HeroPutSkillReq, () => this.onUsed());
    this.showHero();
    this.list.selectedIndex = 0;
  }

  private onUsed(): void {
    this.hasChanged = true;
    this.showHero();
    this.showTalent();
  }

  override toDestroy(): void {
    if (this.hasChanged) R.notifyView(HeroNav.upStarSkillUpdate);
  }

  private showHero(): void {
    const { skillIds, star } = this.hero;
    const locks = [this.img_lock0, this.img_lock1, this.img_lock2];
    for (const [i, icon] of [this.com_slot0, this.com_slot1, this.com_slot2].entries()) {
      const isOpen = i < skillIds.length;
      icon.updateCell(skillCell(isOpen ? (C.HeroAddSkillCfg[skillIds[i]]?.skillId ?? 0) : CLOSED_SLOT));
      locks[i].visible = !isOpen;
    }
    const entries = rowsOf(C.HeroAddSkillCfg).map((talent): TalentEntry => {
      if (star < talent.star) return { talent, state: TalentState.Locked };
      return { talent, state: skillIds.includes(talent.id) ? TalentState.Active : TalentState.Available };
    });
    this.list.update(entries);
  }

  private showTalent(): void {
    if (!this.entry) return;
    const { talent, state } = this.entry;
    const isSlotOpen = this.slot < this.hero.skillIds.length;
    this.com_skill.updateCell(skillCell(talent.skillId));
    this.lbl_name.text = getSkillName(talent.skillId) || talent.skillId;
    this.lbl_desc.text = getSkillDesc(talent.skillId);
    this.lbl_lock.text = L.getLan(talent.des);
    this.lbl_lock.visible = isSlotOpen && state === TalentState.Locked;
    this.btn_use.visible = isSlotOpen && state !== TalentState.Locked;
    this.btn_use.currentState = state === TalentState.Available ? ButtonState.YellowSmall : ButtonState.GraySmall;
    this.btn_use.mouseEnabled = state === TalentState.Available;
  }

  private onUse(): void {
    const { entry } = this;
    if (entry?.state === TalentState.Available) HeroModel.HeroPutSkillReq(this.hero.id, this.slot, entry.talent.id);
  }
}
