import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroChangeData } from '#app/data/HeroChangeData';
import { HeroData } from '#app/data/HeroData';
import { HeroFallBackData } from '#app/data/HeroFallBackData';
import { HeroResolveData } from '#app/data/HeroResolveData';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { initHeroTujianRewardData, updateHeroTujianRewardData } from '#app/data/hero/album';
import {
  saveDiscussData,
  saveMyAccusation,
  saveMyCommont,
  saveMyLikeCommont,
  saveMyLikeHero,
} from '#app/data/hero/comments';
import { checkComposeBuildingShowRed } from '#app/data/hero/redPoints';
import { RedPointData } from '#app/data/RedPointData';
import { ShengWuData } from '#app/data/ShengWuData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { alog } from '#core/common/log';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { HeroRequests } from './HeroRequests';
import { Pages } from './Pages';

declare module '#core/notifications' {
  interface Bodies extends Omit<Relayed<typeof HeroModel>, HeroNav.onHeroChangeSave | HeroNav.hero_1241028> {
    [HeroNav.onHeroUpgrade]: number;
    [EEvent.HCSuccessViewSaveData]: Reply<ProtoDef.onHeroCompose>;
    [HeroNav.hero_263001]: { commontId: number };
    [HeroNav.hero_263003]: number;
  }
}

const TEXT_MORE_ROOM = 4000106;

/** Handles the messages of heroes, skins and the album. */
export class HeroModel extends HeroRequests {
  static override readonly relays = {
    [ProtoDef.onUpdateHero]: HeroNav.onUpdateHero1,
    // After a reconnect they may have changed, too.
    [ProtoDef.onLoadHero]: HeroNav.onUpdateHero1,
    [ProtoDef.onHeroWear]: HeroNav.onHeroWearSucc,
    [ProtoDef.onHeroTakeOff]: HeroNav.onHeroTakeOffSucc,
    [ProtoDef.onTakeOffAllReq_1241030]: HeroNav.onHeroTakeOffAllSucc,
    [ProtoDef.onHeroStarUpReq]: HeroNav.upStarSucc,
    [ProtoDef.SummonHeroSaveReq]: HeroNav.onHeroChangeSave,
    [ProtoDef.HeroBackReq]: HeroNav.onHeroFallBack,
    [ProtoDef.onHeroShareReq_1241027]: HeroNav.hero_1241027,
    [ProtoDef.onSeeHeroReq_1241028]: HeroNav.hero_1241028,
    [ProtoDef.onHeroMapInfoReq_1250001]: HeroNav.onHeroMapInfoReq_1250001,
    [ProtoDef.onHeroMapRewardReq_1250002]: HeroNav.onHeroMapRewardReq_1250002,
    [ProtoDef.onDisscussionLikeHeroReq_263002]: HeroNav.hero_263002,
    [ProtoDef.onDisscussionAddReq_263004]: HeroNav.hero_263004,
    [ProtoDef.onDisscussionAccusationReq_263005]: HeroNav.hero_263005,
    [ProtoDef.onGuiseDataReq_1313001]: HeroNav.hero_1313001,
    [ProtoDef.onGuiseWearReq_1313002]: HeroNav.hero_1313002,
    [ProtoDef.onGuiseTakeOffReq_1313003]: HeroNav.hero_1313003,
    [ProtoDef.onGuiseHideReq_1313004]: HeroNav.hero_1313004,
    [ProtoDef.onGuiseDecomposeReq_1313005]: HeroNav.hero_1313005,
    // Skins that were looked at have changed, and none is gone.
    [ProtoDef.onLookGuiseReq_1313006]: HeroNav.hero_1313051,
    [ProtoDef.onGetGuiseResp_1313050]: HeroNav.hero_1313050,
    [ProtoDef.onUpdateGuiseResp_1313051]: HeroNav.hero_1313051,
    [ProtoDef.onHalidomInfoReq_1359001]: HeroNav.hero_1359001,
    [ProtoDef.onUpdateHalidomCampResp_1359002]: HeroNav.hero_1359002,
    [ProtoDef.onHalidomLevelUpReq_1359003]: HeroNav.hero_1359003,
    [ProtoDef.onHalidomGradeUpReq_1359004]: HeroNav.hero_1359004,
    [ProtoDef.onHalidomGradeResetReq_1359005]: HeroNav.hero_1359005,
  } as const;

  private static readonly pages = new Pages(() => HeroData.restartLoad());
  private static readonly skinPages = new Pages(HeroSkinData.clear);

