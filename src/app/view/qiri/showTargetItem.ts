import { ItemData } from '#app/data/ItemData';
import { PClkSource } from '#enums/ItemEnums';
import type { GItem } from '#formats/records';

/** Opens a reward's tip. From this source, a gift's tip lists its contents. */
export const showTargetItem = ({ attr, id }: GItem): void => ItemData.showItemInfo(attr, id, 0, PClkSource.QiriTarget);
