import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface ActivityRibbon extends Nodes<'activity/base/ActivityRibbon'> {}

/** The title ribbon on a row of an activity's list. */
export class ActivityRibbon extends AComponent {
  set text(text: string) {
    this.m_lblAllTask.text = text;
  }

  set isGold(isGold: boolean) {
    this.img_ribbon.src = PathMgr.getRes(`activity/base/activity_titleBg${isGold ? 'Gold' : ''}.png`);
  }
}
