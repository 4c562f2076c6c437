import { ItemData } from '#app/data/ItemData';
import { numberFormat } from '#app/utils/numbers';
import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Node } from '#engine';
import { Skeleton, timers } from '#engine';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface RewardBadge extends Nodes<'activity/onlineReward/OnlineRewardIcon'> {}

const GLOW_SCALE = 1.2;

/** Base of the main screen's icons that show one reward, and count down to it. */
export abstract class RewardBadge extends AComponent {
  private glow: Skeleton[] = [];
  private _nextTime = 0;

  /** What it says while the reward is ready. */
  protected abstract readonly readyText: string;

  /** Runs once when a countdown ends. */
  protected onReady(): void {}

  /** `readyTime` is in server seconds. */
  protected showReward(reward: GItem | undefined, readyTime: number): void {
    const { m_ItemIcon, m_lblNum, m_imgColor } = this;
    const quality = reward && ItemData.getItemQuality(reward.attr, reward.id);
    m_ItemIcon.setItemJSON(reward);
    m_ItemIcon.iconStateOnly();
    m_ItemIcon.hideNum();
    m_lblNum.text = reward ? numberFormat(reward.num) : '';
    m_imgColor.src = PathMgr.getItemFrame(quality ? `item_frame_${quality}` : 'item_frame');

    this._nextTime = readyTime;
    timers.clear(this, this.updateTimer);
    if (this.showTime()) timers.loop(1000, this, this.updateTimer);
  }

  private updateTimer(): void {
    if (this.showTime()) return;
    timers.clear(this, this.updateTimer);
    this.onReady();
  }

  /** Returns whether there is time left. */
  private showTime(): boolean {
    const left = this._nextTime - TimeUtils.getServerTime();
    this.m_lblTime.text = left > 0 ? TimeUtils.format(left) : this.readyText;
    if (left > 0) this.removeEff();
    else if (!this.glow.length) this.playEff();
    return left > 0;
  }

  private removeEff(): void {
    for (const light of this.glow.splice(0)) light.destroy();
  }

  private playEff(): void {
    const { m_BoxIcon, effectBox } = this;
    const add = (holder: Node, name: string, lift: number): Skeleton => {
      const light = holder.addChild(new Skeleton(PathMgr.getDragonbone(name)));
      light.moveTo(effectBox.width / 2, effectBox.height / 2 - lift);
      light.setScale(GLOW_SCALE);
      light.play(0, true);
      return light;
    };
    this.glow = [add(m_BoxIcon, 'ZaiXianJiangLi', 5), add(effectBox, 'ZaiXianJiangLiA', 0)];
  }
}
