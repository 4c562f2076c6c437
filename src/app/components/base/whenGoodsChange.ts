import { ItemModel } from '#app/model/ItemModel';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';

/**
 * For the `reactions()` of whatever shows what the player owns, or colours a price by it. The goods may come while
 * another window covers it.
 */
export const whenGoodsChange = (draw: () => void): Reactions => ({
  [EEvent.onPropertyUpdate]: draw,
  [ItemModel.ItemChange]: draw,
});
