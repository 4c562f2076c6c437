import { FuncUtils } from '#app/utils/FuncUtils';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { FriendSetting, HeartState } from '#enums/friends';
import { DAY, HOUR, MINUTE } from '#enums/time';
import type { MsgFriendInfo, MsgRoleInfo, OuQiData } from '#formats/messages/friends';
import { RedPointData } from './RedPointData';

type Rid = number | string;

const TEXT_MINUTE = 1820051;
const TEXT_MINUTES = 1820052;
const TEXT_HOURS = 1820053;
const TEXT_DAYS = 1820054;
const MAX_DAYS = 30;

const hasId = (rid: Rid) => (role: MsgRoleInfo) => role.rid === Number(rid);
const without = (roles: readonly MsgRoleInfo[], rid: Rid): MsgRoleInfo[] => roles.filter(role => !hasId(rid)(role));

/** The player's friends, applications, black list, recommendations and good news. */
export class FriendData {
  /** Online friends first, then by role id. */
  static arrMsgFriendInfo: MsgFriendInfo[] = [];
  static arrFriendApply: MsgRoleInfo[] = [];
  static arrFriendBlack: MsgRoleInfo[] = [];
  static arrFriendRec: MsgRoleInfo[] = [];
  /** The last search result: no entry, or one. */
  static arrSearch: MsgRoleInfo[] = [];
  /** Hearts that the player may still receive today. */
  static loveNum = 0;
  /** The server time from which the recommendations may be refreshed. */
  static recTime = 0;
  /** The `apply` of each search reply, by role id: false where no application can be sent. */
  static noApplyList: Record<number, boolean> = {};
  /** The chat lines whose good-luck share was claimed. */
  static recOuQi = new Set<number>();
  /** Null until the good news is first fetched. */
  static OuQiData: OuQiData[] | null = null;
  /** While set, the server's red flags count too. */
  static isUsePush = true;

  static readonly clear = fresh(FriendData);

  // --- Queries -----------------------------------------------------------------------------

  static getMyFriendList(): MsgFriendInfo[] {
    return FriendData.arrMsgFriendInfo;
  }

  static getApplyList(): MsgRoleInfo[] {
    return FriendData.arrFriendApply;
  }

  static getBlackList(): MsgRoleInfo[] {
    return FriendData.arrFriendBlack;
  }

  /** The search result, or else the recommendations. */
  static getRecommandList(): MsgRoleInfo[] {
    return FriendData.arrSearch.length ? FriendData.arrSearch : FriendData.arrFriendRec;
  }

  static getLoveNum(): number {
    return FriendData.loveNum;
  }

  static getFriend(rid: Rid): MsgFriendInfo | undefined {
    return FriendData.arrMsgFriendInfo.find(({ msgRoleInfo }) => hasId(rid)(msgRoleInfo));
  }

  static isFriend(rid: Rid): boolean {
    return FriendData.getFriend(rid) !== undefined;
  }

  static checkHaveSameFriend({ msgRoleInfo }: { msgRoleInfo: Pick<MsgRoleInfo, 'rid'> }): boolean {
    return FriendData.isFriend(msgRoleInfo.rid);
  }

  static isBlackList(rid: Rid): boolean {
    return FriendData.arrFriendBlack.some(hasId(rid));
  }

  static get maxFriends(): number {
    return setting(FriendSetting.MaxFriends);
  }

  static get isFullFriend(): boolean {
    return FriendData.arrMsgFriendInfo.length >= FriendData.maxFriends;
  }

  /** How long ago somebody left, in the largest unit that fits. */
  static getOffLineTime(lineTime: number): string {
    const seconds = TimeUtils.getServerTime() - lineTime;
    if (seconds <= MINUTE) return L.getLanFM(TEXT_MINUTE, 1);
    if (seconds <= HOUR) return L.getLanFM(TEXT_MINUTES, Math.trunc(seconds / MINUTE));
    if (seconds <= DAY) return L.getLanFM(TEXT_HOURS, Math.trunc(seconds / HOUR));
    return L.getLanFM(TEXT_DAYS, Math.min(MAX_DAYS, Math.trunc(seconds / DAY)));
  }

