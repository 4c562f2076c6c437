import { HeroData } from '#app/data/HeroData';
import { AModel } from '#core/base/Model';
import { ProtoDef } from '#enums/ProtoDef';
import type { RoleAttrEnum } from '#enums/RoleAttrEnum';

/** The id that asks the server to equip, or unequip, every slot. */
const EVERYTHING = -1;

const PAYING = [
  ProtoDef.PackageCapacityBuyReq,
  ProtoDef.onHeroCompose,
  ProtoDef.onHeroStarUpReq,
  ProtoDef.onHeroDecompose,
  ProtoDef.onGuiseDecomposeReq_1313005,
  ProtoDef.SummonHeroReplaceReq,
  ProtoDef.HeroBackReq,
  ProtoDef.onHalidomLevelUpReq_1359003,
  ProtoDef.onHalidomGradeUpReq_1359004,
  ProtoDef.onHalidomGradeResetReq_1359005,
];

/** The server would refuse a second tap on these, or act on it twice. */
const ONCE_ONLY = [ProtoDef.HeroPutSkillReq, ProtoDef.onHeroMapAllRewardResp_1250004, ProtoDef.onHeroShareReq_1241027];
const SKINS = [
  ProtoDef.onGuiseWearReq_1313002,
  ProtoDef.onGuiseTakeOffReq_1313003,
  ProtoDef.onGuiseHideReq_1313004,
] as const;

/** Hero requests. The results arrive as separate messages. */
export class HeroRequests extends AModel {
  /** Slots were bought: the next capacity push shows a toast. */
  protected static isBuyTips = false;
  /** Comments without a reply yet, oldest first. The reply repeats the text, but does not name the hero. */
  protected static sentComments: { heroId: number; commont: string }[] = [];

  protected static addGuards(): void {
    for (const id of PAYING) HeroRequests.addGuard(id);
    // A second tap for the same hero would be refused, or swap the piece once more.
    HeroRequests.addGuard(ProtoDef.onHeroWear, { about: 'heroid' });
    HeroRequests.addGuard(ProtoDef.onHeroTakeOff, { about: 'heroid' });
    for (const id of ONCE_ONLY) HeroRequests.addGuard(id);
    for (const id of SKINS) HeroRequests.addGuard(id, { about: 'heroId' });
    HeroRequests.addGuard(ProtoDef.onHeroMapRewardReq_1250002, { about: 'cardId' });
    HeroRequests.addGuard(ProtoDef.onDisscussionLikeDisscussionReq_263001, { about: 'id' });
    HeroRequests.addGuard(ProtoDef.onDisscussionLikeHeroReq_263002, { about: 'heroId' });
    // A second tap before the answer would unlock the hero again.
    HeroRequests.addGuard(ProtoDef.HeroToggleLockReq, { about: 'heroId' });
    for (const id of [ProtoDef.onHeroUpgrade, ProtoDef.onHeroAutoResolve, ProtoDef.onTakeOffAllReq_1241030])
      HeroRequests.addGuard(id, { repeats: true });
  }

  static clear(): void {
    HeroRequests.isBuyTips = false;
    HeroRequests.sentComments = [];
    // A logout closes the views after it has cleared the store.
    HeroData.isAlbumPageClosed = false;
  }

  static onPackageCapacityBuyReq(count: number): void {
    HeroRequests.isBuyTips = true;
    HeroRequests.sendMsg(ProtoDef.PackageCapacityBuyReq, { count });
  }

  // --- Growth ------------------------------------------------------------------------------

  static HeroUpgradeReq(heroCode: number): void {
    HeroRequests.sendMsg(ProtoDef.onHeroUpgrade, { heroCode });
  }
  static HeroUpgradeReq1(heroCode: number): void {
    HeroRequests.HeroUpgradeReq(heroCode);
  }
  static heroCompose(mainHeroId: number, cardId: number, heroIds: readonly number[]): void {
    HeroRequests.sendMsg(ProtoDef.onHeroCompose, { mainHeroId: Number(mainHeroId), cardId, heroIds });
  }
  static readonly heroCompose1 = HeroRequests.heroCompose;
  static HeroStarUpReq(heroId: number, costHeroIds: readonly number[]): void {
    HeroRequests.sendMsg(ProtoDef.onHeroStarUpReq, { heroId, costHeroIds });
  }
  static HeroPutSkillReq(heroId: number, index: number, skillId: number): void {
    HeroRequests.sendMsg(ProtoDef.HeroPutSkillReq, { heroId, index, skillId });
  }

  // --- What heroes wear --------------------------------------------------------------------

  static HeroWear(heroid: number, attr: RoleAttrEnum | typeof EVERYTHING, id: number): void {
    HeroRequests.sendMsg(ProtoDef.onHeroWear, { heroid, attr, id });
  }
  static HeroTakeOff(heroid: number, attr: RoleAttrEnum | typeof EVERYTHING, id: number): void {
    HeroRequests.sendMsg(ProtoDef.onHeroTakeOff, { heroid, attr, id });
  }
  static TakeOffAllReq_1241030(heroid: readonly number[], attr: RoleAttrEnum | typeof EVERYTHING = EVERYTHING): void {
    HeroRequests.sendMsg(ProtoDef.onTakeOffAllReq_1241030, { heroid, attr });
  }

