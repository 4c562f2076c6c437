import { type Callback, callBack, later, Skeleton } from '#engine';

/** A skeleton with callbacks for the end of its load and of its clips. */
export class ASkeleton extends Skeleton {
  private _playEnd: Callback<[ASkeleton]> = null;
  /** The last load: an earlier one is no longer waited for. */
  private waiting: object | null = null;

  load(address: string, handler: Callback<[ASkeleton]> = null): void {
    const waiting = {};
    const arrived = () => {
      if (this.waiting === waiting) callBack(handler, this);
    };
    this.waiting = waiting;
    if (this.isLoaded && this.src === address) later.call(waiting, arrived);
    else this.once('loaded', waiting, arrived);
    this.src = address;
  }

  /** Called at each end of a clip that plays once. */
  setPlayEnd(handler: Callback<[ASkeleton]>): void {
    this._playEnd = handler;
    this.on('completed', this, this.onCompleted);
  }

  private onCompleted(): void {
    callBack(this._playEnd, this);
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.waiting = null;
  }
}
