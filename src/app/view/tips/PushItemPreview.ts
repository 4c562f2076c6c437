import { AView } from '#core/base/AView';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface PushItemPreview extends Nodes<'tips/PushItemPreview'> {}

/** Lists the items of a reward push under a title. */
export class PushItemPreview extends AView<{ title: string; body: { awards?: readonly { item: GItem }[] } }> {
  override $viewName = 'PushItemPreview';

  protected override onCreate(): void {
    const { title, body } = this.viewInfo!.data!;
    this.popUp.title = title;
    this.list.array = (body.awards ?? []).map(({ item }) => item);
  }
}
