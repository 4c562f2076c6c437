import { AView } from '#core/base/AView';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { fillCentred } from '../hero/choice/fillCentred';

export interface PushItemPreview extends Nodes<'tips/PushItemPreview'> {}

/** Lists the items of a reward push under a title. */
export class PushItemPreview extends AView<{ title: string; body: { awards?: readonly { item: GItem }[] } }> {
  override $viewName = 'PushItemPreview';

  protected override onCreate(): void {
    const { title, body } = this.data;
    this.popUp.title = title;
    const items = (body.awards ?? []).map(({ item }) => item);
    this.height += fillCentred(this.list, items, { width: 121, height: 121 });
  }
}