  static register(): void {
    HeroModel.addProto(
      ProtoDef.onUpdateHero,
      ProtoDef.onHeroMapInfoReq_1250001,
      ProtoDef.onHeroMapRewardReq_1250002,
      ProtoDef.onDisscussionLikeHeroReq_263002,
      ProtoDef.onDisscussionAddReq_263004,
      ProtoDef.onDisscussionAccusationReq_263005,
      ProtoDef.onGuiseDataReq_1313001,
      ProtoDef.onGuiseWearReq_1313002,
      ProtoDef.onGuiseTakeOffReq_1313003,
      ProtoDef.onGuiseHideReq_1313004,
      ProtoDef.onGuiseDecomposeReq_1313005,
      ProtoDef.onLookGuiseReq_1313006,
      ProtoDef.onGetGuiseResp_1313050,
      ProtoDef.onUpdateGuiseResp_1313051,
      ProtoDef.onHalidomInfoReq_1359001,
      ProtoDef.onUpdateHalidomCampResp_1359002,
      ProtoDef.onLoadHero,
      ProtoDef.onGetHero,
      ProtoDef.onCostHero,
      ProtoDef.onHeroBagChange,
      ProtoDef.onHeroCompose,
      ProtoDef.onHeroUpgrade,
      ProtoDef.onHeroDecompose,
      ProtoDef.SummonHeroReplaceReq,
      ProtoDef.onAddHeroMapResp_1250003,
      ProtoDef.onDisscussionLikeDisscussionReq_263001,
      ProtoDef.onDisscussionGetListReq_263003,
      ProtoDef.onHeroAutoResolve,
    );
    HeroModel.addRelays();
    HeroModel.addProtoWithoutHandler(
      ProtoDef.HeroToggleLockReq,
      ProtoDef.PackageCapacityBuyReq,
      ProtoDef.onHeroMapAllRewardResp_1250004,
    );
    RedPointData.registerAlso(EFuncType.FZ_HeCheng, HeroData, checkComposeBuildingShowRed);
    ShengWuData.init();
    HeroModel.addGuards();
  }

  // --- Owned heroes ------------------------------------------------------------------------

  static onLoadHero(page: Reply<ProtoDef.onLoadHero>): void {
    HeroModel.pages.turn(page.isEnd);
    HeroData.initHero(page);
    if (page.isEnd) alog('英雄加载完成');
    HeroModel.dropGoneHeroes();
    R.notifyView(HeroNav.onLoadHero);
  }

  static onUpdateHero({ hero }: Reply<ProtoDef.onUpdateHero>): void {
    HeroData.updateHeroList(hero);
  }

  static onGetHero({ hero }: Reply<ProtoDef.onGetHero>): void {
    HeroData.addHero(hero);
    HeroModel.notifyCount(HeroNav.onGetHero);
  }

  static onCostHero({ hero }: Reply<ProtoDef.onCostHero>): void {
    HeroData.removeHeros(hero);
    HeroModel.dropGoneHeroes();
    HeroModel.notifyCount(HeroNav.HeroCostHeroUpdate);
  }

  /** Resolve, swap and rollback are tabs of one window: each may have chosen a hero that another has spent. */
  static dropGoneHeroes(): void {
    for (const choice of [HeroResolveData, HeroChangeData, HeroFallBackData]) choice.dropGoneHeroes();
  }

  private static notifyCount(why: HeroNav): void {
    for (const name of [why, HeroNav.onHeroBagChange, HeroNav.onHeroComposeBuildShowRed]) R.notifyView(name);
  }

  static onHeroBagChange(room: Reply<ProtoDef.onHeroBagChange>): void {
    HeroData.setRoom(room);
    if (HeroRequests.isBuyTips) MsgTips.tipsInfo2Tag(TEXT_MORE_ROOM);
    HeroRequests.isBuyTips = false;
    R.notifyView(HeroNav.onHeroBagChange);
  }

  static onHeroUpgrade({ heroCode, heroLv }: Reply<ProtoDef.onHeroUpgrade>): void {
    const hero = HeroData.getHeroById(heroCode);
    if (!hero || !heroLv) return;
    hero.level = heroLv;
    R.notifyView(HeroNav.onHeroUpgrade, hero.id);
  }

  static onHeroDecompose({ result }: Reply<ProtoDef.onHeroDecompose>): void {
    if (!result) return;
    HeroResolveData.clearSelectList();
    R.notifyView(HeroNav.HeroSelectNumUpdate);
    R.notifyView(HeroNav.onHeroBagChange);
  }

  static onHeroAutoResolve({ auto }: Reply<ProtoDef.onHeroAutoResolve>): void {
    HeroData.autoResolve = auto;
  }

  static onHeroCompose(reply: Reply<ProtoDef.onHeroCompose>): void {
    HeroData.updateHeroList(reply.heroInfo);
    R.notifyView(EEvent.HCSuccessViewSaveData, reply);
    R.notifyView(EEvent.HCSuccessUpdate);
    const [made] = reply.heroInfo;
    if (made) R.notifyView(EEvent.RewCallRareHero, { cardId: made.cardId });
  }

