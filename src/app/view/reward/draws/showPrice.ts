import type { IconButton } from '#app/components/extend/IconButton';
import { L } from '#core/config/L';
import { subjects } from '#engine';
import type { GItem } from '#formats/records';

const TEXT_FREE = 1020004;

/** Labels a draw button with its text and price, or with the free draws that are left. */
export function showPrice(button: IconButton, textId: number, price: GItem | undefined, freeCount = 0): void {
  button.text = freeCount > 0 ? L.getLanFM(TEXT_FREE, freeCount) : L.getLan(textId);
  const costs = price !== undefined && freeCount <= 0;
  subjects.set(button, costs, costs ? 'decision' : 'plain');
  if (costs) button.setItemJSON(price);
  else button.hideItem();
}
