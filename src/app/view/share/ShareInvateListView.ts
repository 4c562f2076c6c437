import { ShareData } from '#app/data/ShareData';
import type { Nodes } from '#generated/nodes';
import { SharePage } from './SharePage';

export interface ShareInvateListView extends Nodes<'share/ShareInvateListView'> {}

/** The players whom this one has invited. */
export class ShareInvateListView extends SharePage {
  override get copyBox() {
    return this.com_copy;
  }

  show(): void {
    if (ShareData.getShareData()) this.list.update(ShareData.getInvateList());
    this.com_copy.showCode();
  }
}