  static SummonHeroReplaceReq({ cardId }: Reply<ProtoDef.SummonHeroReplaceReq>): void {
    HeroChangeData.setChangeData();
    R.notifyView(EEvent.onHeroChangeSucc, { heroId: cardId });
    R.notifyView(HeroNav.onHeroChangeResp);
  }

  // --- Album and comments ------------------------------------------------------------------

  static onHeroMapInfoReq_1250001({ data }: Reply<ProtoDef.onHeroMapInfoReq_1250001>): void {
    initHeroTujianRewardData(data);
  }
  static onHeroMapRewardReq_1250002({ cardId }: Reply<ProtoDef.onHeroMapRewardReq_1250002>): void {
    updateHeroTujianRewardData([{ cardId, reward: true }]);
  }
  static onAddHeroMapResp_1250003({ data }: Reply<ProtoDef.onAddHeroMapResp_1250003>): void {
    updateHeroTujianRewardData(data);
  }

  static onDisscussionLikeDisscussionReq_263001(liked: Reply<ProtoDef.onDisscussionLikeDisscussionReq_263001>): void {
    saveMyLikeCommont(liked.heroId, liked.id, liked.like);
    R.notifyView(HeroNav.hero_263001, { commontId: liked.id });
  }
  static onDisscussionLikeHeroReq_263002({ heroId, like }: Reply<ProtoDef.onDisscussionLikeHeroReq_263002>): void {
    saveMyLikeHero(heroId, like);
  }
  static onDisscussionGetListReq_263003({ info }: Reply<ProtoDef.onDisscussionGetListReq_263003>): void {
    saveDiscussData(info);
    R.notifyView(HeroNav.hero_263003, info.heroId);
  }
  static onDisscussionAddReq_263004({ disscussion }: Reply<ProtoDef.onDisscussionAddReq_263004>): void {
    const { sentComments } = HeroRequests;
    const index = sentComments.findIndex(({ commont }) => commont === disscussion.commont);
    // Those before it were refused or lost. A server may change words: then it is most likely the last one.
    const sent = sentComments.splice(0, index < 0 ? sentComments.length : index + 1).at(-1);
    saveMyCommont(sent?.heroId ?? 0, disscussion);
  }
  static onDisscussionAccusationReq_263005(reply: Reply<ProtoDef.onDisscussionAccusationReq_263005>): void {
    saveMyAccusation(reply.id, reply.heroId, reply.accusation);
  }

  // --- Skins -------------------------------------------------------------------------------

  static onGuiseDataReq_1313001(list: Reply<ProtoDef.onGuiseDataReq_1313001>): void {
    HeroModel.skinPages.turn();
    HeroSkinData.initSkinList(list);
  }
  static onGuiseWearReq_1313002(worn: Reply<ProtoDef.onGuiseWearReq_1313002>): void {
    HeroSkinData.wearSkin(worn);
  }
  static onGuiseTakeOffReq_1313003(off: Reply<ProtoDef.onGuiseTakeOffReq_1313003>): void {
    HeroSkinData.takeOffSkin(off);
  }
  static onGuiseHideReq_1313004({ heroId, state }: Reply<ProtoDef.onGuiseHideReq_1313004>): void {
    const hero = HeroData.getHeroById(heroId);
    if (hero) hero.guiseShow = state;
  }
  static onGuiseDecomposeReq_1313005(gone: Reply<ProtoDef.onGuiseDecomposeReq_1313005>): void {
    HeroSkinData.removeSkin(gone);
  }
  static onLookGuiseReq_1313006(list: Reply<ProtoDef.onLookGuiseReq_1313006>): void {
    HeroSkinData.updateSkinList(list);
  }
  static onGetGuiseResp_1313050(list: Reply<ProtoDef.onGetGuiseResp_1313050>): void {
    HeroSkinData.addSkinList(list);
  }
  static onUpdateGuiseResp_1313051(list: Reply<ProtoDef.onUpdateGuiseResp_1313051>): void {
    HeroSkinData.updateSkinList(list);
  }

  // --- Relics of the camps -----------------------------------------------------------------

  /** Until the relics are known, every hero's power reads too low. */
  static requestRelicsAtEntry(): void {
    if (FuncUtils.FuncBtnShow(EFuncType.ShengWu)) HeroModel.HalidomInfoReq_1359001();
  }

  static onHalidomInfoReq_1359001(relics: Reply<ProtoDef.onHalidomInfoReq_1359001>): void {
    ShengWuData.setData(relics);
  }
  static onUpdateHalidomCampResp_1359002(relic: Reply<ProtoDef.onUpdateHalidomCampResp_1359002>): void {
    ShengWuData.updateData(relic);
  }
}
