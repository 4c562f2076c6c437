import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { DungeonData } from '#app/data/DungeonData';
import { ItemData } from '#app/data/ItemData';
import { AComponent } from '#core/component/AComponent';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { easing, subjects, timers, tweens } from '#engine';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { showHeldReward, showPrice } from './templeUi';

export interface DungeonCard extends Nodes<'dungeon/DungeonCard'> {}

const HALF_TURN_MS = 300;
const REWARD_DELAY_MS = 200;

/** One card of the draw. It posts `DungeonPoker_CardOpen` when its flip has ended. */
export class DungeonCard extends AComponent {
  private index = 0;

  protected override reactions(): Reactions {
    return whenGoodsChange(() => this.updateInfo());
  }

  setIndex(index: number): void {
    this.index = index;
    this.updateInfo();
  }

  /** A face-down card shows the price of the next flip, unless that is free. */
  updateInfo(): void {
    const cost = DungeonData.getPokerCost();
    const isPaid = cost.num > 0 && !DungeonData.isPokerTurned(this.index);
    this.box_cost.visible = isPaid;
    subjects.set(this, cost.num, isPaid ? 'decision' : 'plain');
    showPrice(this, cost);
  }

  playOpenEff(): void {
    const { img_back } = this;
    const turnUp = () => {
      img_back.src = PathMgr.getRes('dungeon/dungeon_card2.png');
      tweens.to(img_back, { scaleX: 1 }, HALF_TURN_MS, { ease: easing.circ.out, done: () => this.reveal() });
    };
    this.updateInfo();
    tweens.to(img_back, { scaleX: 0 }, HALF_TURN_MS, { ease: easing.circ.in, done: turnUp });
  }

  private reveal(): void {
    const reward = DungeonData.getPokerReward(this.index);
    this.box_reward.visible = reward !== null;
    if (reward) {
      this.icon.setItemJSON(reward);
      this.icon.clickType = EItemCilckType.Click;
      this.lbl_name.text = ItemData.getItemNameByJson(reward);
    }
    timers.once(REWARD_DELAY_MS, this, this.endFlip);
  }

  private endFlip(): void {
    showHeldReward('dungeonPokerData');
    R.notifyView(EEvent.DungeonPoker_CardOpen);
  }
}