  /** Whether a recommended or searched player has this name or id. */
  static checkSamePlayer(text: string): boolean {
    return [...FriendData.arrFriendRec, ...FriendData.arrSearch].some(role => role.name === text || hasId(text)(role));
  }

  // --- Changes -----------------------------------------------------------------------------

  static setFriends(friends: readonly MsgFriendInfo[]): void {
    FriendData.arrMsgFriendInfo = friends.toSorted(
      ({ msgRoleInfo: a }, { msgRoleInfo: b }) => Number(!b.lineTime) - Number(!a.lineTime) || a.rid - b.rid,
    );
  }

  static addFriends(friends: readonly MsgFriendInfo[]): void {
    FriendData.setFriends([...FriendData.arrMsgFriendInfo, ...friends]);
    for (const { msgRoleInfo } of friends) {
      FriendData.removeCandidate(msgRoleInfo.rid);
      FriendData.removeApplication(msgRoleInfo.rid);
    }
  }

  static removeFriend(rid: Rid): void {
    const friend = FriendData.getFriend(rid);
    FriendData.arrMsgFriendInfo = FriendData.arrMsgFriendInfo.filter(each => each !== friend);
  }

  static updateFriendRole({ rid, lineTime, head, name, level }: MsgRoleInfo): void {
    const friend = FriendData.getFriend(rid);
    if (!friend) return;
    Object.assign(friend.msgRoleInfo, { lineTime, head, name, level });
    FriendData.setFriends(FriendData.arrMsgFriendInfo);
  }

  static copyHeartState({ msgRoleInfo, give, receive }: MsgFriendInfo): void {
    const friend = FriendData.getFriend(msgRoleInfo.rid);
    if (friend) Object.assign(friend, { give, receive });
  }

  /** Takes a player from the recommendations or, when not there, from the search result. */
  static removeCandidate(rid: Rid): void {
    if (FriendData.arrFriendRec.some(hasId(rid))) FriendData.arrFriendRec = without(FriendData.arrFriendRec, rid);
    else FriendData.arrSearch = without(FriendData.arrSearch, rid);
  }

  static removeApplication(rid: Rid): void {
    FriendData.arrFriendApply = without(FriendData.arrFriendApply, rid);
  }

  static removeFromBlackList(rid: Rid): void {
    FriendData.arrFriendBlack = without(FriendData.arrFriendBlack, rid);
  }

  // --- Red points --------------------------------------------------------------------------

  static init(): void {
    const checkers = [
      [EFuncType.Friend, hasHeartToHandle],
      [EFuncType.Friend_add, () => FriendData.arrFriendApply.length > 0],
      [EFuncType.Friend_search, () => false],
      [EFuncType.OuQi, hasShareToClaim],
    ] as const;
    for (const [key, isRed] of checkers) RedPointData.register(key, FriendData, isRed);
    RedPointData.register(EFuncType.Friend_Parent, FriendData, () => checkers.some(([key]) => RedPointData.check(key)));
  }
}

const hasHeartToHandle = (): boolean =>
  FriendData.arrMsgFriendInfo.some(
    ({ give, receive }) => give || (receive === HeartState.Waiting && FriendData.loveNum > 0),
  );

function hasShareToClaim(): boolean {
  if (!FuncUtils.FuncOpen(EFuncType.OuQi)) return false;
  const now = TimeUtils.getServerTime();
  const isClaimable = ({ state, endTime }: OuQiData) => !state && endTime > now;
  return FriendData.OuQiData?.some(isClaimable) ?? RedPointData.getLoginRedDot(EFuncType.OuQi);
}
