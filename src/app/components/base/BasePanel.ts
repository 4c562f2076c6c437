import { type Callback, callBack, Panel, type ScrollBar } from '#engine';

/** A panel that reports each scroll step before the content moves. */
export class BasePanel extends Panel {
  private _hander: Callback<[value: number, change: number]> = null;

  constructor() {
    super();
    this.on('scroll', this, this.onScroll);
  }

  /** Called for each scroll step with the new value and the change, which is 0 at first. */
  set changeHandler(handler: Callback<[value: number, change: number]>) {
    this._hander = handler;
  }

  private onScroll(value: number, change: number, bar: ScrollBar): void {
    if (bar === this.scrollBar) callBack(this._hander, value, change);
  }

  protected override onDestroy(): void {
    this._hander = null;
  }
}
