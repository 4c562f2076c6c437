import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';

/** Goods as costs, prices and rewards list them. */
export const give = (attr: RoleAttrEnum, num: number, id = 0): GItem => ({ attr, id, num });

export const gold = (num: number): GItem => give(RoleAttrEnum.Gold, num);
export const diamonds = (num: number): GItem => give(RoleAttrEnum.Diamond, num);
export const prop = (id: number, num = 1): GItem => give(RoleAttrEnum.Prop, num, id);
export const hero = (cardId: number, num = 1): GItem => give(RoleAttrEnum.Hero, num, cardId);

/** A row of `DropCfg` whose goods all drop every time. */
export const certainDrop = (dropId: number, goods: readonly GItem[]) => ({
  dropId,
  dropItems: goods.map(item => ({ ...item, prob: 10_000, activityid: 0 })),
});
