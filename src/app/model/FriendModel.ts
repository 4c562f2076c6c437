import { MsgTips } from '#app/components/pop/MsgTips';
import { FriendData } from '#app/data/FriendData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { TextUtils } from '#app/utils/TextUtils';
import { AModel } from '#core/base/Model';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { BodyArguments, NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MsgFriendInfo } from '#formats/messages/friends';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Friend_onGiveLoveReqSucc]: Reply<ProtoDef.onGiveLoveReq> | Reply<ProtoDef.onSendGiveLoveResp>;
    [EEvent.Friend_onReceiveLoveReqSucc]: Reply<ProtoDef.onReceiveLoveReq>;
    [EEvent.Friend_onFriendApplyReqSucc]: Reply<ProtoDef.onFriendApplyReq>['fid'];
    [EEvent.OGiftBack]: Reply<ProtoDef.RecFriendOuQiResp>['id'];
    [EEvent.updateOuqiList]: Reply<ProtoDef.onOuQiDataReq> | undefined;
    [EEvent.updateOuqiItem]: Reply<ProtoDef.onOuQiRecReq>;
    [EEvent.Friend_canChat]: { rid: number; black: boolean };
  }
}

const TEXT_APPLIED = 1820008;
const TEXT_DELETED = 1820058;
const TEXT_HEART_FROM = 1820074;

// A second tap on these would only earn a refusal.
const GUARDED = [ProtoDef.onFriendRecUpReq, ProtoDef.onFriendBattleReq, ProtoDef.onAllFriendGiveReceiveReq] as const;
const GUARDED_BY_PLAYER = [
  ProtoDef.onFriendApplyReq,
  ProtoDef.onDelFriendApplyReq,
  ProtoDef.onFriendAddReq,
  ProtoDef.onGiveLoveReq,
  ProtoDef.onReceiveLoveReq,
  ProtoDef.onDelBlackFriendReq,
] as const;
const GUARDED_BY_SHARE = [ProtoDef.RecFriendOuQiResp, ProtoDef.onOuQiRecReq] as const;

/** Messages of friends and good news. */
export class FriendModel extends AModel {
  static register(): void {
    FriendModel.addProto(
      ProtoDef.onFriendDataReq,
      ProtoDef.onQueryPlayerReq,
      ProtoDef.onFriendRecUpReq,
      ProtoDef.onFriendApplyReq,
      ProtoDef.onDelFriendApplyReq,
      ProtoDef.onFriendAddReq,
      ProtoDef.onDelFriendReq,
      ProtoDef.onBlackFriendReq,
      ProtoDef.onGiveLoveReq,
      ProtoDef.onReceiveLoveReq,
      ProtoDef.onAllFriendGiveReceiveReq,
      ProtoDef.onDelBlackFriendReq,
      ProtoDef.FriendPrivateChatReq_1303013,
      ProtoDef.RecFriendOuQiResp,
      ProtoDef.onSendAddFriendApplyResp,
      ProtoDef.onSendDelFriendApplyResp,
      ProtoDef.onSendFriendAddResp,
      ProtoDef.onSendDelFriendReq,
      ProtoDef.onSendGiveLoveResp,
      ProtoDef.onSendFriendInfoTurnResp,
      ProtoDef.onOuQiDataReq,
      ProtoDef.onOuQiRecReq,
      ProtoDef.onOuQiDataUpdateResp,
    );
    FriendModel.addProtoWithoutHandler(ProtoDef.onFriendBattleReq);
    for (const id of GUARDED) FriendModel.addGuard(id);
    for (const id of GUARDED_BY_PLAYER) FriendModel.addGuard(id, { about: 'fid' });
    for (const id of GUARDED_BY_SHARE) FriendModel.addGuard(id, { about: 'id' });
    FriendData.init();
  }

  // --- Requests ----------------------------------------------------------------------------

  static FriendDataReq(): void {
    FriendModel.sendMsg(ProtoDef.onFriendDataReq);
  }

