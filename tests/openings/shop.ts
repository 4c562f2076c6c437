import { ShopData } from '#app/data/ShopData';
import { C, rowsOf } from '#core/config/C';
import { EFuncType } from '#enums/EFuncType';
import { ShopLimit } from '#enums/shop';
import type { Openings } from '.';

/** Always on sale, and bought without a question. */
const unlimited = () => rowsOf(C.ShopGoodsCfg).find(({ limit, proBox }) => limit === ShopLimit.None && !proBox)!;

export default {
  ShopBuyTips: () => ({ goodsId: unlimited().id, goodsNum: 5 }),
  ShopMainView: () => {
    const { id, type } = unlimited();
    ShopData.setData([{ type, msgGoods: [{ id, surBuyNum: 1 }] }]);
    return { funId: EFuncType.Sacred_Shop };
  },
  ShopUpgradeView: () => {
    ShopData.marketLv = 1;
  },
} satisfies Openings;
