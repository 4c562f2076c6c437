import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import { DAILY_GIFT_STEPS } from '#enums/activity';
import type { Nodes } from '#generated/nodes';

export interface DailyGiftStep extends Nodes<'activity/dailyGift/DailyGiftStep'> {}

const LIGHT_SCALE = { plain: 0.48, last: 0.6 };

/** A step on the daily gifts' track. `position` is the last step that is reached, or 0. */
export class DailyGiftStep extends ItemBox<{ step: number; position: number }> {
  private light?: Skeleton;

  protected override dataChanged(): void {
    const { step, position } = this.item;
    const isLast = step === DAILY_GIFT_STEPS;
    const picture = (name: string | number) =>
      PathMgr.getRes(`activity/dailyGift/${position >= step ? 'light' : 'gray'}${name}.png`);
    this.img_number.src = picture(step);
    this.img_step.src = picture(0);
    this.img_prize.src = picture(isLast ? 'Gift' : 'Dia');
    this.img_line.src = picture('Line');
    this.img_line.visible = !isLast;
    this.box_light.visible = step === position;
    if (step !== position) return;
    this.light ??= this.box_light.addChild(new Skeleton(PathMgr.getDragonbone('XuanZhong2')));
    this.light.setScale(isLast ? LIGHT_SCALE.last : LIGHT_SCALE.plain);
    this.light.play(0, true);
  }
}