  /** `content` is a name or a role id. */
  static QueryPlayerReq(content: string): void {
    if (FriendData.checkSamePlayer(content)) MsgTips.tipsError('该玩家已存在查找列表中');
    else FriendModel.sendMsg(ProtoDef.onQueryPlayerReq, { content });
  }

  static FriendRecUpReq(): void {
    FriendModel.sendMsg(ProtoDef.onFriendRecUpReq);
  }

  static FriendApplyReq(fid: number): void {
    FriendModel.sendMsg(ProtoDef.onFriendApplyReq, { fid });
  }

  /** Refuses an applicant, or `ALL_APPLICANTS`. */
  static DelFriendApplyReq(fid: number): void {
    FriendModel.sendMsg(ProtoDef.onDelFriendApplyReq, { fid });
  }

  /** Accepts an applicant, or `ALL_APPLICANTS`. */
  static FriendAddReq(fid: number): void {
    FriendModel.sendMsg(ProtoDef.onFriendAddReq, { fid });
  }

  static DelFriendReq(fid: number): void {
    FriendModel.sendMsg(ProtoDef.onDelFriendReq, { fid });
  }

  static BlackFriendReq(fid: number, serverId: number): void {
    FriendModel.sendMsg(ProtoDef.onBlackFriendReq, { fid, serverId });
  }

  static GiveLoveReq(fid: number): void {
    FriendModel.sendMsg(ProtoDef.onGiveLoveReq, { fid });
  }

  static ReceiveLoveReq(fid: number): void {
    FriendModel.sendMsg(ProtoDef.onReceiveLoveReq, { fid });
  }

  static FriendBattleReq(fid: number): void {
    FriendModel.sendMsg(ProtoDef.onFriendBattleReq, { fid });
  }

  static AllFriendGiveReceiveReq(): void {
    FriendModel.sendMsg(ProtoDef.onAllFriendGiveReceiveReq);
  }

  static DelBlackFriendReq(fid: number): void {
    FriendModel.sendMsg(ProtoDef.onDelBlackFriendReq, { fid });
  }

  /** Asks whether a black list forbids a private chat. */
  static FriendPrivateChatReq(fid: number): void {
    FriendModel.sendMsg(ProtoDef.FriendPrivateChatReq_1303013, { fid });
  }

  /** Claims the good-luck share of chat line `id`, which `fid` sent. */
  static RecFriendOuQiReq(fid: number, id: number): void {
    FriendModel.sendMsg(ProtoDef.RecFriendOuQiResp, { fid, id });
  }

  static onGetOuqiData(): void {
    FriendModel.sendMsg(ProtoDef.onOuQiDataReq);
  }

  static getOuQiRew(id: number): void {
    FriendModel.sendMsg(ProtoDef.onOuQiRecReq, { id });
  }

  // --- Lists -------------------------------------------------------------------------------

  static onFriendDataReq(body: Reply<ProtoDef.onFriendDataReq> | null): void {
    if (!body) {
      sayError('body == null');
      return;
    }
    FriendData.setFriends(body.msgFriendInfo);
    FriendData.arrFriendApply = body.friendApply;
    FriendData.arrFriendBlack = body.friendBlack;
    FriendData.arrFriendRec = body.friendRec;
    updateLoveNum(body.loveNum);
    FriendData.isUsePush = false;
    checkRed();
    R.notifyView(EEvent.Friend_onFriendDataReqSucc);
  }

  static onQueryPlayerReq({ friendRec, apply }: Reply<ProtoDef.onQueryPlayerReq>): void {
    FriendData.arrSearch = [friendRec];
    FriendData.noApplyList[friendRec.rid] = apply;
    FriendData.arrFriendRec = [];
    R.notifyView(EEvent.Friend_onQueryPlayerReqSucc);
  }

