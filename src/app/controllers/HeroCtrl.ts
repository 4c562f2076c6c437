import { TabInfo } from '#app/components/base/TabInfo';
import { rowOf } from '#app/data/hero/cards';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { HeroTujianRewardView } from '#app/view/bag/verson2/HeroTujianRewardView';
import type { HeroEquipSelectView } from '#app/view/equip/HeroEquipSelectView';
import type { FetterOtherAid } from '#app/view/fetter/FetterOtherAid';
import type { FetterSelect } from '#app/view/fetter/FetterSelect';
import type { HeroFetterView } from '#app/view/fetter/HeroFetterView';
import type { HeroDetailView } from '#app/view/hero/detail/HeroDetailView';
import type { HeroDiscussAccusationView } from '#app/view/hero/discuss/HeroDiscussAccusationView';
import type { HeroDiscussView } from '#app/view/hero/discuss/HeroDiscussView';
import type { HeroGrowthView } from '#app/view/hero/growth/HeroGrowthView';
import type { HeroMainView } from '#app/view/hero/HeroMainView';
import type { HeroPreviewWindowView } from '#app/view/hero/HeroPreviewWindowView';
import type { HeroResolveTips } from '#app/view/hero/HeroResolveTips';
import type { HeroShareView } from '#app/view/hero/HeroShareView';
import type { HeroTuPoView } from '#app/view/hero/HeroTuPoView';
import type { HeroUpgradeTipsView } from '#app/view/hero/HeroUpgradeTipsView';
import type { HeroAttrPreview } from '#app/view/hero/preview/HeroAttrPreview';
import type { HeroTujianPreview } from '#app/view/hero/preview/HeroTujianPreview';
import type { SelectHeroView } from '#app/view/hero/SelectHeroView';
import type { HeroSkillTipsView } from '#app/view/hero/skill/HeroSkillTipsView';
import type { HeroSkinInfoView } from '#app/view/hero/skin/HeroSkinInfoView';
import type { HeroUpStarMaterialSelectView } from '#app/view/hero/upStar/HeroUpStarMaterialSelectView';
import type { HeroUpStarSkillSelectView } from '#app/view/hero/upStar/HeroUpStarSkillSelectView';
import type { HCSelectMaterials } from '#app/view/heroCompose/HCSelectMaterials';
import type { HCSuccess } from '#app/view/heroCompose/HCSuccess';
import type { JJCRoleInfoView } from '#app/view/jjc/JJCRoleInfoView';
import type { ShengWuPreview } from '#app/view/shengWu/ShengWuPreview';
import type { ShengWuReset } from '#app/view/shengWu/ShengWuReset';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { MainBtnType } from '#enums/MainEnums';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum, TabType } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ShengWu_220001]: { camp?: number; funType?: number } | undefined;
    [EEvent.ShengWuPreview]: ViewData<ShengWuPreview>;
    [EEvent.ShengWuReset]: ViewData<ShengWuReset>;
    [HeroNav.hero_1241028]: ViewData<HeroDetailView>;
    [EEvent.HeroResolveView]: AltarChoice | undefined;
    [EEvent.HeroComView]: { cardId?: number } | undefined;
    [EEvent.HeroPreviewWindowView]: ViewData<HeroPreviewWindowView>;
    [EEvent.HeroShareView]: ViewData<HeroShareView>;
    [EEvent.HeroDiscussAccusationView]: ViewData<HeroDiscussAccusationView>;
    [EEvent.HeroDiscussView]: ViewData<HeroDiscussView>;
    [EEvent.HeroUpStarSkillSelectView]: ViewData<HeroUpStarSkillSelectView>;
    [EEvent.HeroAttrPreview]: ViewData<HeroAttrPreview>;
    [EEvent.HeroTujianRewardView]: ViewData<HeroTujianRewardView>;
    [EEvent.HeroTujianPreview]: ViewData<HeroTujianPreview>;
    [EEvent.HCSuccessView]: ViewData<HCSuccess>;
    [EEvent.HeroResolveTips]: ViewData<HeroResolveTips>;
    [EEvent.HeroGrowthView]: ViewData<HeroGrowthView>;
    [EEvent.HeroMainView]: ViewData<HeroMainView>;
    [EEvent.HeroEquipSelect]: ViewData<HeroEquipSelectView>;
    [EEvent.HeroSkillTips]: ViewData<HeroSkillTipsView>;
    [EEvent.HeroSkinInfoView]: ViewData<HeroSkinInfoView>;
    [EEvent.FetterOtherAid]: ViewData<FetterOtherAid>;
    [EEvent.FetterSelect]: ViewData<FetterSelect>;
    [EEvent.HeroFetter]: ViewData<HeroFetterView>;
    [EEvent.HeroTuPoView]: ViewData<HeroTuPoView>;
    [EEvent.HeroUpgradeTipsView]: ViewData<HeroUpgradeTipsView>;
    [EEvent.SelectHeroView]: ViewData<SelectHeroView>;
    [EEvent.HCSelectView]: ViewData<HCSelectMaterials>;
    [EEvent.HeroUpStarMaterialSelectView]: ViewData<HeroUpStarMaterialSelectView>;
    [EEvent.HeroInfoView]: ViewData<JJCRoleInfoView>;
  }
}

