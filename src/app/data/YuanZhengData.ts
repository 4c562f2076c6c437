import { MsgTips } from '#app/components/pop/MsgTips';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { FORMATION_SIZE } from '#enums/formation';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { HeroEntityInfo } from '#formats/messages/expedition';
import type { GItem } from '#formats/records';
import { HeroData } from './HeroData';
import { RedPointData } from './RedPointData';

type RunReply = Reply<ProtoDef.onExploreGetInfoReq>;
type RunState = Required<Omit<RunReply, 'roleInfo'>> & Pick<RunReply, 'roleInfo'>;
type AssistOffers = Required<Reply<ProtoDef.onExploreHelpAllReq_260009>>;

const TEXT_CLOSED = 1190001;

function addOnce(ids: number[] | undefined, id: number): void {
  if (!ids?.includes(id)) ids?.push(id);
}

/** State of the void expedition: its window, the player's run, and the heroes that others offer. */
export class YuanZhengData {
  static data: RunState | null = null;
  static IData_260009: AssistOffers | null = null;
  /** The window in server seconds; 0 until the server has sent it. */
  static beginTime = 0;
  static endTime = 0;
  /** Set by `RedPointData`: a pushed flag counts until the next run state. */
  static isUsePush = false;

  static Init(): void {
    RedPointData.register(EFuncType.YuanZheng, YuanZhengData, YuanZhengData.checkShowRed);
  }

  /** The window stays. */
  static clear(): void {
    YuanZhengData.data = YuanZhengData.IData_260009 = null;
    YuanZhengData.isUsePush = false;
  }

  static checkOpen(showTip = true): boolean {
    if (!FuncUtils.FuncOpen(EFuncType.YuanZheng, true)) return false;
    const now = TimeUtils.getServerTime();
    const isOpen = YuanZhengData.beginTime <= now && now < YuanZhengData.endTime;
    if (!isOpen && showTip) MsgTips.tipsError2Tag(TEXT_CLOSED);
    return isOpen;
  }

  static checkShowRed(): boolean {
    return !YuanZhengData.data?.degree && RedPointData.getLoginRedDot(EFuncType.YuanZheng);
  }

  // --- The run -----------------------------------------------------------------------------

  static setData(reply: RunReply): void {
    YuanZhengData.isUsePush = false;
    YuanZhengData.data = {
      ...reply,
      formation: Array.from({ length: FORMATION_SIZE }, (_, slot) => reply.formation[slot] ?? 0),
    };
  }

  private static update(fields: Partial<RunState>): void {
    if (YuanZhengData.data) Object.assign(YuanZhengData.data, fields);
  }

  static updateFormation(formation: number[]): void {
    YuanZhengData.update({ formation });
  }
  static updateTotemId(totemId: number): void {
    YuanZhengData.update({ totemId });
  }
  static updateDegree(degree: number): void {
    YuanZhengData.update({ degree });
  }
  static updateBox({ rewardsFloor }: Reply<ProtoDef.onExploreGetBoxRewardReq>): void {
    YuanZhengData.update({ rewardsFloor });
  }
  static updateRebirth({ heroEntities, rebirthCount }: Reply<ProtoDef.onExploreRebirthReq_260012>): void {
    YuanZhengData.update({ heroEntities, rebirthCount });
  }

  static onUseItem({ heroEntities }: Reply<ProtoDef.onExploreUseItemReq>): void {
    for (const { heroId, hp, energy } of heroEntities)
      Object.assign(YuanZhengData.getHpEnergy(heroId) ?? {}, { hp, energy });
  }

  /** The goods of a floor's victory or chest. */
  static getDrop(degree: number, floor: number, column: 'passDropId' | 'boxId'): GItem[] {
    const dropId = ConfigUtils.getExploreByDegreeFloor(degree, floor)?.[column] ?? 0;
    return (C.DropCfg[dropId]?.dropItems ?? []).map(({ attr, id, num }) => ({ attr, id, num }));
  }

  // --- Heroes ------------------------------------------------------------------------------

  /** Without those whom the player has given away since the run's state came. */
  static getMyHero(): HeroEntityInfo[] {
    return YuanZhengData.data?.heroEntities.filter(({ heroId }) => HeroData.getHeroExist(heroId)) ?? [];
  }

  static getFallenHeroes(): HeroEntityInfo[] {
    return YuanZhengData.getMyHero().filter(({ hp }) => hp <= 0);
  }

  /** Nothing for an own hero that has no record in the run. */
  static getHpEnergy(heroId: number): Pick<HeroEntityInfo, 'hp' | 'energy'> | undefined {
    return YuanZhengData.getMyHero().find(hero => hero.heroId === heroId);
  }

  static getHelpHero(heroId: number): HeroEntityInfo | undefined {
    return YuanZhengData.data?.helpHeroEntities.find(hero => hero.heroId === heroId);
  }

  static checkHeroDead(heroId: number): boolean {
    const hero = YuanZhengData.getHpEnergy(heroId) ?? YuanZhengData.getHelpHero(heroId);
    return hero !== undefined && hero.hp <= 0;
  }

  static getHelpPower(heroId: number): number {
    return YuanZhengData.IData_260009?.all.find(hero => hero.heroId === heroId)?.power ?? 0;
  }

  static setOffers({ all, seleteHeroIds }: Reply<ProtoDef.onExploreHelpAllReq_260009>): void {
    YuanZhengData.IData_260009 = { all, seleteHeroIds };
  }

  static addHelpHero({ heroId, helpHeroEntities }: Reply<ProtoDef.onExploreSeleteHelpHeroReq_260010>): void {
    addOnce(YuanZhengData.IData_260009?.seleteHeroIds, heroId);
    YuanZhengData.update({ helpHeroEntities });
  }

  /** Without those whom the player has given away since. */
  static getLentIds(): number[] {
    return YuanZhengData.data?.myHelpHeroId.filter(HeroData.getHeroExist) ?? [];
  }

  static addLentHero(heroId: number): void {
    addOnce(YuanZhengData.data?.myHelpHeroId, heroId);
  }
}
