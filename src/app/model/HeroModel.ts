import { L } from '#app/config/L';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { HeroSkinData, type SkinList, type SkinOff, type SkinWorn } from '#app/data/HeroSkinData';
import type { AlbumCard } from '#app/data/hero/album';
import type { DisscussionInfo, DisscussionListInfo } from '#app/data/hero/comments';
import type { HeroPage, HeroRoom } from '#app/data/hero/HeroStore';
import { alog } from '#core/common/log';
import { askFeature } from '#core/features';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import { HeroRequests } from './HeroRequests';

interface Heroes {
  hero?: HeroInfo[];
}

/** Messages after whose handling the screens are told, with the message. Many have nothing else to be done. */
const TOLD: Partial<Record<ProtoDef, HeroNav>> = {
  [ProtoDef.onUpdateHero]: HeroNav.onUpdateHero1,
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
};

/** Messages that are told otherwise, or only to who asked. */
const OTHERS = [
  ProtoDef.onLoadHero,
  ProtoDef.onGetHero,
  ProtoDef.onCostHero,
  ProtoDef.onHeroBagChange,
  ProtoDef.onHeroCompose,
  ProtoDef.onHeroUpgrade,
  ProtoDef.onHeroDecompose,
  ProtoDef.HeroToggleLockReq,
  ProtoDef.PackageCapacityBuyReq,
  ProtoDef.SummonHeroReplaceReq,
  ProtoDef.onAddHeroMapResp_1250003,
  ProtoDef.onHeroMapAllRewardResp_1250004,
  ProtoDef.onDisscussionLikeDisscussionReq_263001,
  ProtoDef.onDisscussionGetListReq_263003,
  ProtoDef.onHeroAutoResolve,
];

const MORE_ROOM = 4000106;

/** Keeps heroes, their skins and their album as the server tells of them. */
export class HeroModel extends HeroRequests {
  static register(): void {
    for (const id of [...OTHERS, ...Object.keys(TOLD).map(Number)]) HeroModel.addProto(id);
    HeroData.init();
    HeroModel.addGuards();
  }

  protected static override onHandled(id: ProtoDef, body: unknown): void {
    const name = TOLD[id];
    if (name) R.notifyView(name, body);
  }

  // --- Owned heroes ------------------------------------------------------------------------

  static onLoadHero(page: HeroPage): void {
    HeroData.initHero(page);
    if (page.isEnd) alog('英雄加载完成');
    R.notifyView(HeroNav.onLoadHero);
  }

  static onUpdateHero({ hero }: Heroes): void {
    HeroData.updateHeroList(hero);
  }

  static onGetHero({ hero }: Heroes): void {
    HeroData.addHero(hero);
    HeroModel.notifyCount(HeroNav.onGetHero);
  }

  static onCostHero({ hero }: Heroes): void {
    HeroData.removeHeros(hero);
    HeroModel.notifyCount(HeroNav.HeroCostHeroUpdate);
  }

  private static notifyCount(why: HeroNav): void {
    for (const name of [why, HeroNav.onHeroBagChange, HeroNav.onHeroComposeBuildShowRed]) R.notifyView(name);
  }

  static onHeroBagChange(room: HeroRoom): void {
    HeroData.setRoom(room);
    if (HeroRequests.isBuyTips) ports.toasts.tipsInfo(L.getLan(MORE_ROOM));
    HeroRequests.isBuyTips = false;
    R.notifyView(HeroNav.onHeroBagChange);
  }

  static onHeroUpgrade({ heroCode, heroLv }: { heroCode: number; heroLv: number }): void {
    const hero = HeroData.getHeroById(heroCode);
    if (!hero || !heroLv) return;
    hero.level = heroLv;
    R.notifyView(HeroNav.onHeroUpgrade, hero.id);
  }

  static onHeroDecompose({ result }: { result: boolean }): void {
    if (!result) return;
    R.notifyView(HeroNav.HeroSelectNumUpdate);
    R.notifyView(HeroNav.onHeroBagChange);
  }

