import { MsgTips } from '#app/components/pop/MsgTips';
import { LuckyQueData } from '#app/data/LuckyQueData';
import { Ctrl, type Routes } from '#core/Ctrl';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

export class LuckyQueCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.LuckyQueOpen]: () => {
      if (LuckyQueData.mayOpen()) this.popView(SkinEnum.LuckyQueMain, undefined, PopEnum.Tips);
      else MsgTips.tipsError('活动未开启');
    },
    [EEvent.luckyQue_notOpen]: this.opens(SkinEnum.LuckyQueNotOpen, PopEnum.Tips),
    [EEvent.luckyQue_reward]: this.opens(SkinEnum.LuckyQueReward, PopEnum.Tips),
    [EEvent.luckyQue_1160005]: (result: unknown) => R.notifyView(EEvent.luckyQue_finish, result),
    [EEvent.luckyQue_finish]: this.opens(SkinEnum.LuckyQueFinish, PopEnum.Tips),
  };
}
