import type { HeroInfo } from '#app/data/HeroData';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { SkillRow } from '#app/view/hero/skill/SkillRow';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { MingFrom } from '#enums/gear';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { Setting } from '#enums/settings';
import { WarSpiritFrom } from '#enums/warSpirits';
import type { Nodes } from '#generated/nodes';
import type { ShownSlot } from './ShownSlot';
import { type HeroDetail, type HeroSlot, recordOf, showAttributes, showGear, showName } from './shownHero';

export interface JJCRoleInfoView extends Nodes<'jjc/JJCRoleInfo'> {}

interface Looked {
  heroEntityInfo?: HeroSlot;
  heroInfo?: HeroDetail;
}

/** Any player's hero: its attributes and gear. */
export class JJCRoleInfoView extends AView<Looked> {
  override $viewName = 'JJCRoleInfoView';
  private hero: HeroInfo | null = null;
  private properties: NonNullable<HeroDetail['properties']> = [];

  protected override onCreate(): void {
    const { heroEntityInfo, heroInfo } = this.viewInfo?.data ?? {};
    this.btn_attr.on('click', this, this.onAttributes);
    this.btn_discuss.on('click', this, this.onDiscuss);
    this.btn_discuss.visible = FuncUtils.FuncBtnShow(EFuncType.HeroDiscuss);
    if (heroEntityInfo && heroInfo) this.setData(heroEntityInfo, heroInfo);
  }

  protected override doDestroy(): void {
    this.hero = null;
  }

  setData(slot: HeroSlot, detail: HeroDetail): void {
    const card = C.HeroCfg[slot.cardId];
    if (!card) {
      sayError('a hero without a card', slot.cardId);
      return;
    }
    const hero = recordOf(slot, detail);
    this.hero = hero;
    this.properties = detail.properties ?? [];
    this.icon_hero.setHeroCardId(hero.cardId, hero.level);
    showName(this, hero);
    this.lbl_power.text = detail.power ?? 0;
    showAttributes(this, this.properties);
    new SkillRow(this.list_skill).show(hero);
    showGear(this, hero);
    this.showInscriptions(hero);
    this.showWarSpirits(hero);
  }

  private showInscriptions(heroInfo: HeroInfo): void {
    this.sec_ming.visible =
      FuncUtils.FuncBtnShow(EFuncType.HeroMing) && heroInfo.star >= setting(Setting.InscriptionStar);
    if (!this.sec_ming.visible) return;
    for (const id of heroInfo.epigraphId) if (id && !C.MingCfg[id]) sayError('an inscription without a row', id);
    for (const [i, slot] of (this.box_ming.children as ShownSlot[]).entries()) {
      const temId = heroInfo.epigraphId.findLast(id => C.MingCfg[id]?.type === i + 1);
      if (temId)
        slot.show({ attr: Kind.Ming, id: temId }, () =>
          R.notifyView(EEvent.Equip_MingInfo, { heroInfo, temId, from: MingFrom.OtherHero }),
        );
      else slot.showEmpty(PathMgr.getRes(`ming/ming_${i + 1}.png`));
    }
  }

  private showWarSpirits(heroInfo: HeroInfo): void {
    this.sec_war.visible = FuncUtils.FuncBtnShow(EFuncType.WarSpirit, false, heroInfo);
    for (const [i, slot] of (this.box_war.children as ShownSlot[]).entries()) {
      const { id: propCode = 0, tid } =
        heroInfo.warSpirits.findLast(one => HeroWarSpiritData.getPart(one.tid) === i + 1) ?? {};
      if (tid)
        slot.show({ attr: Kind.WarSpirit, id: tid, propCode }, () =>
          R.notifyView(EEvent.WarSpiritTips, { heroInfo, propCode, tid, from: WarSpiritFrom.OtherHero }),
        );
      else slot.showEmpty(PathMgr.getWarSpiritIcon(`icon_warSpirit_default_${i + 1}.png`));
    }
  }

  private onAttributes(): void {
    const { hero, properties: arrAttr } = this;
    const how = { cardLevel: 0, passSociatySkill: true, onlyShowAttr: true };
    if (hero) R.notifyView(EEvent.HeroAttrPreview, { heroInfo: hero, cardId: hero.cardId, ...how, arrAttr });
  }
  private onDiscuss(): void {
    if (this.hero) R.notifyView(EEvent.HeroDiscussView, { cardId: this.hero.cardId, type: 0 });
  }
}