  static onHeroAutoResolve({ auto }: { auto: number }): void {
    HeroData.autoResolve = auto;
  }

  static onHeroCompose(reply: { heroInfo?: HeroInfo[]; costBack?: unknown[] }): void {
    reply.costBack ??= [];
    HeroData.updateHeroList(reply.heroInfo);
    R.notifyView(EEvent.HCSuccessViewSaveData, reply);
    R.notifyView(EEvent.HCSuccessUpdate);
    const [made] = reply.heroInfo ?? [];
    if (made) R.notifyView(EEvent.RewCallRareHero, { cardId: made.cardId });
  }

  static SummonHeroReplaceReq({ cardId }: { cardId: number }): void {
    R.notifyView(EEvent.onHeroChangeSucc, { heroId: cardId });
    R.notifyView(HeroNav.onHeroChangeResp);
  }

  // --- Album and comments ------------------------------------------------------------------

  static onHeroMapInfoReq_1250001({ data }: { data?: AlbumCard[] }): void {
    HeroData.initHeroTujianRewardData(data);
  }
  static onHeroMapRewardReq_1250002({ cardId }: { cardId: number }): void {
    HeroData.updateHeroTujianRewardData([{ cardId, reward: true }]);
  }
  static onAddHeroMapResp_1250003({ data }: { data?: AlbumCard[] }): void {
    HeroData.updateHeroTujianRewardData(data);
  }

  static onDisscussionLikeDisscussionReq_263001(liked: { heroId: number; id: number; like: number }): void {
    HeroData.saveMyLikeCommont(liked.heroId, liked.id, liked.like);
    R.notifyView(HeroNav.hero_263001, { commontId: Number(liked.id) });
  }
  static onDisscussionLikeHeroReq_263002({ heroId, like }: { heroId: number; like: number }): void {
    HeroData.saveMyLikeHero(heroId, like);
  }
  static onDisscussionGetListReq_263003({ info }: { info: DisscussionListInfo }): void {
    HeroData.saveDiscussData(info);
    R.notifyView(HeroNav.hero_263003, info.heroId);
  }
  static onDisscussionAddReq_263004({ disscussion }: { disscussion: DisscussionInfo }): void {
    HeroData.saveMyCommont(HeroRequests.discussHeroId, disscussion);
  }
  static onDisscussionAccusationReq_263005(told: { id: number; heroId: number; accusation: boolean }): void {
    HeroData.saveMyAccusation(told.id, told.heroId, told.accusation);
  }

  // --- Skins -------------------------------------------------------------------------------

  static onGuiseDataReq_1313001(list: SkinList): void {
    HeroSkinData.initSkinList(list);
  }
  static onGuiseWearReq_1313002(worn: SkinWorn): void {
    HeroSkinData.wearSkin(worn);
  }
  static onGuiseTakeOffReq_1313003(off: SkinOff): void {
    HeroSkinData.takeOffSkin(off);
  }
  static onGuiseHideReq_1313004({ heroId, state }: { heroId: number; state: boolean }): void {
    const hero = HeroData.getHeroById(heroId);
    if (hero) hero.guiseShow = state;
  }
  static onGuiseDecomposeReq_1313005(gone: { id: number; heroId: number }): void {
    HeroSkinData.removeSkin(gone);
  }
  static onLookGuiseReq_1313006(list: SkinList): void {
    HeroSkinData.updateSkinList(list);
  }
  static onGetGuiseResp_1313050(list: SkinList): void {
    HeroSkinData.addSkinList(list);
  }
  static onUpdateGuiseResp_1313051(list: SkinList): void {
    HeroSkinData.updateSkinList(list);
  }

  // --- Relics of the camps -----------------------------------------------------------------

  static onHalidomInfoReq_1359001(relics: object): void {
    askFeature('ShengWuData.setData', relics);
  }
  static onUpdateHalidomCampResp_1359002(relic: object): void {
    askFeature('ShengWuData.updateData', relic);
  }
}
