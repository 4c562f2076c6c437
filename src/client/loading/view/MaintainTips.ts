import type { Handler } from '#engine';
import type { Nodes } from '#generated/nodes';
import { _ATools } from '../../tools/_ATools';
import { TUtils } from '../../tools/TUtils';
import { Overlay } from './Overlay';

export interface MaintainTips extends Nodes<'a__client/MaintainTips'> {}

/** The maintenance notice of a server. */
export class MaintainTips extends Overlay {
  private clicked: Handler | null = null;

  override onCreate(): void {
    super.onCreate();
    this.btn_sure.on('click', this, this.onSure);
  }

  showTips(text = ''): void {
    TUtils.setRichHtml(this.lbl_tips, text);
  }

  setClickCB(target: unknown, callback: () => void): void {
    this.clicked = _ATools.handler2(target, callback);
  }

  private onSure(): void {
    this.hide();
    this.clicked?.run();
  }
}
