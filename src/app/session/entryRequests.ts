import { ActivityModel } from '#app/model/ActivityModel';
import { BootCampModel } from '#app/model/BootCampModel';
import { ChargeModel } from '#app/model/ChargeModel';
import { ChatModel } from '#app/model/ChatModel';
import { FriendModel } from '#app/model/FriendModel';
import { FundModel } from '#app/model/FundModel';
import { GuildModel } from '#app/model/GuildModel';
import { HeroModel } from '#app/model/HeroModel';
import { NoticeModel } from '#app/model/NoticeModel';
import { QiriModel } from '#app/model/QiriModel';
import { SevenLoginModel } from '#app/model/SevenLoginModel';
import { TriggerGiftModel } from '#app/model/TriggerGiftModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { alog } from '#core/common/log';
import { EFuncType } from '#enums/EFuncType';

/** Sent once the game is entered and the loading screen has gone. */
export function sendEntryRequests(): void {
  if (FuncUtils.FuncOpen(EFuncType.Friend_Parent)) FriendModel.FriendDataReq();
  ChatModel.getChatGroupLog();
  ChatModel.getPrivateRids();
  NoticeModel.getAllNotice();
  if (FuncUtils.FuncOpen(EFuncType.SevenLogin)) SevenLoginModel.SDRewardInfoReq();
  FundModel.ReqLimitedFundsInfo();
  ActivityModel.ReqOnlineRewardInfo();
  ActivityModel.ReqLoadOpenActivities();
  ChargeModel.FundDataReq();
  if (FuncUtils.FuncOpen(EFuncType.Guild)) GuildModel.ReqFactionRedPoint();
  ChargeModel.requestAtEntry();
  TriggerGiftModel.triggerGiftReq();
  if (FuncUtils.FuncOpen(EFuncType.QiriTarget)) QiriModel.getQiriData();
  BootCampModel.requestAtEntry();
  HeroModel.requestRelicsAtEntry();
  if (!FuncUtils.FuncOpen(EFuncType.Guild)) alog('公会功能未开启');
}
