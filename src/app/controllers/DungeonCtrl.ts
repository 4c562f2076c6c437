import { MsgTips } from '#app/components/pop/MsgTips';
import { DungeonData } from '#app/data/DungeonData';
import { DungeonModel, TEXT_TEMPLE_CLOSED } from '#app/model/DungeonModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { Ctrl } from '#core/Ctrl';
import { sayError } from '#core/common/log';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import type { TempleGoods } from '#formats/messages/temple';
import type { GItem } from '#formats/records';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.DungeonPoker_Open]: readonly GItem[];
    [EEvent.DungeonSingleShop_Open]: TempleGoods | null;
    /** A supply's prop id. */
    [EEvent.DungeonBuyTips_Open]: number;
  }
}

export class DungeonCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.DungeonOpen]: () => this.enter(),
    [EEvent.DungeonSelect_Open]: this.opens(SkinEnum.DungeonSelectView, PopEnum.Tips),
    [EEvent.DungeonMainView_Open]: this.opens(SkinEnum.DungeonMainView, PopEnum.Full),
    [EEvent.DungeonRankView_Open]: this.opens(SkinEnum.DungeonRankView, PopEnum.Comm),
    [EEvent.DungeonRewardView_Open]: this.opens(SkinEnum.DungeonRewardView, PopEnum.Comm),
    [EEvent.DungeonPoker_Open]: this.opens(SkinEnum.DungeonPokerView, PopEnum.FullNoTop),
    [EEvent.DungeonSingleShop_Open]: goods => this.openMerchant(goods),
    [EEvent.DungeonShopView_Open]: this.opens(SkinEnum.DungeonShopView, PopEnum.Full),
    [EEvent.DungeonMonsterView_Open]: this.opens(SkinEnum.DungeonMonsterView, PopEnum.Tips),
    [EEvent.DungeonBuyTips_Open]: this.opens(SkinEnum.DungeonBuyTips, PopEnum.Tips),
  };

  private enter(): void {
    if (!FuncUtils.FuncOpen(EFuncType.Dungeon)) return;
    if (DungeonData.getOpenEndDiffTime() > 0) DungeonModel.enter();
    else MsgTips.tipsError2Tag(TEXT_TEMPLE_CLOSED);
  }

  private openMerchant(goods: TempleGoods | null): void {
    if (goods) {
      this.popView(SkinEnum.DungeonSingleShopView, goods, PopEnum.Tips);
      return;
    }
    sayError('商品数据为空');
    R.notifyView(EEvent.Dungeon_handleEvent2);
  }
}
