import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';

/** An amount of diamonds, as a price or as goods. */
export const diamonds = (num: number): GItem => ({ attr: RoleAttrEnum.Diamond, id: 0, num });
