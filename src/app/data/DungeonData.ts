import { diamonds } from '#app/data/item/diamonds';
import { C, rowsOf } from '#core/config/C';
import { goodsOfSetting, setting, settingList, settingMap } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { ProtoDef } from '#enums/ProtoDef';
import { CARD_COUNT, EDungeonValue, TempleSetting } from '#enums/temple';
import type { Reply } from '#formats/messages';
import type { RetainHero, TempleBuff, TempleGoods } from '#formats/messages/temple';
import type { Cfg, GItem } from '#formats/records';
import { RedPointData } from './RedPointData';

type TempleRecord = Required<Reply<ProtoDef.DungeonEnterInfoReq>>;

/** The ordinal that `getPokerCost` takes for all cards at once. */
export const ALL_CARDS = -1;

/** The blood temple: the running cycle, the card draw, the shop, and when it is open. */
export class DungeonData {
  /** Whether fights are skipped, on this device. */
  static readonly SkipKey = 'DungeonSkip';
  static readonly shopRedKey = 50_000_001;
  /** The cards of one draw. */
  static readonly IGPokerMaxTimes = CARD_COUNT;

  /** The poison's prop id while its answer or its effect is pending, else 0. */
  static useItemId = 0;
  /** True while a use of merchant tokens waits for its merchant reply. */
  static isITEM_11037 = false;
  /** True when the player wants no question on leaving the card draw. */
  static PokerCloseTips = false;

  private static info: TempleRecord | null = null;
  /** The kind of merchant that waits now, and of the one left over from before the entry; 0 for none. */
  private static IGBusType = 0;
  private static IGLastBusType = 0;
  /** The turned cards, by index; null where the answer with the reward was lost. */
  private static IGDungeonPoker = new Map<number, GItem | null>();
  /** By `goodsCode`. */
  private static IGShop = new Map<number, TempleGoods>();
  /** In server seconds: the end of the open period that runs, and of the closed one. */
  private static IGopenEndTime = 0;
  private static IGcloseEndTime = 0;

  static readonly clear = fresh(DungeonData);

  static init(): void {
    RedPointData.register(DungeonData.shopRedKey, DungeonData, DungeonData.checkShopRedPoint);
  }

  static resetUseItemId(): void {
    DungeonData.useItemId = 0;
  }

  // --- The record --------------------------------------------------------------------------

  static setDungeonInfo(reply: Reply<ProtoDef.DungeonEnterInfoReq>): void {
    DungeonData.info = reply;
    DungeonData.IGLastBusType = reply.merchantType;
  }

  static getInfo(): TempleRecord | null {
    return DungeonData.info;
  }

  static getEndTime(): number {
    return DungeonData.info?.endTime ?? 0;
  }

  /** True while the held cycle runs. The record stays after its end. */
  static getDungeonOpen(): boolean {
    return DungeonData.getEndTime() > TimeUtils.getServerTime();
  }

  static getCurLvCfg(): Cfg<'TempleCfg'> | null {
    return C.TempleCfg[DungeonData.info?.curLevel ?? 0] ?? null;
  }

  static getPassAllLevel(): boolean {
    return DungeonData.info?.curLevel === rowsOf(C.TempleCfg).length && !DungeonData.getOnStageMonsters().length;
  }

  static getOnStageHeros(): RetainHero[] {
    return DungeonData.info?.retainHeros ?? [];
  }

  static getOnStageMonsters(): RetainHero[] {
    return DungeonData.info?.monsterHeros ?? [];
  }

  static getCurHeroPos(): number {
    return DungeonData.info?.useGrid ?? -1;
  }

  static getHeroInfoByPos(pos: number): RetainHero | null {
    return DungeonData.getOnStageHeros().find(({ grid }) => grid === pos) ?? null;
  }

  static getCurHeroInfo(): RetainHero | null {
    return DungeonData.getHeroInfoByPos(DungeonData.getCurHeroPos());
  }

  static checkHeroDie(unit: RetainHero): boolean {
    return unit.curHp <= 0;
  }

  /** Also true for an empty party. */
  static getIsAllDie(): boolean {
    return DungeonData.getOnStageHeros().every(DungeonData.checkHeroDie);
  }

  /** The group's life is the sum of its percentages. Level and energy are those of its leader, the first of the highest level. */
  static getMosterValue(name: EDungeonValue): number {
    const monsters = DungeonData.getOnStageMonsters();
    if (name === EDungeonValue.Hp) return monsters.reduce((sum, { curHp }) => sum + curHp, 0);
    const leader = { level: 0, curEnergy: 0 };
    for (const monster of monsters) {
      if (monster.level <= leader.level) continue;
      leader.level = monster.level;
      if (monster.curHp > 0) leader.curEnergy = monster.curEnergy;
    }
    return leader[name];
  }

  static getBuffs(): TempleBuff[] {
    return DungeonData.info?.templeBuffs ?? [];
  }

  static getBuff(propId: number): TempleBuff | null {
    return DungeonData.getBuffs().find(({ property }) => property === propId) ?? null;
  }

  // --- Replies that change the record ------------------------------------------------------

  private static change(fields: Partial<TempleRecord>): void {
    if (DungeonData.info) Object.assign(DungeonData.info, fields);
  }

  static updateSaveHero({ retainHeros, curLevel, monsterHeros }: Reply<ProtoDef.DungeonSaveSelectHerosReq>): void {
    DungeonData.change({ retainHeros, curLevel, monsterHeros });
  }

  static updateUseGrid(useGrid: number): void {
    DungeonData.change({ useGrid });
  }

