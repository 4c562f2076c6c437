import { showUnbuiltTip } from '#app/utils/openView';
import { Ctrl } from '#core/Ctrl';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { MainBtnType } from '#enums/MainEnums';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

/** The screen that each name opens, with what it brings as the screen's data. */
const SCREENS: Record<string, readonly [SkinEnum, PopEnum]> = {
  [EEvent.HeroMainView]: [SkinEnum.HeroMain, PopEnum.Full],
  [EEvent.HeroSkillTips]: [SkinEnum.HeroSkillTips, PopEnum.Tips],
  [EEvent.HeroTuPoView]: [SkinEnum.HeroTuPo, PopEnum.Tips],
  [EEvent.HeroUpgradeTipsView]: [SkinEnum.HeroUpgradeTips, PopEnum.Tips],
  [EEvent.HeroInfoView]: [SkinEnum.JJCRoleInfo, PopEnum.Tips],
};

/** Pages of the main menu. */
const PAGES: readonly string[] = [EEvent.ShengWu_220001, EEvent.ShengWu_220002];

/**
 * Screens that are still to be built. The windows behind buildings are not among them: whoever leads there asks
 * first whether anybody opens them.
 */
const UNBUILT: readonly string[] = [
  EEvent.HCSelectView,
  EEvent.HeroResPriview,
  EEvent.HeroResolveTips,
  EEvent.HCSuccessView,
  EEvent.HeroEquipSelect,
  EEvent.HeroTujianPreview,
  EEvent.HeroAttrPreview,
  HeroNav.showJobPreview,
  HeroNav.showTeamPreview,
  EEvent.HeroUpStarSkillSelectView,
  EEvent.HeroUpStarMaterialSelectView,
  EEvent.HeroDiscussView,
  EEvent.HeroShareView,
  EEvent.HeroTujianRewardView,
  EEvent.HeroGrowthView,
  EEvent.HeroDiscussAccusationView,
  HeroNav.hero_1241028,
  EEvent.HeroPreviewWindowView,
  EEvent.SelectHeroView,
  EEvent.HeroSkinInfoView,
  EEvent.FetterMyAid,
  EEvent.FetterOtherAid,
  EEvent.FetterSelect,
  EEvent.HeroFetter,
  EEvent.ShengWuReset,
  EEvent.ShengWuPreview,
];

/** Opens the screens of heroes for whoever names them. */
export class HeroCtrl extends Ctrl {
  override registerListens(): readonly string[] {
    return [...Object.keys(SCREENS), ...PAGES, ...UNBUILT];
  }

  override execute(name: string, body: unknown): void {
    const screen = SCREENS[name];
    if (screen) ViewMgr.popView(this.getView(screen[0], body, screen[1]));
    else if (PAGES.includes(name)) showPage(body as { funType?: number } | undefined);
    else showUnbuiltTip();
  }
}

const showPage = (body?: { funType?: number }): void =>
  R.notifyView(EEvent.MeunSelect, { btnType: MainBtnType.Hero, funType: body?.funType ?? 0 });
