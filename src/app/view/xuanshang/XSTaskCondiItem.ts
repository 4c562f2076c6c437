import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { BountyConditionType } from '#enums/bounty';
import type { BountyCondition } from '#formats/bounty';
import type { Nodes } from '#generated/nodes';

export interface XSTaskCondiItem extends Nodes<'xuanshang/XSTaskCondiItem'> {}

function pictureOf({ type, value }: BountyCondition): string {
  if (type === BountyConditionType.Star) return PathMgr.getRes('xuanshang/xs_starBg.png');
  return type === BountyConditionType.Camp ? PathMgr.getHeroTeamIcon(value) : PathMgr.getHeroJobIcon(value);
}

/** A condition of a bounty task, ticked while it is met. */
export class XSTaskCondiItem extends AComponent {
  show(condition: BountyCondition, isMet = false): void {
    const { img_icon, lbl_star, img_tick } = this;
    img_icon.src = pictureOf(condition);
    lbl_star.text = condition.type === BountyConditionType.Star ? condition.value : '';
    img_tick.visible = isMet;
  }
}
