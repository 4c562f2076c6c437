import { TabInfo } from '#app/components/base/TabInfo';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { setting, settingList } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { SkinEnum } from '#enums/SkinEnum';
import { Setting } from '#enums/settings';
import { DarkWalkMission } from '#enums/tasks';
import { HOUR } from '#enums/time';
import { AdaptEnum, PanelType } from '#enums/view';
import { CLIMBS } from '#formats/chapter';
import type { ThresholdFriend, ThresholdRankItem } from '#formats/messages/campaign';
import type { Cfg, GItem } from '#formats/records';
import { chapterOf, FIRST_STAGE, LEVELS, levelOf, stageBefore } from '#formats/stage';
import { type CampaignInfo, PassState, type StageEntry, type ThresholdRewState } from './campaignRecords';
import { MsgPushData } from './MsgPushData';
import { RoleData } from './RoleData';

export * from './campaignRecords';

type Stage = Cfg<'MainLineCfg'>;

/** How far the player has come in the campaign, and what the heroes earn there meanwhile. */
export class HangUpData {
  // As the server last sent it; 0 until then.
  /** The stage on which the heroes are idle. */
  static curId = 0;
  /** The frontier. */
  static maxId = 0;
  /** The highest stage on which they ever were idle. */
  static maxHId = 0;
  /** The very last stage is won. */
  static isPass = false;
  /** When the store was settled, in milliseconds, and the seconds that it held then. */
  static lastTime = 0;
  static totalTime = 0;
  static passRewards: ThresholdRewState[] = [];

  /** The stage whose idle rates are compared with the frontier's. */
  static lastIdx = 0;
  /** The stage that is looked at. */
  static selectId = 0;
  /** The automatic move that was requested last: its stage, and the login or reconnect before it. */
  static asked = { stage: 0, entry: 0 };
  /** The most idle time that is stored, in seconds. */
  static maxHangUpTime = 1e9;

  static friendsData: Record<number, ThresholdFriend[]> = {};
  static rankData: ThresholdRankItem[] = [];

  /** The full-store pop-up shows once: whether it is queued, and whether it has shown. */
  static isPopHangUp = false;
  static isAllReadyPop = false;
  /** The first-charge offer has priority over that pop-up. */
  static isLimitByFirstCharge = true;
  /** The seconds that were paid out last. */
  static dropHangUpTime = 0;
  /** The first stage to be marked does not wait. */
  static isFirstAnim = true;

  static readonly clear = fresh(HangUpData);

  /** The corners of a chapter's stages, by its place on the map. */
  static readonly HangUpPos = CLIMBS;

  // --- Server messages ---------------------------------------------------------------------

  static init(info: CampaignInfo): void {
    const { mainLineId, hangUpId, maxHangId, accumulateSeconds } = info;
    HangUpData.lastIdx = comparedStage(info);
    if (hangUpId !== HangUpData.curId || mainLineId !== HangUpData.maxId) HangUpData.asked.stage = 0;
    HangUpData.curId = HangUpData.selectId = hangUpId;
    HangUpData.maxId = mainLineId;
    HangUpData.maxHId = maxHangId;
    HangUpData.lastTime = info.rewardExpTime;
    HangUpData.totalTime = accumulateSeconds;
    HangUpData.isPass = info.isPass;
    HangUpData.passRewards = info.thresholdRewState;
    HangUpData.maxHangUpTime = HOUR * setting(Setting.IdleHours);
    if (!accumulateSeconds) HangUpData.isAllReadyPop = false;
    MsgPushData.checkHangUpReward();
  }

  static setPassData({ thresholdRewState }: { thresholdRewState: ThresholdRewState }): void {
    const { id, state } = thresholdRewState;
    const known = HangUpData.getPassData(id);
    if (known) known.state = state;
    else HangUpData.passRewards.push(thresholdRewState);
    if (id === DarkWalkMission.stage && state === PassState.Claimed) LocalSaveData.setItem('DarkWalk-0', true);
  }

  static setRankData({ items = [] }: { items?: ThresholdRankItem[] }): void {
    HangUpData.rankData = items;
  }

  // --- Stages ------------------------------------------------------------------------------

