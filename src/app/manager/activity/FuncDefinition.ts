import { FundData } from '#app/data/FundData';
import { TriggerGiftData } from '#app/data/TriggerGiftData';
import { AUtils } from '#app/utils/AUtils';
import { SDKUtils } from '#client/native/SDKUtils';
import { alog } from '#core/common/log';
import { R } from '#core/R';
import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { SkinEnum } from '#enums/SkinEnum';

/** What a function's button on the main screen does. */
interface FuncCommand {
  command(): void;
  /** Server seconds at which its countdown ends; 0 is none. */
  endTime?(): number;
}

const opens = (event: EEvent, endTime?: () => number): FuncCommand => ({ command: () => R.notifyView(event), endTime });

/** The countdown ends once all funds are bought. */
const fundEnd = (): number => (FundData.getBuyAllFund() ? 0 : FundData.fundEndTime);

const IGMainFuncIconCfg: Partial<Record<F, FuncCommand>> = {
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
  [F.TriggerGift]: opens(EEvent.TriggerGiftMain, () => TriggerGiftData.giftEndTime()),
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

/** A function as a tab of the activity window. */
export interface FuncTab {
  skinPath: SkinEnum;
  tabIcon: string;
  tabName: string;
  /** The tab shines while it is not selected. */
  isUnSelEff: boolean;
}

const IGMainTabCfg = new Map<number, Pick<FuncTab, 'skinPath' | 'isUnSelEff'>>();
const glows = new Map<number, () => boolean>();

/** The tabs and buttons of functions. A feature adds its own in the `register` of its model. */
export class FuncDefinition {
  static addFuncTabCfg(id: F, skinPath: SkinEnum, { isUnSelEff = false } = {}): void {
    IGMainTabCfg.set(id, { skinPath, isUnSelEff });
  }

  static getFuncTab(id: number): FuncTab | null {
    const tab = IGMainTabCfg.get(id);
    if (!tab) alog('功能类型', id, ' 的标签配置未配置');
    return tab ? { ...tab, tabIcon: `fac_tabIcon_${id}.png`, tabName: AUtils.getFunctionOpenName(id) } : null;
  }

  /** Says when the function's button has the glow effect. */
  static addGlow(id: F, isGlowing: () => boolean): void {
    glows.set(id, isGlowing);
  }

  static isGlowing(id: number): boolean | undefined {
    return glows.get(id)?.();
  }

  static getFuncCfgByType(id: number): FuncCommand | null {
    const found = IGMainFuncIconCfg[id as F];
    if (!found) alog('功能id为', id, '的按钮配置未在FuncDefinition类中定义');
    return found ?? null;
  }
}
