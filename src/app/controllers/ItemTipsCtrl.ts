import { MsgTips } from '#app/components/pop/MsgTips';
import { RewardShowData } from '#app/data/RewardShowData';
import { SuperTaskData } from '#app/data/SuperTaskData';
import type { TaskNotice } from '#app/data/TaskFinishData';
import { TaskFinishMgr } from '#app/manager/TaskFinishMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { AwardTips } from '#app/view/tips/AwardTips';
import type { BattleAwardTips } from '#app/view/tips/BattleAwardTips';
import type { CallNumView } from '#app/view/tips/CallNumView';
import type { ComBuyTips } from '#app/view/tips/ComBuyTips';
import type { CouponTips } from '#app/view/tips/CouponTips';
import type { CrystalTips } from '#app/view/tips/CrystalTips';
import type { EquipTips } from '#app/view/tips/EquipTips';
import type { FuncNoticeView } from '#app/view/tips/FuncNoticeView';
import type { GiftPreviewTips } from '#app/view/tips/GiftPreviewTips';
import type { HaloFormation } from '#app/view/tips/HaloFormation';
import type { HaloSimpleFormation } from '#app/view/tips/HaloSimpleFormation';
import type { HangUpLockTips } from '#app/view/tips/HangUpLockTips';
import type { HeroChangeSucc } from '#app/view/tips/HeroChangeSucc';
import type { HeroFallBackSucc } from '#app/view/tips/HeroFallBackSucc';
import type { HeroFallBackSure } from '#app/view/tips/HeroFallBackSure';
import type { HeroFallBackTips } from '#app/view/tips/HeroFallBackTips';
import type { HeroGetTips } from '#app/view/tips/HeroGetTips';
import { type ItemBuyTips, isSweepTicket, sweepTicketsLeft } from '#app/view/tips/ItemBuyTips';
import type { ItemSellTips } from '#app/view/tips/ItemSellTips';
import type { ItemTips } from '#app/view/tips/ItemTips';
import type { ItemUseView } from '#app/view/tips/ItemUseView';
import type { LevelRewardView } from '#app/view/tips/LevelRewardView';
import type { PushItemPreview } from '#app/view/tips/PushItemPreview';
import type { ResItemTips } from '#app/view/tips/ResItemTips';
import type { SelectGiftView } from '#app/view/tips/SelectGiftView';
import type { ShenqiTips } from '#app/view/tips/ShenqiTips';
import type { SimpleBuyTips } from '#app/view/tips/SimpleBuyTips';
import type { TaskFinishTips } from '#app/view/tips/TaskFinishTips';
import { Ctrl } from '#core/Ctrl';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import type { Reactions, ViewData } from '#core/notifications';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import type { SoundIds } from '#enums/sound';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.HeroGiftPreview]: ViewData<GiftPreviewTips>;
    [EEvent.HeroFallBackSucc]: ViewData<HeroFallBackSucc>;
    [EEvent.TaskFinishTipsPop]: ViewData<TaskFinishTips>;
    [EEvent.onHeroBackSure]: ViewData<HeroFallBackSure>;
    [EEvent.onHeroBackTips]: ViewData<HeroFallBackTips>;
    [EEvent.onHeroChangeSucc]: ViewData<HeroChangeSucc>;
    [EEvent.HeroGetTips]: ViewData<HeroGetTips>;
    [EEvent.LevelRewardView]: ViewData<LevelRewardView>;
    [EEvent.FuncNoticeView]: ViewData<FuncNoticeView>;
    [EEvent.ItemInfo]: ViewData<ItemTips>;
    [EEvent.EquipInfo]: ViewData<EquipTips>;
    [EEvent.EquipInfo2]: ViewData<EquipTips>;
    [EEvent.CrystalTips]: ViewData<CrystalTips>;
    [EEvent.ItemCall]: ViewData<CallNumView>;
    [EEvent.ItemSellTips]: ViewData<ItemSellTips>;
    [EEvent.SelectGiftView]: ViewData<SelectGiftView>;
    [EEvent.ChurInfo]: ViewData<ShenqiTips>;
    [EEvent.AwardTips]: ViewData<AwardTips>;
    [EEvent.BattleAwardTips]: ViewData<BattleAwardTips>;
    [EEvent.ItemBuyTips]: ViewData<ItemBuyTips>;
    [EEvent.ItemUseView]: ViewData<ItemUseView>;
    [EEvent.SimpleBuyTips]: ViewData<SimpleBuyTips>;
    [EEvent.ComBuyTips]: ViewData<ComBuyTips>;
    [EEvent.CouponTips]: ViewData<CouponTips>;
    [EEvent.HangUpLockTips]: ViewData<HangUpLockTips>;
    [EEvent.PushItemPreview]: ViewData<PushItemPreview>;
    [EEvent.TaskFinishTips]: TaskNotice;
    [EEvent.ResItemTips]: ViewData<ResItemTips>;
    [EEvent.HaloFormationView]: ViewData<HaloFormation>;
    [EEvent.HaloSimpleFormationView]: ViewData<HaloSimpleFormation>;
  }
}

