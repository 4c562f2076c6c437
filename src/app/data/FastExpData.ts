import { C } from '#core/config/C';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { RedPointData } from './RedPointData';

/** Today's purchases of quick exploration. Both counts are null until the first reply. */
export class FastExpData {
  static curBuyCount: number | null = null;
  /** Purchases left. */
  static fastExpCount: number | null = null;
  /** The server's own red flag counts until the first reply. */
  static isUsePush = true;

  static readonly clear = fresh(FastExpData);

  static init(): void {
    RedPointData.register(EFuncType.FastExp, FastExpData, FastExpData.isRedPoint);
  }

  /** Of the next purchase, in diamonds; undefined while it is unknown, and beyond the last one. */
  static get price(): number | undefined {
    const { curBuyCount } = FastExpData;
    return curBuyCount === null ? undefined : C.FastExpCfg[curBuyCount + 1]?.cost[0]?.num;
  }

  static isRedPoint(): boolean {
    const { price } = FastExpData;
    return price !== undefined && price <= 0;
  }

  static refreshFastExp({ buyNum, surplusBuyNum }: Reply<ProtoDef.AdventureDataResp>): void {
    FastExpData.curBuyCount = buyNum;
    FastExpData.fastExpCount = surplusBuyNum;
    FastExpData.isUsePush = false;
    R.notifyView(EEvent.RedCheck, { key: EFuncType.ThresHold, isAll: true });
  }
}
