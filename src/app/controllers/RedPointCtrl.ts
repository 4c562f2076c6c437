import type { RedKey } from '#app/data/RedPointData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { Ctrl } from '#core/Ctrl';
import { C } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.RedCheck]: Check;
    [EEvent.RedChildCheck]: Check;
  }
}

interface Check {
  key: RedKey;
  /** Everything below the key too. */
  isAll?: boolean;
}

/** Checks red points when features and views ask for it. */
export class RedPointCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.RedCheck]: check,
    [EEvent.RedChildCheck]: ({ key }) => RedPointMgr.updateChildRed(key),
    [EEvent.ZeroReset]: RedPointMgr.updateAll,
  };
}

function check({ key, isAll }: Check): void {
  // The checks of all buildings in one frame become one check of the city.
  if (C.FunctionOpenCfg[key]?.parentFunId === EFuncType.MainCity) RedPointMgr.updateRedPoint(EFuncType.MainCity, true);
  else RedPointMgr.updateRedPoint(key, isAll);
}