const TEXT_TICKETS_SOLD_OUT = 1161012;

/** Rewards have their own sounds. */
const SILENT = 0 as SoundIds;

/** Opens the small windows that any feature may ask for. */
export class ItemTipsCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.LevelRewardView]: rise => this.openLevelReward(rise),
    [EEvent.FuncNoticeView]: this.opens(SkinEnum.FuncNoticeView, PopEnum.Tips),
    [EEvent.HangUpFastView]: this.opens(SkinEnum.FastExpView, PopEnum.Tips),
    [EEvent.ItemInfo]: this.opens(SkinEnum.PropTips, PopEnum.Tips),
    [EEvent.EquipInfo]: this.opens(SkinEnum.EquipTips, PopEnum.Tips),
    [EEvent.EquipInfo2]: this.opens(SkinEnum.EquipTips2, PopEnum.Tips),
    [EEvent.CrystalTips]: this.opens(SkinEnum.CrystalTips, PopEnum.Tips),
    [EEvent.ItemCall]: this.opens(SkinEnum.ItemCall, PopEnum.Tips),
    [EEvent.ItemSellTips]: this.opens(SkinEnum.ItemSellTips, PopEnum.Tips),
    [EEvent.SelectGiftView]: this.opens(SkinEnum.SelectGift, PopEnum.Tips),
    [EEvent.ChurInfo]: this.opens(SkinEnum.ChurTips, PopEnum.Tips),
    [EEvent.AwardTips]: this.opens(SkinEnum.AwardTips, PopEnum.Tips, SILENT),
    [EEvent.BattleAwardTips]: this.opens(SkinEnum.BattleAwardTips, PopEnum.Tips),
    [EEvent.ItemBuyTips]: wanted => this.openBuyTips(wanted),
    [EEvent.ItemUseView]: this.opens(SkinEnum.ItemUseView, PopEnum.Tips),
    [EEvent.HeroGetTips]: this.opens(SkinEnum.HeroGetTips, PopEnum.Tips),
    [EEvent.onHeroChangeSucc]: this.opens(SkinEnum.HeroChangeSucc, PopEnum.Tips),
    [EEvent.onHeroBackTips]: this.opens(SkinEnum.HeroFallBackTips, PopEnum.Tips),
    [EEvent.onHeroBackSure]: this.opens(SkinEnum.HeroFallBackSure, PopEnum.Tips),
    [EEvent.HeroFallBackSucc]: this.opens(SkinEnum.HeroFallBackSucc, PopEnum.Tips),
    [EEvent.HeroGiftPreview]: this.opens(SkinEnum.GiftPreView, PopEnum.Tips),
    [EEvent.GoChargeView]: this.opens(SkinEnum.GoChargeView, PopEnum.Tips),
    [EEvent.NameRole]: this.opens(SkinEnum.NameRole, PopEnum.Tips),
    [EEvent.SimpleBuyTips]: this.opens(SkinEnum.SimpleBuyTips, PopEnum.Tips),
    [EEvent.ComBuyTips]: this.opens(SkinEnum.ComBuyTips, PopEnum.Tips),
    [EEvent.CouponTips]: this.opens(SkinEnum.CouponTips, PopEnum.Tips),
    [EEvent.HangUpLockTips]: this.opens(SkinEnum.HangUpLockTips, PopEnum.Tips),
    [EEvent.PushItemPreview]: this.opens(SkinEnum.PushItemPreview, PopEnum.Tips),
    [EEvent.SignRule]: this.opens(SkinEnum.SignRule, PopEnum.Tips),
    [EEvent.SummonTips]: this.opens(SkinEnum.SummonTips, PopEnum.Tips),
    [EEvent.TaskFinishTips]: notice => FuncUtils.FuncOpen(EFuncType.TaskFinish) && TaskFinishMgr.pushPop(notice),
    [EEvent.TaskFinishTipsPop]: this.opens(SkinEnum.TaskFinishTips, PopEnum.Null),
    [EEvent.ResItemTips]: this.opens(SkinEnum.ResItemTips, PopEnum.Tips),
    [EEvent.HaloFormationView]: this.opens(SkinEnum.HaloFormation, PopEnum.Tips),
    [EEvent.HaloSimpleFormationView]: this.opens(SkinEnum.HaloSimpleFormation, PopEnum.Tips),
  };

  private openLevelReward(rise: ViewData<LevelRewardView>): void {
    RewardShowData.levelUp = null;
    this.popView(SkinEnum.LevelRewardView, rise, PopEnum.Tips);
  }

  private openBuyTips(wanted: ViewData<ItemBuyTips>): void {
    const isTicket = isSweepTicket(wanted.itemId);
    if (isTicket && (sweepTicketsLeft() < 1 || !SuperTaskData.getCurCost()))
      MsgTips.tipsError2Tag(TEXT_TICKETS_SOLD_OUT);
    else if (isTicket || C.PropCfg[wanted.itemId]?.buyPrice?.num)
      this.popView(SkinEnum.ItemBuyTips, wanted, PopEnum.Tips);
    else sayError('当前道具不能购买，itemId=', wanted.itemId);
  }
}
