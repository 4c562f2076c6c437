import { PanelType } from '#enums/view';
import { PopUpMgr } from './PopUpMgr';
import { PopFstCharge } from './popup/firstCharge';
import { PopHangUpGo, PopHangUpReward } from './popup/idle';
import { PopGrowthFund, PopLvUp, PopNewFunc, PopVipLevelUp } from './popup/levels';
import { PopAnswerRew, PopCrazyRewTips, PopReward, PopStarHeroShow } from './popup/prizes';
import { PopSevenLogin } from './popup/sevenLogin';
import { PopTriggerGift } from './popup/triggerGifts';

// What opens by itself.
PopUpMgr.register(PanelType.LvUp, PopLvUp);
PopUpMgr.registerPrize(PanelType.StarHeroShow, PopStarHeroShow);
PopUpMgr.registerPrize(PanelType.Reward, PopReward);
PopUpMgr.register(PanelType.VipLevelUp, PopVipLevelUp);
PopUpMgr.register(PanelType.NewFunc, PopNewFunc);
PopUpMgr.register(PanelType.ShowFstCharge, PopFstCharge);
PopUpMgr.register(PanelType.TriggerGift, PopTriggerGift);
PopUpMgr.register(PanelType.SevenLogin, PopSevenLogin);
PopUpMgr.register(PanelType.HangUpPop, PopHangUpGo);
PopUpMgr.registerPrize(PanelType.HangUpReward, PopHangUpReward);
PopUpMgr.register(PanelType.AnswerResult, PopAnswerRew);
PopUpMgr.register(PanelType.CrazyMoonRew, PopCrazyRewTips);
PopUpMgr.register(PanelType.GrowthFund, PopGrowthFund);
