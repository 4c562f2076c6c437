import { type Callback, callBack, later, pictures, Skeleton } from '#engine';

/** A skeleton that can wait for extra pictures, and has callbacks for its end. */
export class ASkeleton extends Skeleton {
  private _exResList: readonly string[] = [];
  private _playEnd: Callback<[ASkeleton]> = null;
  private _playStop: Callback<[ASkeleton]> = null;
  /** The last load: an earlier one is no longer waited for. */
  private waiting: { left: number } | null = null;

  /** Pictures that have to be there before the next load counts as done. */
  setExRes(addresses: readonly string[]): void {
    this._exResList = addresses;
  }

  load(address: string, handler: Callback<[ASkeleton]> = null): void {
    const waiting = { left: this._exResList.length + 1 };
    const arrived = () => {
      if (--waiting.left === 0 && this.waiting === waiting) callBack(handler, this);
    };
    this.waiting = waiting;
    for (const extra of this._exResList) pictures.load(extra, waiting, arrived);
    if (this.isLoaded && this.src === address) later.call(waiting, arrived);
    else this.once('loaded', waiting, arrived);
    this.src = address;
  }

  /** Called at each end of a clip that plays once. */
  setPlayEnd(handler: Callback<[ASkeleton]>): void {
    this._playEnd = handler;
    this.on('completed', this, this.onCompleted);
  }

  /** Called whenever it stops, by itself or by `stop()`. */
  setPlayStop(handler: Callback<[ASkeleton]>): void {
    this._playStop = handler;
    this.on('stopped', this, this.onStopped);
  }

  private onCompleted(): void {
    callBack(this._playEnd, this);
  }

  private onStopped(): void {
    callBack(this._playStop, this);
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.waiting = null;
  }
}