  static onFriendRecUpReq({ friendRec, recTime }: Reply<ProtoDef.onFriendRecUpReq>): void {
    FriendData.arrFriendRec = friendRec;
    FriendData.recTime = recTime;
    FriendData.arrSearch = [];
    R.notifyView(EEvent.Friend_onFriendRecUpReqSucc);
  }

  static onFriendApplyReq({ fid }: Reply<ProtoDef.onFriendApplyReq>): void {
    FriendData.removeCandidate(fid);
    MsgTips.tipsInfo2Tag(TEXT_APPLIED);
    R.notifyView(EEvent.Friend_onFriendApplyReqSucc, fid);
  }

  static onDelFriendApplyReq({ fid }: Reply<ProtoDef.onDelFriendApplyReq>): void {
    for (const rid of fid) FriendData.removeApplication(rid);
    notifyChange(EEvent.Friend_onDelFriendApplyReqSucc);
  }

  static onFriendAddReq({ msgFriendInfo }: Reply<ProtoDef.onFriendAddReq>): void {
    if (msgFriendInfo.length && !FriendData.isFullFriend) {
      FriendData.addFriends(msgFriendInfo);
      R.notifyView(EEvent.Friend_onFriendAddReqSucc);
    }
    R.notifyView(EEvent.Friend_checkRed);
  }

  static onDelFriendReq(reply: Reply<ProtoDef.onDelFriendReq>): void {
    FriendModel.onSendDelFriendReq(reply);
    MsgTips.tipsInfo2Tag(TEXT_DELETED);
  }

  static onBlackFriendReq({ friendBlack }: Reply<ProtoDef.onBlackFriendReq>): void {
    FriendData.removeFriend(friendBlack.rid);
    FriendData.arrFriendBlack.push(friendBlack);
    notifyChange(EEvent.Friend_onBlackFriendReqSucc);
  }

  static onDelBlackFriendReq({ fid }: Reply<ProtoDef.onDelBlackFriendReq>): void {
    FriendData.removeFromBlackList(fid);
    R.notifyView(EEvent.Friend_onDelBlackFriendReqSucc);
  }

  static FriendPrivateChatReq_1303013({ fid, black }: Reply<ProtoDef.FriendPrivateChatReq_1303013>): void {
    R.notifyView(EEvent.Friend_canChat, { rid: fid, black });
  }

  static onSendAddFriendApplyResp({ friendApply }: Reply<ProtoDef.onSendAddFriendApplyResp>): void {
    FriendData.arrFriendApply.push(friendApply);
    checkRed();
    notifyChange(EEvent.Friend_onSendAddFriendApplyRespSucc);
  }

  static onSendDelFriendApplyResp({ rid }: Reply<ProtoDef.onSendDelFriendApplyResp>): void {
    FriendData.removeApplication(rid);
    notifyChange(EEvent.Friend_onSendAddFriendApplyRespSucc);
  }

  static onSendFriendAddResp({ msgFriendInfo: friend }: Reply<ProtoDef.onSendFriendAddResp>): void {
    if (!FriendData.checkHaveSameFriend(friend)) FriendModel.onFriendAddReq({ msgFriendInfo: [friend] });
  }

  static onSendDelFriendReq({ fid }: Reply<ProtoDef.onSendDelFriendReq>): void {
    FriendData.removeFriend(fid);
    notifyChange(EEvent.Friend_onDelFriendReqSucc);
  }

  static onSendFriendInfoTurnResp({ msgFriendInfo }: Reply<ProtoDef.onSendFriendInfoTurnResp>): void {
    FriendData.updateFriendRole(msgFriendInfo.msgRoleInfo);
    checkRed();
    R.notifyView(EEvent.Friend_onSendFriendInfoTurnRespSucc);
  }

  // --- Hearts ------------------------------------------------------------------------------

  static onGiveLoveReq(reply: Reply<ProtoDef.onGiveLoveReq>): void {
    copyHeartStates([reply.msgFriendInfo]);
    updateLoveNum(reply.loveNum);
    notifyChange(EEvent.Friend_onGiveLoveReqSucc, reply);
  }