/** The tab to open on: by its function, or by an index above 0. */
interface AltarChoice {
  funType?: number;
  index?: number;
}

/** Opens the hero screens. */
export class HeroCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.HeroMainView]: this.opens(SkinEnum.HeroMain, PopEnum.Full),
    [EEvent.HeroEquipSelect]: this.opens(SkinEnum.HeroEquipSelect, PopEnum.Tips),
    [EEvent.HeroSkillTips]: this.opens(SkinEnum.HeroSkillTips, PopEnum.Tips),
    [EEvent.HeroTuPoView]: this.opens(SkinEnum.HeroTuPo, PopEnum.Tips),
    [EEvent.HeroUpgradeTipsView]: this.opens(SkinEnum.HeroUpgradeTips, PopEnum.Tips),
    [EEvent.HeroInfoView]: this.opens(SkinEnum.JJCRoleInfo, PopEnum.Tips),
    [EEvent.HCSelectView]: this.opens(SkinEnum.HCSelectView, PopEnum.Tips),
    [EEvent.SelectHeroView]: this.opens(SkinEnum.SelectHeroView, PopEnum.Tips),
    [EEvent.HeroUpStarMaterialSelectView]: this.opens(SkinEnum.HeroUpStarMaterialSelect, PopEnum.Tips),
    [EEvent.HeroResolveView]: body => this.openAltar(body),
    [EEvent.HeroComView]: body => this.openHeroCom(body?.cardId),
    [EEvent.HeroGrowthView]: body => this.openGrowth(body),
    [EEvent.HeroResPriview]: this.opens(SkinEnum.HeroResolvePreview, PopEnum.Tips),
    [EEvent.HeroResolveTips]: this.opens(SkinEnum.HeroResolveTips, PopEnum.Tips),
    [EEvent.HCSuccessView]: this.opens(SkinEnum.HCSuccess, PopEnum.Tips),
    [EEvent.HeroTujianPreview]: this.opens(SkinEnum.HeroTujianPreview, PopEnum.Full),
    [EEvent.HeroTujianRewardView]: this.opens(SkinEnum.HeroTujianReward, PopEnum.Tips),
    [EEvent.HeroAttrPreview]: this.opens(SkinEnum.HeroAttrPreview, PopEnum.Tips),
    [HeroNav.showJobPreview]: this.opens(SkinEnum.HeroJobPreview, PopEnum.Tips),
    [HeroNav.showTeamPreview]: this.opens(SkinEnum.HeroTeamPreview, PopEnum.Tips),
    [EEvent.HeroUpStarSkillSelectView]: this.opens(SkinEnum.HeroUpStarSkillSelect, PopEnum.Tips),
    [EEvent.HeroDiscussView]: this.opens(SkinEnum.HeroDiscuss, PopEnum.Comm),
    [EEvent.HeroDiscussAccusationView]: this.opens(SkinEnum.HeroDiscussAccusation, PopEnum.Tips),
    [EEvent.HeroShareView]: this.opens(SkinEnum.HeroShare, PopEnum.Tips),
    [HeroNav.hero_1241028]: this.opens(SkinEnum.HeroDetail, PopEnum.Tips),
    [EEvent.HeroPreviewWindowView]: this.opens(SkinEnum.HeroPreviewWindow, PopEnum.Tips),
    [EEvent.HeroSkinInfoView]: body => {
      if (FuncUtils.FuncOpen(EFuncType.HeroSkin, true) && FuncUtils.FuncOpen(EFuncType.HeroSkinTuJian, true))
        this.popView(SkinEnum.HeroSkinInfo, body, PopEnum.Tips);
    },
    [EEvent.FetterMyAid]: this.opens(SkinEnum.FetterMyAid, PopEnum.Tips),
    [EEvent.FetterOtherAid]: this.opens(SkinEnum.FetterOtherAid, PopEnum.Tips),
    [EEvent.FetterSelect]: this.opens(SkinEnum.FetterSelect, PopEnum.Tips),
    [EEvent.HeroFetter]: this.opens(SkinEnum.HeroFetter, PopEnum.Tips),
    [EEvent.FetterAll]: () => this.openHeroCom(0, EFuncType.HeroFetter),
    [EEvent.ShengWu_220001]: showPage,
    [EEvent.ShengWu_220002]: showPage,
    [EEvent.ShengWuReset]: this.opens(SkinEnum.ShengWuReset, PopEnum.Tips),
    [EEvent.ShengWuPreview]: this.opens(SkinEnum.ShengWuPreview, PopEnum.Tips),
  };

  private openAltar(body?: AltarChoice): void {
    const others = [
      new TabInfo(SkinEnum.HeroChangeView, 'yingxiongzhihuan', EFuncType.HeroChange),
      new TabInfo(SkinEnum.HeroFallBackView, 'yingxionghuitui', EFuncType.HeroBack),
    ].filter(({ funcType = 0 }) => FuncUtils.FuncBtnShow(funcType));
    const tabs = [new TabInfo(SkinEnum.HeroResolve, 'HeroResolve', EFuncType.FZ_FenJie), ...others];
    const wanted = tabs.findIndex(({ funcType }) => funcType === body?.funType);
    ViewMgr.popView(this.getTabView('HeroResolveView', tabs, body, Math.max(0, wanted), TabType.top));
  }

  private openHeroCom(cardId = 0, funType = EFuncType.FZ_HeCheng): void {
    const tabs = [
      Object.assign(new TabInfo(SkinEnum.HeroComposeView, 'HeroCompose', EFuncType.FZ_HeCheng), { hideRedDot: true }),
      new TabInfo(SkinEnum.FetterAll, 'HeroFetter', EFuncType.HeroFetter),
    ].filter(({ funcType = 0 }) => FuncUtils.FuncBtnShow(funcType));
    if (!tabs.length) return;
    const index = Math.max(
      0,
      tabs.findIndex(({ funcType }) => funcType === funType),
    );
    ViewMgr.popView(this.getTabView('HeroComView', tabs, { funType, cardId, index }, index, TabType.top));
    if (FuncUtils.FuncBtnShow(EFuncType.HeroFetter)) R.notifyView(EEvent.RedCheck, { key: EFuncType.HeroFetter });
  }

  /** The layout follows the lengths of the second and the third stage. */
  private openGrowth({ cardId }: ViewData<HeroGrowthView>): void {
    const card = rowOf('HeroCfg', cardId);
    if (!card) return;
    const layouts: Record<string, SkinEnum> = { '1,4': SkinEnum.HeroGrowthView2, '4,4': SkinEnum.HeroGrowthView3 };
    const skin = layouts[`${card.upPath2.length},${card.upPath3.length}`] ?? SkinEnum.HeroGrowthView1;
    this.popView(skin, { cardId }, PopEnum.Tips);
  }
}

function showPage(body?: { funType?: number }): void {
  R.notifyView(EEvent.MeunSelect, { btnType: MainBtnType.Hero, funType: body?.funType ?? 0 });
}