  static getMainLine(id = 0): Stage | undefined {
    return C.MainLineCfg[id || FIRST_STAGE];
  }
  static get curMainLine(): Stage {
    return known(HangUpData.curId);
  }
  static get lastMainLine(): Stage {
    return known(HangUpData.lastIdx);
  }
  static get selMainLine(): Stage {
    return known(HangUpData.selectId);
  }
  static get maxMainLine(): Stage {
    return known(HangUpData.maxId);
  }

  /** The stages of the chapter that is looked at. */
  static getPassList(): StageEntry[] {
    const ids = ConfigUtils.getPkeyList('MainLineCfg', HangUpData.selMainLine.chap).map(Number);
    return ids.map(id => ({ id, isLock: id > HangUpData.maxId, isSel: id === HangUpData.selectId }));
  }

  /** The maps that the player has reached, as tabs of one window. */
  static getTabList(): TabInfo[] {
    const maps = Object.keys(ConfigUtils.mainLine).map(Number);
    return maps
      .filter(map => map <= HangUpData.maxMainLine.map)
      .map(level => {
        const { res = '', name } = C.MainLineDifCfg[level] ?? {};
        const tab = new TabInfo(SkinEnum.HangUpMap, res);
        return Object.assign(tab, { level, myName: name, adaptType: AdaptEnum.NoScale });
      });
  }

  /** Chapter and level behind a stage: of a frontier, the last that was passed. */
  static getPassString(id: number): [chapter: number, level: number] {
    const { chap, level } = HangUpData.getMainLine(id) ?? known(FIRST_STAGE);
    if (level > 1) return [chap, level - 1];
    return chap > 1 ? [chap - 1, LEVELS] : [1, 1];
  }

  /** "3-10" */
  static getString(id: number): string {
    return `${chapterOf(id)}-${levelOf(id)}`;
  }

  /** A stage's place in the whole campaign, from 1. */
  static getMission(id: number): number {
    return levelOf(id) + LEVELS * (chapterOf(id) - 1);
  }

  /** The best item of a stage's first-clear reward. */
  static getBigLine(id: number): GItem | null {
    return HangUpData.getMainLine(id)?.reward.at(-1) ?? null;
  }

  static getPassData(id: number): ThresholdRewState | undefined {
    return HangUpData.passRewards.find(reward => reward.id === id);
  }

  // --- Idle earnings -----------------------------------------------------------------------

  /** Unclaimed idle seconds, not capped. */
  static get hangupTime(): number {
    return HangUpData.totalTime + Math.floor((TimeUtils.getServerTimeMill() - HangUpData.lastTime) / 1000);
  }

  /** What they earn in each unit of time. */
  static getRewardRate(): GItem[] {
    const percent = 100 + (C.VIPCfg[RoleData.vipLv]?.dropExp ?? 0);
    return HangUpData.curMainLine.dropExp.map(({ attr, id, num }) => ({ attr, id, num: (num * percent) / 100 }));
  }

  /** Queues the full-store pop-up. */
  static goHangUpPop(): void {
    if (FuncUtils.FuncOpen(EFuncType.HangUpMax)) PopUpMgr.addPopPanel(PanelType.HangUpPop);
  }

  // --- Others on the way -------------------------------------------------------------------

  /** The other players on a stage, the strongest first. */
  static getFriendsByIdx(id: number): ThresholdFriend[] {
    const all = HangUpData.friendsData[chapterOf(id)] ?? [];
    const others = all.filter(({ value, rid }) => value === id && !RoleData.checkIsMy(rid));
    return others.sort((a, b) => b.level - a.level || a.rid - b.rid);
  }
  static getOneFriendByIdx(id: number): ThresholdFriend | undefined {
    return HangUpData.getFriendsByIdx(id)[0];
  }

  // --- Battles that can be skipped ---------------------------------------------------------

  static isOpenSkip(): boolean {
    return HangUpData.curMainLine.id >= setting(Setting.FirstSkippableStage);
  }
  static isShowSkip(): boolean {
    return !settingList(Setting.WatchedLevels).includes(HangUpData.curMainLine.level);
  }
}

/** An unknown stage falls back to the first one. */
const known = (id: number): Stage => HangUpData.getMainLine(id) ?? C.MainLineCfg[FIRST_STAGE]!;

/** Behind a won battle that is the stage where it was fought. */
function comparedStage({ mainLineId, hangUpId, maxHangId }: CampaignInfo): number {
  const { maxHId } = HangUpData;
  if (!maxHId) return hangUpId;
  return maxHangId === mainLineId ? stageBefore(maxHId) : maxHId;
}
