import type { IconButton } from '#app/components/extend/IconButton';
import { ItemData } from '#app/data/ItemData';
import { RequestGuard } from '#core/net/RequestGuard';
import type { Ladder } from './Ladder';

export const ticketsOwned = ({ ticket }: Ladder): number => ItemData.getItemNum(ticket().attr, ticket().id);

/** A fight button names the ticket once the free fights are used. */
export function showFightCost({ data, ticket }: Ladder, button: IconButton): void {
  if (data.freeFightsLeft > 0) button.hideItem();
  else button.setItemJSON(ticket());
}

/** Goes on to the formation editor; or offers tickets, in the name of `funcId`. */
export function challenge(ladder: Ladder, rid: number, funcId = 0): void {
  // The editor has closed, and the fight that it has started is about to begin.
  if (RequestGuard.isWaiting(ladder.fightRequest)) return;
  const { id, num } = ladder.ticket();
  if (ladder.data.freeFightsLeft > 0 || ticketsOwned(ladder) >= num) ladder.attack(rid);
  else ItemData.QuickBuy(id, funcId);
}
