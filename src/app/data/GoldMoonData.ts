import { fresh } from '#core/utils/fresh';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EFuncType } from '#enums/EFuncType';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { RedPointData } from './RedPointData';

/** The gold card. */
export class GoldMoonData {
  static activation = false;
  /** The rewards still to come. */
  static surplusRecNum = 0;
  static isUsePush = false;

  static readonly clear = fresh(GoldMoonData);

  static init(): void {
    RedPointData.register(EFuncType.GoldMoon, GoldMoonData, GoldMoonData.isRedPoint);
  }

  static setData({ msgGoldCardData: card }: Reply<ProtoDef.onGoldCardReq>): void {
    GoldMoonData.activation = card.activation;
    GoldMoonData.surplusRecNum = card.surplusRecNum;
  }

  static isRedPoint(): boolean {
    return !GoldMoonData.activation && !LocalSaveData.getDayLimit(EFuncType.GoldMoon);
  }
}