  static updateFightInfo(fight: Reply<ProtoDef.DungeonFightReq>): void {
    const { curLevel, monsterHero, handTimes, useGrid, templeBuffs } = fight;
    DungeonData.change({ curLevel, monsterHeros: monsterHero, handTimes, useGrid, templeBuffs });
    DungeonData.updataHero(fight.retainHero);
  }

  static updateHeroInfo(push: Reply<ProtoDef.DungeonUpdateRetainHeroResp>): void {
    const { curLevel, monsterHero, useGrid, templeBuffs } = push;
    if (push.isEnermy) {
      // A supply never takes buffs away. Some servers write an empty list where others leave it out.
      DungeonData.change({ curLevel, monsterHeros: monsterHero, ...(templeBuffs?.length && { templeBuffs }) });
    } else {
      DungeonData.updataHero(push.retainHero);
      DungeonData.change({ useGrid });
    }
  }

  private static updataHero(unit?: RetainHero): void {
    const party = DungeonData.getOnStageHeros();
    const index = party.findIndex(({ grid }) => grid === unit?.grid);
    if (unit && index >= 0) party[index] = unit;
  }

  static updateRewardTimes(times: number): void {
    const claimed = DungeonData.getReceiveList();
    if (!claimed.includes(times)) DungeonData.change({ hasGotTimes: [...claimed, times] });
  }

  // --- Target rewards ----------------------------------------------------------------------

  static getTargets(): { needTimes: number; reward: GItem }[] {
    const rewards = goodsOfSetting(TempleSetting.Targets);
    return settingList(TempleSetting.Targets).flatMap((needTimes, i) =>
      rewards[i] ? { needTimes, reward: rewards[i] } : [],
    );
  }

  static getReceiveList(): number[] {
    return DungeonData.info?.hasGotTimes ?? [];
  }

  static canClaim(needTimes: number): boolean {
    return (DungeonData.info?.handTimes ?? 0) >= needTimes && !DungeonData.getReceiveList().includes(needTimes);
  }

  // --- The card draw -----------------------------------------------------------------------

  static setPokerReward(index: number, reward: GItem | null): void {
    DungeonData.IGDungeonPoker.set(index, reward);
  }

  static isPokerTurned(index: number): boolean {
    return DungeonData.IGDungeonPoker.has(index);
  }

  /** Null while the card is face down. */
  static getPokerReward(index: number): GItem | null {
    return DungeonData.IGDungeonPoker.get(index) ?? null;
  }

  static getPokerList(): (GItem | null)[] {
    return [...DungeonData.IGDungeonPoker.values()];
  }

  static clearPoker(): void {
    DungeonData.IGDungeonPoker.clear();
  }

  static getPokerTimes(): number {
    return Math.min(DungeonData.getPokerList().length, DungeonData.IGPokerMaxTimes);
  }

  /** The price of a flip by its ordinal, from 1; by default that of the next one. */
  static getPokerCost(ordinal = DungeonData.getPokerTimes() + 1): GItem {
    if (ordinal === ALL_CARDS) return diamonds(setting(TempleSetting.TakeAllPrice));
    return diamonds(settingMap(TempleSetting.FlipPrices)[ordinal] ?? 0);
  }

  // --- The shop ----------------------------------------------------------------------------

  static setGoodsDic(goods: readonly TempleGoods[]): void {
    DungeonData.IGShop = new Map(goods.map(one => [one.goodsCode, one]));
  }

  static getGoods(goodsCode: number): TempleGoods | null {
    return DungeonData.IGShop.get(goodsCode) ?? null;
  }

  static getGoodsList(): TempleGoods[] {
    return [...DungeonData.IGShop.values()];
  }

  /** Removes a goods that was bought. */
  static updateGoods(goodsCode: number): void {
    DungeonData.IGShop.delete(goodsCode);
  }

  static checkShopRedPoint(): boolean {
    return DungeonData.IGShop.size > 0;
  }

  // --- Merchants ---------------------------------------------------------------------------

  static setBusType(kind: number): void {
    DungeonData.IGBusType = kind;
  }

  static resetBusType(): void {
    DungeonData.IGBusType = DungeonData.IGLastBusType = 0;
  }

  static get businesActive(): boolean {
    return DungeonData.businesType > 0;
  }

  /** -1 while no merchant waits. */
  static get businesType(): number {
    return DungeonData.IGBusType || DungeonData.IGLastBusType || -1;
  }

  static resetLastBusType(): void {
    DungeonData.change({ merchantType: 0 });
  }

  // --- The open window ---------------------------------------------------------------------

  static setDungeonTimes({ openEndTime = 0, closeEndTime = 0 }: { openEndTime?: number; closeEndTime?: number }): void {
    DungeonData.IGopenEndTime = openEndTime;
    DungeonData.IGcloseEndTime = closeEndTime;
  }

  /** The server has sent when it opens or closes. */
  static get hasTimes(): boolean {
    return DungeonData.IGopenEndTime > 0 || DungeonData.IGcloseEndTime > 0;
  }

  /** Seconds until it closes; -1 while it is closed. */
  static getOpenEndDiffTime(): number {
    return secondsTo(DungeonData.IGopenEndTime);
  }
  /** Seconds until it opens; -1 while it is open. */
  static getCloseEndDiffTime(): number {
    return secondsTo(DungeonData.IGcloseEndTime);
  }
}

function secondsTo(time: number): number {
  const left = time - TimeUtils.getServerTime();
  return left > 0 ? left : -1;
}
