import type { HeroInfo } from '#app/data/HeroData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { SkillRow } from '#app/view/hero/skill/SkillRow';
import { sayError } from '#core/common/log';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import { type HeroDetail, recordOf, showAttributes, showGear, showName } from '../shownHero';
import { type ShownHero, showHero } from './showTeam';

export interface JJCTeamHeroInfo extends Nodes<'jjc/team/JJCTeamHeroInfo'> {}

export type TeamHeroDetail = Reply<ProtoDef.onArenaTeamHeroReq_1171028>;

/** A hero of a member's defence: attributes and skills on one tab, gear on the other. */
export class JJCTeamHeroInfo extends AComponent {
  /** The caption of the second tab. */
  gearText = '装备';
  private hero?: HeroInfo;

  protected override onCreate(): void {
    this.btn_attr.on('click', this, this.onAttributes);
    this.btn_discuss.on('click', this, this.onDiscuss);
    this.btn_discuss.visible = FuncUtils.FuncBtnShow(EFuncType.HeroDiscuss);
    this.list_tab.array = ['英雄属性', this.gearText].map(text => ({ text }));
    this.list_tab.selectQuietly(0);
    this.list_tab.selectHandler = index => {
      this.box_attributes.visible = index === 0;
      this.box_gear.visible = index === 1;
    };
  }

  setData(entry: ShownHero, detail: HeroDetail & { attrs?: HeroDetail['properties'] }): void {
    if (!C.HeroCfg[entry.cardId]) {
      sayError('a hero without a card', entry.cardId);
      return;
    }
    const hero = recordOf(entry, detail);
    this.hero = hero;
    showHero(this.icon_hero, entry);
    showName(this, hero);
    this.com_power.text = detail.power ?? 0;
    showAttributes(this, detail.attrs ?? []);
    new SkillRow(this.list_skill).showCard(hero.cardId, hero.level);
    showGear(this, hero);
  }

  private onAttributes(): void {
    const { hero: heroInfo } = this;
    if (heroInfo)
      R.notifyView(EEvent.HeroAttrPreview, { heroInfo, cardId: heroInfo.cardId, cardLevel: 0, passSociatySkill: true });
  }

  private onDiscuss(): void {
    if (this.hero) R.notifyView(EEvent.HeroDiscussView, { cardId: this.hero.cardId, type: 0 });
  }
}
