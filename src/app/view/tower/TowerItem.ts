import { MsgTips } from '#app/components/pop/MsgTips';
import { TowerData } from '#app/data/TowerData';
import { R } from '#core/R';
import type { Pointer, Skeleton } from '#engine';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { TowerType } from '#enums/tower';
import type { Nodes } from '#generated/nodes';
import { showClimber } from './TowerFriendItem';
import { addEffect, loopWhile, TowerRow } from './TowerRow';

export interface TowerItem extends Nodes<'tower/TowerItem'> {}

const TEXT_CLEARED = 1080008;

/** A floor of the endless tower. */
export class TowerItem extends TowerRow {
  protected override readonly doorLightName = 'MenGuang';
  private chest!: Skeleton;

  protected override get cleared(): number {
    return TowerData.curLevel;
  }

  protected override onCreate(): void {
    super.onCreate();
    this.chest = addEffect(this.btn_reward, 'TowerBox');
    this.chest.moveTo(this.btn_reward.width / 2, this.btn_reward.height / 2).setScale(1.5);
    this.com_head.cusClick = HeadClickType.NONE;
    this.btn_reward.on('click', this, (pointer: Pointer) => this.open(EEvent.TowerRewardView, pointer));
    this.box_friend.on('click', this, (pointer: Pointer) => this.open(EEvent.TowerFriendView, pointer));
  }

  protected override dataChanged(): void {
    super.dataChanged();
    const { level } = this;
    const hasChest = TowerData.getAchData(level) !== undefined;
    this.btn_reward.visible = hasChest;
    loopWhile(this.chest, hasChest);
    this.img_tips.visible = level > 0 && level <= this.cleared;
    // The seal makes room for the chest.
    this.img_tips.y = hasChest ? 44 : 116;
    const climber = this.isReached ? TowerData.getTowerFData(level)?.[0] : undefined;
    this.box_friend.visible = climber !== undefined;
    if (climber) showClimber(this, climber);
  }

  private open(name: EEvent.TowerRewardView | EEvent.TowerFriendView, pointer: Pointer): void {
    pointer.stopPropagation();
    R.notifyView(name, this.level);
  }

  protected override onTap(level: number): void {
    if (level <= this.cleared) MsgTips.tipsError2Tag(TEXT_CLEARED);
    else if (this.isCanFigth) R.notifyView(EEvent.TowerInfo, { lv: level, type: TowerType.Endless });
  }
}
