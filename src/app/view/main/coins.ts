import { GameConst } from '#client/GameConst';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { EFuncType } from '#enums/EFuncType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { type Coin, isSold } from './MainCoinItem';

export type CoinEntry = Pick<Coin, 'attr' | 'id'>;

/** What brings more of a currency. */
const SOURCES: Partial<Record<RoleAttrEnum, EFuncType>> = {
  [RoleAttrEnum.Gold]: EFuncType.MidaTouch,
  [RoleAttrEnum.Diamond]: EFuncType.Charge,
};
/** How a function shows something that the player owns. */
export const coinOf = ({ attr, id }: CoinEntry, func = 0): Coin => ({
  attr,
  id,
  showAdd: mayAdd(attr, id),
  curFunId: func,
  openFunId: SOURCES[attr],
});

function mayAdd(attr: RoleAttrEnum, id: number): boolean {
  switch (attr) {
    case RoleAttrEnum.Prop:
      if (!C.PropCfg[id]) sayError('找不到对应道具顶部资源配置', id);
      return isSold(id);
    case RoleAttrEnum.Diamond:
      return GameConst.isPay();
    default:
      return true;
  }
}
