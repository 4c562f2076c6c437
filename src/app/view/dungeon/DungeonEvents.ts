import { DungeonData } from '#app/data/DungeonData';
import { LoginMgr } from '#app/manager/LoginMgr';
import { DungeonModel } from '#app/model/DungeonModel';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { EDungeonEvent } from '#enums/temple';
import type { GItem } from '#formats/records';

export interface LevelEvents {
  event?: readonly number[];
  pokers?: readonly GItem[];
}

/** The queue of what a passed level brought: its merchants one after another, then the card draw. */
export class DungeonEvents {
  private arrEvent: EDungeonEvent[] = [];
  private pokers: readonly GItem[] = [];
  private isAskingMerchant = false;

  /** Replaces the queue, and handles its first event. */
  start({ event = [], pokers = [] }: LevelEvents): void {
    const known = event.filter(kind => kind >= EDungeonEvent.Businessman1 && kind <= EDungeonEvent.Poker);
    this.arrEvent = known.sort((a, b) => a - b);
    this.pokers = pokers;
    this.next();
  }

  /** Does nothing when the queue is empty, as after a purchase in the temple shop. */
  next(): void {
    // Logging out closes the merchant's popup too; nothing may open then.
    if (LoginMgr.isOffLine) return;
    const kind = this.arrEvent.shift();
    if (kind === EDungeonEvent.Poker) R.notifyView(EEvent.DungeonPoker_Open, this.pokers);
    else if (kind !== undefined) this.askMerchant();
  }

  private askMerchant(): void {
    // After a refused use of tokens, the reply would be taken for theirs.
    DungeonData.isITEM_11037 = false;
    this.isAskingMerchant = true;
    OpeningRequests.sendOnce(() => DungeonModel.ReqDungeonMerchant(true));
  }

  onMerchantReply(): void {
    this.isAskingMerchant = false;
    DungeonData.resetBusType();
  }

  /** The request of the shop's goods has the same id, and must not move the queue on. */
  onNoMerchant(): void {
    if (!this.isAskingMerchant) return;
    this.isAskingMerchant = false;
    this.next();
  }
}
