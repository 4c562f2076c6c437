import { showUnbuiltTip } from '#app/utils/openView';
import type { HeroEquipSelectView } from '#app/view/equip/HeroEquipSelectView';
import type { HeroMainView } from '#app/view/hero/HeroMainView';
import type { HeroTuPoView } from '#app/view/hero/HeroTuPoView';
import type { HeroUpgradeTipsView } from '#app/view/hero/HeroUpgradeTipsView';
import type { SelectHeroView } from '#app/view/hero/SelectHeroView';
import type { HeroSkillTipsView } from '#app/view/hero/skill/HeroSkillTipsView';
import type { HeroUpStarMaterialSelectView } from '#app/view/hero/upStar/HeroUpStarMaterialSelectView';
import type { HCSelectMaterials } from '#app/view/heroCompose/HCSelectMaterials';
import type { JJCRoleInfoView } from '#app/view/jjc/JJCRoleInfoView';
import { Ctrl, type Routes } from '#core/Ctrl';
import type { ViewData } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { MainBtnType } from '#enums/MainEnums';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.HeroMainView]: ViewData<HeroMainView>;
    [EEvent.HeroEquipSelect]: ViewData<HeroEquipSelectView>;
    [EEvent.HeroSkillTips]: ViewData<HeroSkillTipsView>;
    [EEvent.HeroTuPoView]: ViewData<HeroTuPoView>;
    [EEvent.HeroUpgradeTipsView]: ViewData<HeroUpgradeTipsView>;
    [EEvent.SelectHeroView]: ViewData<SelectHeroView>;
    [EEvent.HCSelectView]: ViewData<HCSelectMaterials>;
    [EEvent.HeroUpStarMaterialSelectView]: ViewData<HeroUpStarMaterialSelectView>;
    [EEvent.HeroInfoView]: ViewData<JJCRoleInfoView>;
  }
}

/** Opens the hero screens. */
export class HeroCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.HeroMainView]: this.opens(SkinEnum.HeroMain, PopEnum.Full),
    [EEvent.HeroEquipSelect]: this.opens(SkinEnum.HeroEquipSelect, PopEnum.Tips),
    [EEvent.HeroSkillTips]: this.opens(SkinEnum.HeroSkillTips, PopEnum.Tips),
    [EEvent.HeroTuPoView]: this.opens(SkinEnum.HeroTuPo, PopEnum.Tips),
    [EEvent.HeroUpgradeTipsView]: this.opens(SkinEnum.HeroUpgradeTips, PopEnum.Tips),
    [EEvent.HeroInfoView]: this.opens(SkinEnum.JJCRoleInfo, PopEnum.Tips),
    [EEvent.HCSelectView]: this.opens(SkinEnum.HCSelectView, PopEnum.Tips),
    [EEvent.SelectHeroView]: this.opens(SkinEnum.SelectHeroView, PopEnum.Tips),
    [EEvent.HeroUpStarMaterialSelectView]: this.opens(SkinEnum.HeroUpStarMaterialSelect, PopEnum.Tips),
    [EEvent.ShengWu_220001]: showPage,
    [EEvent.ShengWu_220002]: showPage,
    // Screens that are still to be built. Those behind buildings need no entry: `openView` shows their tip.
    [EEvent.HeroResPriview]: showUnbuiltTip,
    [EEvent.HeroResolveTips]: showUnbuiltTip,
    [EEvent.HCSuccessView]: showUnbuiltTip,
    [EEvent.HeroTujianPreview]: showUnbuiltTip,
    [EEvent.HeroAttrPreview]: showUnbuiltTip,
    [HeroNav.showJobPreview]: showUnbuiltTip,
    [HeroNav.showTeamPreview]: showUnbuiltTip,
    [EEvent.HeroUpStarSkillSelectView]: showUnbuiltTip,
    [EEvent.HeroDiscussView]: showUnbuiltTip,
    [EEvent.HeroShareView]: showUnbuiltTip,
    [EEvent.HeroTujianRewardView]: showUnbuiltTip,
    [EEvent.HeroGrowthView]: showUnbuiltTip,
    [EEvent.HeroDiscussAccusationView]: showUnbuiltTip,
    [HeroNav.hero_1241028]: showUnbuiltTip,
    [EEvent.HeroPreviewWindowView]: showUnbuiltTip,
    [EEvent.HeroSkinInfoView]: showUnbuiltTip,
    [EEvent.FetterMyAid]: showUnbuiltTip,
    [EEvent.FetterOtherAid]: showUnbuiltTip,
    [EEvent.FetterSelect]: showUnbuiltTip,
    [EEvent.HeroFetter]: showUnbuiltTip,
    [EEvent.ShengWuReset]: showUnbuiltTip,
    [EEvent.ShengWuPreview]: showUnbuiltTip,
  };
}

function showPage(body?: { funType?: number }): void {
  R.notifyView(EEvent.MeunSelect, { btnType: MainBtnType.Hero, funType: body?.funType ?? 0 });
}
