import { ports } from '#core/ports';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MonthCard } from '#formats/messages/offers';
import { RedPointData } from './RedPointData';

/** The two month cards. A card is active while its `day` is 0 or more. */
export class MoonCardData {
  /** Card 1, then card 2; empty until the server's reply. */
  static cardData: MonthCard[] = [];
  static isUsePush = false;

  static readonly clear = fresh(MoonCardData);

  static init(): void {
    RedPointData.register(EFuncType.MoonCard, MoonCardData, MoonCardData.isRedPoint);
  }

  static setData({ card }: Reply<ProtoDef.MonthCardInfoResp>): void {
    MoonCardData.cardData = card;
    MoonCardData.isUsePush = false;
    R.notifyView(EEvent.RedCheck, { key: EFuncType.MoonCard, isAll: false });
  }

  static isActive(card: number): boolean {
    return MoonCardData.cardData.some(({ tid, day }) => tid === card && day >= 0);
  }

  /** Red on a card's last day, and before there is data, until the cards have been opened that day. */
  static isRedPoint(): boolean {
    const { cardData } = MoonCardData;
    const wasOpened = LocalSaveData.getDayLimit(EFuncType.MoonCard) > 0;
    if (wasOpened) MoonCardData.isUsePush = false;
    return !wasOpened && (!cardData.length || cardData.some(({ day }) => day === 0));
  }

  /** A card on its last day does not count here. */
  static isBuyAllMoon(): boolean {
    const [first, second] = MoonCardData.cardData;
    return first?.day > 0 && second?.day > 0;
  }
}

ports.monthCards = MoonCardData;