  static onReceiveLoveReq(reply: Reply<ProtoDef.onReceiveLoveReq>): void {
    copyHeartStates([reply.msgFriendInfo]);
    updateLoveNum(reply.loveNum);
    notifyChange(EEvent.Friend_onReceiveLoveReqSucc, reply);
  }

  static onAllFriendGiveReceiveReq({ msgFriendInfo, loveNum }: Reply<ProtoDef.onAllFriendGiveReceiveReq>): void {
    copyHeartStates(msgFriendInfo);
    updateLoveNum(loveNum);
    notifyChange(EEvent.Friend_onAllFriendGiveReceiveReqSucc);
  }

  static onSendGiveLoveResp(push: Reply<ProtoDef.onSendGiveLoveResp>): void {
    copyHeartStates([push.msgFriendInfo]);
    floatHearts(1, L.getLanFM(TEXT_HEART_FROM, TextUtils.fromPlayer(push.msgFriendInfo.msgRoleInfo.name)));
    notifyChange(EEvent.Friend_onGiveLoveReqSucc, push);
  }

  // --- Good news ---------------------------------------------------------------------------

  static RecFriendOuQiResp({ id }: Reply<ProtoDef.RecFriendOuQiResp>): void {
    FriendData.recOuQi.add(id);
    R.notifyView(EEvent.OGiftBack, id);
  }

  static onOuQiDataReq(reply: Reply<ProtoDef.onOuQiDataReq>): void {
    FriendData.OuQiData = reply.ouQiData;
    RedPointMgr.updateRedPoint(EFuncType.Friend_Parent, true);
    R.notifyView(EEvent.updateOuqiList, reply);
  }

  static onOuQiRecReq(reply: Reply<ProtoDef.onOuQiRecReq>): void {
    const entries = FriendData.OuQiData;
    if (entries?.length) {
      for (const { id, rew, state } of reply.ouQiData) {
        const entry = entries.find(each => each.id === id);
        if (entry) Object.assign(entry, { rew, state });
      }
      notifyGoodNews();
    }
    R.notifyView(EEvent.updateOuqiItem, reply);
  }

  static onOuQiDataUpdateResp({ addOuQiData, deleteId }: Reply<ProtoDef.onOuQiDataUpdateResp>): void {
    const entries = [...(FriendData.OuQiData ?? []), ...(addOuQiData ? [addOuQiData] : [])];
    if (!entries.length) return;
    FriendData.OuQiData = entries.filter(({ id }) => id !== deleteId);
    notifyGoodNews();
  }
}

const checkRed = (): void => R.notifyView(EEvent.RedCheck, { key: EFuncType.Friend_Parent, isAll: true });

function notifyChange<Name extends NotificationName>(name: Name, ...body: BodyArguments<Name>): void {
  R.notifyView(name, ...body);
  R.notifyView(EEvent.Friend_checkRed);
}

function notifyGoodNews(): void {
  R.notifyView(EEvent.updateOuqiList);
  RedPointMgr.updateRedPoint(EFuncType.Friend_Parent, true);
}

function copyHeartStates(friends: readonly MsgFriendInfo[]): void {
  for (const friend of friends) FriendData.copyHeartState(friend);
  checkRed();
}

/** The allowance drops by the hearts that were taken: these float up. */
function updateLoveNum(loveNum = 0): void {
  const taken = FriendData.loveNum - loveNum;
  FriendData.loveNum = loveNum;
  if (taken > 0) floatHearts(taken);
}

function floatHearts(num: number, customLb?: string): void {
  const heart = C.FunctionOpenCfg[EFuncType.Friend_Parent]?.resBar?.[1];
  if (heart) R.notifyView(EEvent.AwardMsgTips, { rewData: [{ item: { ...heart, num } }], customLb });
}
