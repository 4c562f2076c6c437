import { C } from '#app/config/C';
import type { RedKey } from '#app/data/RedPointData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { Ctrl } from '#core/Ctrl';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';

interface Check {
  key: RedKey;
  /** Everything below the key too. */
  isAll?: boolean;
}

/** Checks red points when features and views ask for it. */
export class RedPointCtrl extends Ctrl {
  override registerListens(): readonly string[] {
    return [EEvent.RedCheck, EEvent.RedChildCheck];
  }

  override execute(name: string, { key, isAll }: Check): void {
    if (name === EEvent.RedChildCheck) RedPointMgr.updateChildRed(key);
    // However many buildings ask in one frame, the city is looked through once.
    else if (C.FunctionOpenCfg[key]?.parentFunId === EFuncType.MainCity) {
      RedPointMgr.updateRedPoint(EFuncType.MainCity, true);
    } else RedPointMgr.updateRedPoint(key, isAll);
  }
}