  static GuiseWearReq_1313002(id: number, heroId: number): void {
    HeroRequests.sendMsg(ProtoDef.onGuiseWearReq_1313002, { id, heroId });
  }
  static GuiseTakeOffReq_1313003(id: number, heroId: number): void {
    HeroRequests.sendMsg(ProtoDef.onGuiseTakeOffReq_1313003, { id, heroId });
  }
  /** Whether the worn skin is shown. */
  static GuiseHideReq_1313004(heroId: number, state: boolean): void {
    HeroRequests.sendMsg(ProtoDef.onGuiseHideReq_1313004, { heroId, state });
  }
  static GuiseDecomposeReq_1313005(id: number): void {
    HeroRequests.sendMsg(ProtoDef.onGuiseDecomposeReq_1313005, { id });
  }
  /** The player has seen new skins. */
  static LookGuiseReq_1313006(id: readonly number[]): void {
    HeroRequests.sendMsg(ProtoDef.onLookGuiseReq_1313006, { id });
  }

  // --- Giving heroes away ------------------------------------------------------------------

  static RequestHeroToggleLockReq(heroId: number): void {
    HeroRequests.sendMsg(ProtoDef.HeroToggleLockReq, { heroId });
  }
  static RequestHeroDecompose(heroIds: readonly number[]): void {
    HeroRequests.sendMsg(ProtoDef.onHeroDecompose, { heroIds });
  }
  static setHeroAutoResolve(auto: number): void {
    HeroRequests.sendMsg(ProtoDef.onHeroAutoResolve, { auto });
  }
  static changeHeroReq(cardId: number, oldHeroId: number, heroIds: readonly number[]): void {
    HeroRequests.sendMsg(ProtoDef.SummonHeroReplaceReq, { cardId, oldHeroId, heroIds });
  }
  static changeHeroSaveReq(): void {
    HeroRequests.sendMsg(ProtoDef.SummonHeroSaveReq);
  }
  static backHeroReq(heroId: number): void {
    HeroRequests.sendMsg(ProtoDef.HeroBackReq, { heroId });
  }

  // --- Album and comments ------------------------------------------------------------------

  static HeroMapInfoReq_1250001(): void {
    HeroRequests.sendMsg(ProtoDef.onHeroMapInfoReq_1250001);
  }
  static HeroMapRewardReq_1250002(cardId: number): void {
    HeroRequests.sendMsg(ProtoDef.onHeroMapRewardReq_1250002, { cardId });
  }
  static HeroMapAllRewardResp_1250004(): void {
    HeroRequests.sendMsg(ProtoDef.onHeroMapAllRewardResp_1250004);
  }

  static DisscussionLikeDisscussionReq_263001(heroId: number, id: number): void {
    HeroRequests.sendMsg(ProtoDef.onDisscussionLikeDisscussionReq_263001, { heroId, id });
  }
  static DisscussionLikeHeroReq_263002(heroId: number): void {
    HeroRequests.sendMsg(ProtoDef.onDisscussionLikeHeroReq_263002, { heroId });
  }
  static DisscussionGetListReq_263003(heroId: number): void {
    HeroRequests.sendMsg(ProtoDef.onDisscussionGetListReq_263003, { heroId });
  }
  static DisscussionAddReq_263004(heroId: number, commont: string): void {
    HeroRequests.sentComments.push({ heroId, commont });
    HeroRequests.sendMsg(ProtoDef.onDisscussionAddReq_263004, { heroId, commont });
  }
  static DisscussionAccusationReq_263005(id: number, heroId: number, commont: string, desc: string): void {
    HeroRequests.sendMsg(ProtoDef.onDisscussionAccusationReq_263005, { id, heroId, commont, desc });
  }

  static HeroShareReq_1241027(heroId: number, type: number): void {
    HeroRequests.sendMsg(ProtoDef.onHeroShareReq_1241027, { heroId, type });
  }
  static SeeHeroReq_1241028(serverId: number, rid: number, heroId: number): void {
    HeroRequests.sendMsg(ProtoDef.onSeeHeroReq_1241028, { serverId, rid, heroId });
  }

  // --- Relics of the camps -----------------------------------------------------------------

  static HalidomInfoReq_1359001(): void {
    HeroRequests.sendMsg(ProtoDef.onHalidomInfoReq_1359001);
  }
  static HalidomLevelUpReq_1359003(camp: number): void {
    HeroRequests.sendMsg(ProtoDef.onHalidomLevelUpReq_1359003, { camp });
  }
  static HalidomGradeUpReq_1359004(camp: number): void {
    HeroRequests.sendMsg(ProtoDef.onHalidomGradeUpReq_1359004, { camp });
  }
  static HalidomGradeResetReq_1359005(camp: number): void {
    HeroRequests.sendMsg(ProtoDef.onHalidomGradeResetReq_1359005, { camp });
  }
}
