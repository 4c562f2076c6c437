import { fresh } from '#core/utils/fresh';
import type { Exchange } from '#formats/messages/activityExchanges';

/** Which of the sanctuary's exchanges are done. */
export class ActSanctuaryData {
  private static IGSanctuaryDic = new Map<number, Exchange>();

  static readonly clear = fresh(ActSanctuaryData);

  static setSanctuaryDic(exchanges: readonly Exchange[]): void {
    ActSanctuaryData.IGSanctuaryDic = new Map(exchanges.map(exchange => [exchange.id, exchange]));
  }

  static getSanctuaryData(id: number): Exchange | null {
    return ActSanctuaryData.IGSanctuaryDic.get(id) ?? null;
  }

  static updateExchange(id: number): void {
    const exchange = ActSanctuaryData.getSanctuaryData(id);
    if (exchange) exchange.isExchange = true;
  }

  static getIsExchange(id: number): boolean {
    return ActSanctuaryData.getSanctuaryData(id)?.isExchange ?? false;
  }
}
