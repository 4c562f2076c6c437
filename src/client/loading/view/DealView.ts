import type { Nodes } from '#generated/nodes';
import { GameConst } from '../../GameConst';
import { TUtils } from '../../tools/TUtils';
import { Overlay } from './Overlay';

export interface DealView extends Nodes<'a__client/DealView'> {}

/** The user agreement. */
export class DealView extends Overlay {
  override onCreate(): void {
    super.onCreate();
    TUtils.setRichHtml(this.lbl_tips, GameConst.DealContent);
  }
}
