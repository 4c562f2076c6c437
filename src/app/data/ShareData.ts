import { MsgTips } from '#app/components/pop/MsgTips';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { ClientEnum, GameConst } from '#client/GameConst';
import { hideCopyButton, showCopyButton } from '#client/native/copyButton';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { stage } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import { EShareRewradType, EShareState, ShareSetting } from '#enums/ShareEnums';
import type { Reply } from '#formats/messages';
import type { MsgAchData, MsgInviteRoleData } from '#formats/messages/share';
import type { Cfg } from '#formats/records';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';

const TEXT_COPIED = 1210053;

/** The player's invitation code, inviter, guests and their rewards. It is loaded when the window opens. */
export class ShareData {
  private static IGShareData: Reply<ProtoDef.ShareDataReq> | null = null;
  /** When the share button was last pressed, in milliseconds of server time. */
  static shareTime = 0;
  /** A claimable achievement that was pushed before the record arrived. */
  static newPushAchData: MsgAchData | null = null;
  /** Set by `RedPointData`: the server's own flag counts too. */
  static isUsePush = false;

  static readonly clear = fresh(ShareData);

  static init(): void {
    RedPointData.register(EFuncType.InvateShare, ShareData, ShareData.checkShareRed);
    RedPointData.register(EFuncType.InvateShareRew, ShareData, ShareData.checkInvateRewRed);
    RedPointData.register(EFuncType.BeInvateShareRew, ShareData, ShareData.checkBeInvateRewRed);
  }

  static setShareData(record: Reply<ProtoDef.ShareDataReq>): void {
    ShareData.IGShareData = record;
    ShareData.isUsePush = false;
    R.notifyView(EEvent.RedCheck, { key: EFuncType.InvateShare, isAll: true });
  }

  static getShareData(): Reply<ProtoDef.ShareDataReq> | null {
    return ShareData.IGShareData;
  }

  static getShareCode(): string {
    return ShareData.IGShareData?.shareCode ?? '';
  }

  /** The inviter. */
  static getInvateData(): MsgInviteRoleData | null {
    return ShareData.IGShareData?.inviteRoleData ?? null;
  }

  static getHaveInvate(): boolean {
    return ShareData.getInvateData() !== null;
  }

  static getInvateList(): MsgInviteRoleData[] {
    return ShareData.IGShareData?.shareInviteRoleData ?? [];
  }

  static getInvateCount(): number {
    return ShareData.getInvateList().length;
  }

  static get overBindLevel(): boolean {
    return RoleData.level >= setting(ShareSetting.BindLevelCap);
  }

  // --- Rewards -----------------------------------------------------------------------------

  static getShareCfgByType(type: EShareRewradType): Cfg<'ShareRewardCfg'>[] {
    return rowsOf(C.ShareRewardCfg).filter(row => row.type === type);
  }

  static getInvateActData(id: number, type: EShareRewradType): MsgAchData | undefined {
    return achievementsOf(type).find(({ achievedId }) => achievedId === id);
  }

  /** For a player without an inviter who can no longer bind one, the invited side's rewards follow the level. */
  static stateOf({ id, type, otherNum }: Cfg<'ShareRewardCfg'>): EShareState {
    const held = ShareData.getInvateActData(id, type);
    if (!held) return EShareState.Uncomplete;
    if (type === EShareRewradType.Invate || ShareData.getHaveInvate() || held.state === EShareState.Received)
      return held.state;
    return ShareData.overBindLevel && RoleData.level >= (otherNum[0] ?? 0)
      ? EShareState.Complete
      : EShareState.Uncomplete;
  }

  static updateInviteData(type: EShareRewradType, achievedId: number, row: MsgAchData): void {
    const list = achievementsOf(type);
    const index = list.findIndex(each => each.achievedId === achievedId);
    if (index >= 0) list[index] = row;
    RedPointMgr.updateRedPoint(EFuncType.InvateShare, true);
  }

  static updateInvateBySigleData(row: MsgAchData): void {
    const { Invate, BeInvited } = EShareRewradType;
    if (ShareData.IGShareData) {
      ShareData.updateInviteData(
        ShareData.getInvateActData(row.achievedId, Invate) ? Invate : BeInvited,
        row.achievedId,
        row,
      );
    } else if (row.state === EShareState.Complete) {
      ShareData.newPushAchData = row;
      RedPointMgr.updateRedPoint(EFuncType.InvateShare);
    }
  }

  static get shareRewState(): EShareState {
    return ShareData.IGShareData?.shareRewState ?? EShareState.Uncomplete;
  }

  static updateShareRewState(state: EShareState): void {
    if (!ShareData.IGShareData) return;
    ShareData.IGShareData.shareRewState = state;
    if (state === EShareState.Received) R.notifyView(EEvent.RedCheck, { key: EFuncType.InvateShare, isAll: true });
  }

  // --- Links and the clipboard ---------------------------------------------------------------

  static setShareTime(): void {
    ShareData.shareTime = TimeUtils.getServerTimeMill();
  }

  static encodeShareCode(code: string): string {
    return JSON.stringify({ code });
  }

  /** Anybody can write a link, so any damage gives "". */
  static getShareCodeByLink(): string {
    try {
      const { code } = JSON.parse(decodeURIComponent(GameConst.ivtExt));
      return typeof code === 'string' ? code : '';
    } catch {
      return '';
    }
  }

  /** In stage units. */
  static showHtmlBtn(x: number, y: number, width: number, height: number): HTMLElement | null {
    const area = { x: x / stage.width, y: y / stage.height, width: width / stage.width, height: height / stage.height };
    const onCopied = () => MsgTips.tipsInfo(`${L.getLan(TEXT_COPIED)} ${ShareData.getShareCode()}`);
    return showCopyButton(area, ShareData.getShareCode, onCopied);
  }

  static hideHtmlBtn(): void {
    hideCopyButton();
  }

  // --- Red points --------------------------------------------------------------------------

  static checkInvateRewRed(): boolean {
    if (!ShareData.IGShareData) return false;
    const awaitsShare = GameConst.isClient(ClientEnum.Wx) && ShareData.shareRewState !== EShareState.Received;
    return awaitsShare || hasClaimable(EShareRewradType.Invate);
  }

  static checkBeInvateRewRed(): boolean {
    return hasClaimable(EShareRewradType.BeInvited);
  }

  static checkShareRed(): boolean {
    if (!ShareData.IGShareData)
      return RedPointData.getLoginRedDot(EFuncType.InvateShare) || ShareData.newPushAchData !== null;
    ShareData.isUsePush = false;
    return ShareData.checkInvateRewRed() || ShareData.checkBeInvateRewRed();
  }
}

const achievementsOf = (type: EShareRewradType): MsgAchData[] =>
  ShareData.getShareData()?.[type === EShareRewradType.Invate ? 'inviteAchData' : 'beInviteAchData'] ?? [];

const hasClaimable = (type: EShareRewradType): boolean =>
  ShareData.getShareCfgByType(type).some(row => ShareData.stateOf(row) === EShareState.Complete);
