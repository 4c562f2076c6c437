import { playPopupEntrance } from '#app/components/pop/popupEntrance';
import { getSkillPlace } from '#app/data/hero/cards';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { HeroNav } from '#enums/event/HeroNav';
import type { Nodes } from '#generated/nodes';
import { type Growth, GrowthType, SkillGain } from './growthResult';

export interface HeroUpgradeTipsView extends Nodes<'hero/HeroUpgradeTips'> {}

/** How much higher the head stands without the stars above it. */
const HEAD_RISE_WITHOUT_STARS = 40;
/** The skill id of a talent place that is still empty. */
const NO_SKILL = 0;

/** The result of a breakthrough or a star-up. */
export class HeroUpgradeTipsView extends AView<Growth> {
  override $viewName = 'HeroUpgradeTipsView';

  protected override onCreate(): void {
    const growth = this.data;
    const hasRisen = growth.type === GrowthType.Star;
    const name = hasRisen ? 'upstar' : 'tupo';
    this.img_title.src = PathMgr.getAImages(`hero/hero_${name}_succ.png`);
    for (const line of [this.img_line0, this.img_line1, this.img_line2]) {
      line.src = PathMgr.getRes(`hero/hero_${name}_line.png`);
    }
    for (const star of [this.img_star1, this.img_star2, this.img_star3]) star.visible = hasRisen;
    if (!hasRisen) this.com_hero.y -= HEAD_RISE_WITHOUT_STARS;
    this.com_hero.setHeroCardId(hasRisen ? growth.cardId_new : growth.cardId_old, growth.heroInfo.level);
    this.compare(growth);
    this.showSkill(growth);
    playPopupEntrance(this, this.box_main);
  }

  private compare({ lv_old, lv_new, hp_old, hp_new, atk_old, atk_new }: Growth): void {
    this.lbl_levelOld.text = lv_old;
    this.lbl_levelNew.text = lv_new;
    this.lbl_hpOld.text = AUtils.numberFormat(hp_old);
    this.lbl_hpNew.text = AUtils.numberFormat(hp_new);
    this.lbl_atkOld.text = AUtils.numberFormat(atk_old);
    this.lbl_atkNew.text = AUtils.numberFormat(atk_new);
  }

  private showSkill({ skill_type, skillId_old, skillId_new, cardId_old, cardId_new }: Growth): void {
    const { box_skill, com_skillOld, com_skillNew, img_arrow, img_skill } = this;
    box_skill.visible = skill_type !== SkillGain.None;
    if (!box_skill.visible) {
      this.height -= box_skill.height;
      return;
    }
    const isBetter = skill_type === SkillGain.Better;
    img_skill.src = PathMgr.getRes(`hero/hero_skill_${isBetter ? 'up' : 'unlock'}.png`);
    img_arrow.visible = com_skillNew.visible = isBetter;
    com_skillOld.updateCell(cell(skill_type === SkillGain.Place ? NO_SKILL : skillId_old, cardId_old));
    if (isBetter) com_skillNew.updateCell(cell(skillId_new, cardId_new));
  }

  protected override doDestroy(): void {
    R.notifyView(HeroNav.showPowerUp);
  }
}

const cell = (skillId: number, cardId: number) => ({
  skillId,
  isOpen: true,
  openLv: 0,
  showTips: skillId > 0,
  isFirst: getSkillPlace(cardId, skillId),
});
