import { C } from '#app/config/C';
import { RewardShowData } from '#app/data/RewardShowData';
import { Ctrl } from '#core/Ctrl';
import { sayError } from '#core/common/log';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { SoundIds } from '#enums/sound';
import { PopEnum } from '#enums/view';

/** The small window that each name opens, with what it brings as the window's data. */
const WINDOWS: Record<string, SkinEnum> = {
  [EEvent.LevelRewardView]: SkinEnum.LevelRewardView,
  [EEvent.FuncNoticeView]: SkinEnum.FuncNoticeView,
  [EEvent.ItemInfo]: SkinEnum.PropTips,
  [EEvent.EquipInfo]: SkinEnum.EquipTips,
  [EEvent.ItemCall]: SkinEnum.ItemCall,
  [EEvent.ItemSellTips]: SkinEnum.ItemSellTips,
  [EEvent.SelectGiftView]: SkinEnum.SelectGift,
  [EEvent.ChurInfo]: SkinEnum.ChurTips,
  [EEvent.AwardTips]: SkinEnum.AwardTips,
  [EEvent.BattleAwardTips]: SkinEnum.BattleAwardTips,
  [EEvent.ItemBuyTips]: SkinEnum.ItemBuyTips,
  [EEvent.ItemUseView]: SkinEnum.ItemUseView,
  [EEvent.GoChargeView]: SkinEnum.GoChargeView,
  [EEvent.NameRole]: SkinEnum.NameRole,
  [EEvent.SimpleBuyTips]: SkinEnum.SimpleBuyTips,
  [EEvent.ResItemTips]: SkinEnum.ResItemTips,
  [EEvent.HaloFormationView]: SkinEnum.HaloFormation,
  [EEvent.HaloSimpleFormationView]: SkinEnum.HaloSimpleFormation,
};

/** Rewards have their own sounds. */
const SILENT = 0 as SoundIds;

/** Opens the small windows that any feature may ask for. */
export class ItemTipsCtrl extends Ctrl {
  override registerListens(): readonly string[] {
    return Object.keys(WINDOWS);
  }

  override execute(name: string, body: unknown): void {
    if (name === EEvent.LevelRewardView) RewardShowData.levelUp = null;
    if (name === EEvent.ItemBuyTips && !isSold(body as { itemId: number })) return;
    const sound = name === EEvent.AwardTips ? SILENT : SoundIds.Sound_1003;
    ViewMgr.popView(this.getView(WINDOWS[name], body, PopEnum.Tips, sound));
  }
}

function isSold({ itemId }: { itemId: number }): boolean {
  const isSold = Boolean(C.PropCfg[itemId]?.buyPrice?.num);
  if (!isSold) sayError('当前道具不能购买，itemId=', itemId);
  return isSold;
}
