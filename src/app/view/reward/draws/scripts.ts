import type { IconBigButton } from '#app/components/extend/IconBigButton';
import { priceOf } from '#app/data/drawPrices';
import { MatrixData } from '#app/data/MatrixData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { FountainModel } from '#app/model/FountainModel';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { goodsOfSetting, itemOfSetting, setting } from '#core/config/setting';
import { R } from '#core/R';
import { LotterySetting } from '#enums/activityGames';
import { EEvent } from '#enums/event/EEvent';
import { FountainSetting, POOL_PRICES, PoolType } from '#enums/fountain';
import { RewardType } from '#enums/RewardType';
import { priceSetting, SUMMON_PRICES, SummonHeroTimes, SummonHeroType, SummonSetting } from '#enums/summon';
import { PRAY_PRICES } from '#enums/warSpirits';
import type { GItem } from '#formats/records';
import { showPrice } from './showPrice';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.MatrixRecall]: { summonType: SummonHeroType; count: number };
    [EEvent.XKFZOnCall]: number;
    [EEvent.LotteryAgain]: number;
    [EEvent.WarSPiritPrayAgain]: number;
  }
}

/** What the screen of a draw and its result window need to know of it. */
export abstract class DrawScript {
  protected abstract readonly texts: readonly [once: number, ten: number];
  protected bonusSetting?: number;

  /** What so many draws cost the player now. */
  abstract readonly priceOf: (count: number) => GItem | undefined;
  /** Whether the pool's row with this id is a special prize. */
  abstract getShowEff(content?: string): boolean;
  /** Asks the draw's screen to draw again. */
  abstract onBtn(count: number): void;

  /** The item that comes with every draw; it is named in the tip line instead of getting a card or a cell. */
  getExtraRew(): GItem | undefined {
    return this.bonusSetting ? itemOfSetting(this.bonusSetting) : undefined;
  }

  /** A tip line of the draw's own, for so many cells. */
  showExTips(_cells: number): string {
    return '';
  }

  showButtons(once: IconBigButton, ten: IconBigButton): void {
    this.updateFreeCount(once);
    showPrice(ten, this.texts[1], this.priceOf(SummonHeroTimes.TEN));
  }

  /** Shows how many draws are free, or the price of one. */
  private updateFreeCount(once: IconBigButton): void {
    showPrice(once, this.texts[0], this.priceOf(SummonHeroTimes.ONCE), this.freeCount);
  }

  protected get freeCount(): number {
    return 0;
  }
}

class SummonScript extends DrawScript {
  protected readonly texts = [1020006, 1020007] as const;

  constructor(private readonly kind: SummonHeroType) {
    super();
    if (kind === SummonHeroType.HIGH) this.bonusSetting = SummonSetting.HighBonus;
  }

  readonly priceOf = (count: number) => MatrixData.priceOf(this.kind, count);

  override showButtons(once: IconBigButton, ten: IconBigButton): void {
    for (const button of [once, ten]) button.setNormal(this.kind === SummonHeroType.HIGH);
    super.showButtons(once, ten);
  }

  protected override get freeCount(): number {
    return MatrixData.freeCount(this.kind);
  }

  getShowEff(content?: string): boolean {
    return C.HeroSumCfg[Number(content)]?.isLuckyPrize === 1;
  }

  onBtn(count: number): void {
    R.notifyView(EEvent.MatrixRecall, { summonType: this.kind, count });
  }
}

class XKSummonScript extends DrawScript {
  protected readonly texts = [1030002, 1030003] as const;
  protected override readonly bonusSetting = SummonSetting.DirectedBonus;
  readonly priceOf = (count: number) => priceOf(SUMMON_PRICES[SummonHeroType.Dir], count);

  getShowEff(content?: string): boolean {
    return Boolean(C.HeroDirSumCfg[Number(content)]?.isLuckyPrize);
  }

  onBtn(count: number): void {
    R.notifyView(EEvent.XKFZOnCall, count);
  }
}

class FountainScript extends DrawScript {
  protected readonly texts = [1130003, 1130004] as const;

  constructor(private readonly pool: PoolType) {
    super();
    if (pool === PoolType.Common) this.bonusSetting = FountainSetting.CommonBonus;
  }

  readonly priceOf = (count: number) => priceOf(POOL_PRICES[this.pool], count);

  getShowEff(content?: string): boolean {
    return C.WishingWellCfg[Number(content)]?.effect === 1;
  }

  onBtn(count: number): void {
    R.notifyView(this.pool === PoolType.Common ? FountainModel.ComFountainTurn : FountainModel.RareFountainTurn, count);
  }
}

const TEXT_LOTTERY_SCORE = 6209015;

class LotteryRewScript extends DrawScript {
  protected readonly texts = [6209013, 6209014] as const;
  readonly priceOf = (count: number) => priceOf([LotterySetting.CostOnce, LotterySetting.CostTen], count);

  getShowEff(content?: string): boolean {
    return C.BusActDrawCfg[Number(content)]?.effect === 1;
  }

  override showExTips(cells: number): string {
    const score = cells === SummonHeroTimes.TEN ? LotterySetting.ScoreTen : LotterySetting.ScoreOnce;
    return cells ? L.getLanFM(TEXT_LOTTERY_SCORE, setting(score)) : '';
  }

  onBtn(count: number): void {
    R.notifyView(EEvent.LotteryAgain, count);
  }
}

class WarSpiritPrayScript extends DrawScript {
  protected readonly texts = [90911037, 90911038] as const;

  /** Diamonds, unless the player can pay all of the items. */
  readonly priceOf = (count: number) => {
    const [items, diamonds] = PRAY_PRICES.map(prices => goodsOfSetting(priceSetting(prices, count)));
    return (MoneyMgr.checkJsonList(items) ? items : diamonds)[0];
  };

  getShowEff(): boolean {
    return false;
  }

  onBtn(count: number): void {
    R.notifyView(EEvent.WarSPiritPrayAgain, count);
  }
}

export function scriptFor(type: RewardType, pool = PoolType.Common): DrawScript {
  switch (type) {
    case RewardType.SUMMON_N_HERO:
      return new SummonScript(SummonHeroType.COMMON);
    case RewardType.SUMMON_H_HERO:
      return new SummonScript(SummonHeroType.HIGH);
    case RewardType.SUMMON_L_HERO:
      return new SummonScript(SummonHeroType.LOVE);
    case RewardType.SUMMON_O_HERO:
      return new XKSummonScript();
    case RewardType.FOUNTAIN:
      return new FountainScript(pool);
    case RewardType.Lottery:
      return new LotteryRewScript();
    case RewardType.WarSpiritPray:
      return new WarSpiritPrayScript();
    default:
      throw new Error(`reward type ${type} is no draw`);
  }
}
