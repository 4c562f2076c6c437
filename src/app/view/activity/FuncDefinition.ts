import { openView } from '#app/utils/openView';
import { SDKUtils } from '#client/native/SDKUtils';
import { alog } from '#core/common/log';
import { askFeature, collect } from '#core/features';
import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';

/** What a function's button on the main screen does. */
export interface FuncCommand {
  command(): void;
  /** Server seconds at which its countdown ends; 0 is none. */
  endTime?(): number;
}

const opens = (event: EEvent, endTime?: () => number): FuncCommand => ({ command: () => openView(event), endTime });

/** Nobody offers a fund any more once all of them are bought. */
const fundEnd = (): number =>
  askFeature('FundData.getBuyAllFund') ? 0 : (askFeature<number>('FundData.fundEndTime') ?? 0);

const COMMANDS: Partial<Record<F, FuncCommand>> = {
  [F.Friend_Parent]: opens(EEvent.Friend_Main),
  [F.Mail]: opens(EEvent.MailView),
  [F.DailyTasks]: opens(EEvent.DailyTasksMain),
  [F.Share]: { command() {} },
  [F.LuckyQue]: opens(EEvent.LuckyQueOpen),
  [F.Sign]: opens(EEvent.SignMain),
  [F.VideoStudio]: opens(EEvent.VideoStudioMain),
  [F.InvateShare]: opens(EEvent.Share_MainOpen),
  [F.ActivityNotice]: opens(EEvent.ActivityNoticeView),
  [F.FirstCharge]: opens(EEvent.FirstChargeView),
  [F.Stronger]: opens(EEvent.StrongerView),
  [F.SevenLogin]: opens(EEvent.SevenLoginViewOpen),
  [F.TriggerGift]: opens(EEvent.TriggerGiftMain, () => askFeature<number>('TriggerGiftData.giftEndTime') ?? 0),
  [F.Fund]: opens(EEvent.FundViewOpen, fundEnd),
  [F.BootCamp]: opens(EEvent.BootCampMain),
  [F.Achievement]: opens(EEvent.AchievementView),
  [F.Rank]: opens(EEvent.ThresHoldRankView),
  [F.DarkWalk]: opens(EEvent.DarkWalkOpen),
  // Its button opens the carnival by itself.
  [F.CrazyMoon]: { command() {} },
  [F.More]: opens(EEvent.TriggerBobbleTips),
  [F.GM]: { command: () => SDKUtils.CallPlatformFun('openSDKGm') },
  [F.QiriTarget]: opens(EEvent.QiriView),
  [F.Vip_Act]: opens(EEvent.VipActMainView),
};

/** What functions do that stand on the main screen. */
export class FuncDefinition {
  static getFuncCfgByType(id: number): FuncCommand | null {
    const found = COMMANDS[id as F];
    if (!found) alog('功能id为', id, '的按钮配置未在FuncDefinition类中定义');
    return found ?? null;
  }
}

collect([{ FuncDefinition }]);
