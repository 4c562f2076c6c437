import { ActExchangeData } from '#app/data/ActExchangeData';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { ExchangeOffer } from './ExchangeActivityItem';
import { TradePage } from './TradePage';

/** The holiday exchange: several costs for a reward. */
export class ExchangeActivityView extends TradePage<Cfg<'HolidayForCfg'>> {
  protected readonly updateEvent = EEvent.Activity_Exchange;
  protected readonly descStyle = ['#f8f3ee', '#101524', 113] as const;

  protected listItems(): ExchangeOffer[] {
    return ActExchangeData.getExchangeData().flatMap(data => {
      const config = this.activityConfig?.[data.id];
      return config ? [{ data, config }] : [];
    });
  }
}
