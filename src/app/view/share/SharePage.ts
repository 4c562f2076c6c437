import { ShareModel } from '#app/model/ShareModel';
import { AComponent } from '#core/component/AComponent';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { ShareCopyComp } from './ShareCopyComp';

/** Base of the invitation window's pages. Each asks for the record when it is first shown. */
export abstract class SharePage extends AComponent {
  /** The box with the player's own code, on the pages that have one. */
  get copyBox(): ShareCopyComp | null {
    return null;
  }

  /** Draws the page from the store. */
  abstract show(): void;

  protected override onCreate(): void {
    ShareModel.ReqShareData();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.Share_Update];
  }

  override handleMessage(_name: string): void {
    this.show();
  }
}
