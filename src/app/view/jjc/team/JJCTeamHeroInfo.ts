import { C } from '#app/config/C';
import { L } from '#app/config/L';
import type { HeroInfo } from '#app/data/HeroData';
import { getColorByQua } from '#app/data/item/kinds';
import { FuncUtils } from '#app/utils/FuncUtils';
import { SkillRow } from '#app/view/hero/skill/SkillRow';
import { sayError } from '#core/common/log';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { CClkSource } from '#enums/CrystalEnums';
import { EFuncType } from '#enums/EFuncType';
import { EClkSource } from '#enums/EquipEnums';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import { SClkSource } from '#enums/ShenqiEnums';
import type { Reply } from '#formats/messages';
import type { GArenaTeamHero } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { recordOf, showAttributes } from '../JJCRoleInfoView';
import { showHero } from './showTeam';

export interface JJCTeamHeroInfo extends Nodes<'jjc/team/JJCTeamHeroInfo'> {}

export type TeamHeroDetail = Reply<ProtoDef.onArenaTeamHeroReq_1171028>;

const BEST_NAME_QUALITY = 7;
/** The gear slots' `type` for a hero of another player. */
const OTHERS = 1;

/** A hero of a member's defence: attributes and skills on one tab, gear on the other. */
export class JJCTeamHeroInfo extends AComponent {
  private hero?: HeroInfo;

  private get equipSlots() {
    return [this.equip1, this.equip2, this.equip3, this.equip4];
  }

  protected override onCreate(): void {
    this.btn_attr.on('click', this, this.onAttributes);
    this.btn_discuss.on('click', this, this.onDiscuss);
    this.btn_discuss.visible = FuncUtils.FuncBtnShow(EFuncType.HeroDiscuss);
    for (const slot of this.equipSlots) slot.clkSource = EClkSource.Common;
    this.shenqi.clkSource = SClkSource.Common;
    this.crystal.clkSource = CClkSource.Common;
    this.list_tab.array = ['英雄属性', '装备'].map(text => ({ text }));
    this.list_tab.selectQuietly(0);
    this.list_tab.selectHandler = index => {
      this.box_attributes.visible = index === 0;
      this.box_gear.visible = index === 1;
    };
  }

  setData(entry: GArenaTeamHero, detail: TeamHeroDetail): void {
    if (!C.HeroCfg[entry.cardId]) {
      sayError('a hero without a card', entry.cardId);
      return;
    }
    const hero = recordOf(entry, detail);
    this.hero = hero;
    showHero(this.icon_hero, entry);
    this.img_job.src = PathMgr.getHeroJobIcon(hero.job);
    this.lbl_name.text = L.getLan(C.HeroBaseCfg[hero.heroId]?.name ?? 0);
    this.lbl_name.color = getColorByQua(Math.min(C.HeroStarCfg[hero.star]?.qua ?? 0, BEST_NAME_QUALITY), true);
    this.com_power.text = detail.power ?? 0;
    showAttributes(this, detail.attrs ?? []);
    new SkillRow(this.list_skill).showCard(hero.cardId, hero.level);
    this.showGear(hero);
  }

  private showGear(heroInfo: HeroInfo): void {
    const worn = heroInfo.equipId.filter(Boolean);
    if (worn.some(id => !C.EquipCfg[id])) sayError('equipCfg == null');
    for (const [i, slot] of this.equipSlots.entries()) {
      const part = i + 1;
      const equipId = worn.find(id => C.EquipCfg[id]?.equipPart === part) ?? 0;
      slot.setData({ heroInfo, part, equipId, type: OTHERS });
    }
    this.shenqi.setData(heroInfo, false, OTHERS);
    this.crystal.setData(heroInfo, heroInfo.id);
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
