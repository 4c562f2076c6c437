import { SResultBase } from './SResultBase';

/** One button. After a victory the screen closes by itself. */
export class SResultCom extends SResultBase {
  protected override doStart(): void {
    this.doStyle1();
    if (this.owner.isWin) this.closeSoon();
  }

  protected closeSoon(): void {
    this.countDown(this.owner.btn_sure, () => this.closeView());
  }
  override cancelAutoClose(): void {
    this.stopCount(this.owner.btn_sure);
  }
}
