import { type ActivityRef, kindRows } from '#app/data/activityRows';
import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';

export interface ActRewardPreview6210 extends Nodes<'activity/a6210/ActRewardPreview6210'> {}

/** What a fight with the activity's boss pays, by its damage. */
export class ActRewardPreview6210 extends AView<ActivityRef> {
  protected override onCreate(): void {
    const { actId, actNum } = this.data;
    this.list.array = kindRows(actId, actNum);
  }
}
