import { MsgTips } from '#app/components/pop/MsgTips';
import { LuckyQueData } from '#app/data/LuckyQueData';
import type { LuckyQueFinishView } from '#app/view/luckyQue/LuckyQueFinishView';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.luckyQue_finish]: ViewData<LuckyQueFinishView>;
  }
}

export class LuckyQueCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.LuckyQueOpen]: () => {
      if (LuckyQueData.mayOpen()) this.popView(SkinEnum.LuckyQueMain, undefined, PopEnum.Tips);
      else MsgTips.tipsError('活动未开启');
    },
    [EEvent.luckyQue_notOpen]: this.opens(SkinEnum.LuckyQueNotOpen, PopEnum.Tips),
    [EEvent.luckyQue_reward]: this.opens(SkinEnum.LuckyQueReward, PopEnum.Tips),
    [EEvent.luckyQue_1160005]: result => R.notifyView(EEvent.luckyQue_finish, result),
    [EEvent.luckyQue_finish]: this.opens(SkinEnum.LuckyQueFinish, PopEnum.Tips),
  };
}
