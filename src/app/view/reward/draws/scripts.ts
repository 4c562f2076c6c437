import type { IconBigButton } from '#app/components/extend/IconBigButton';
import { canPay, itemOfSetting, priceOf } from '#app/data/drawPrices';
import { MatrixData } from '#app/data/MatrixData';
import { FountainModel } from '#app/model/FountainModel';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { LotterySetting } from '#enums/activityGames';
import { EEvent } from '#enums/event/EEvent';
import { FountainSetting, POOL_PRICES, PoolType } from '#enums/fountain';
import { RewardType } from '#enums/RewardType';
import { type Prices, SUMMON_PRICES, SummonHeroTimes, SummonHeroType, SummonSetting } from '#enums/summon';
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
  protected abstract readonly prices: Prices;
  /** Shown in place of a price that the player cannot pay. */
  protected secondPrices?: Prices;
  protected bonusSetting?: number;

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
    showPrice(once, this.texts[0], this.priceOf(SummonHeroTimes.ONCE), this.freeCount);
    showPrice(ten, this.texts[1], this.priceOf(SummonHeroTimes.TEN));
  }

  protected get freeCount(): number {
    return 0;
  }

  private priceOf(count: number): GItem | undefined {
    const price = priceOf(this.prices, count);
    return this.secondPrices && !canPay(price) ? priceOf(this.secondPrices, count) : price;
  }
}

class SummonScript extends DrawScript {
  protected readonly texts = [1020006, 1020007] as const;
  protected readonly prices: Prices;

  constructor(private readonly kind: SummonHeroType) {
    super();
    this.prices = SUMMON_PRICES[kind];
    if (kind !== SummonHeroType.HIGH) return;
    this.secondPrices = SUMMON_PRICES[SummonHeroType.DIAMOND];
    this.bonusSetting = SummonSetting.HighBonus;
  }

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
  protected readonly prices = SUMMON_PRICES[SummonHeroType.Dir];
  protected override readonly bonusSetting = SummonSetting.DirectedBonus;

  getShowEff(content?: string): boolean {
    return Boolean(C.HeroDirSumCfg[Number(content)]?.isLuckyPrize);
  }

  onBtn(count: number): void {
    R.notifyView(EEvent.XKFZOnCall, count);
  }
}

class FountainScript extends DrawScript {
  protected readonly texts = [1130003, 1130004] as const;
  protected readonly prices: Prices;

  constructor(private readonly pool: PoolType) {
    super();
    this.prices = POOL_PRICES[pool];
    if (pool === PoolType.Common) this.bonusSetting = FountainSetting.CommonBonus;
  }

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
  protected readonly prices = [620901, 620905] as const;

  getShowEff(content?: string): boolean {
    return C.BusActDrawCfg[Number(content)]?.effect === 1;
  }

  override showExTips(cells: number): string {
    const setting = cells === SummonHeroTimes.TEN ? LotterySetting.ScoreTen : LotterySetting.ScoreOnce;
    return cells ? L.getLanFM(TEXT_LOTTERY_SCORE, ConfigUtils.getGlobalInt(setting) ?? 0) : '';
  }

  onBtn(count: number): void {
    R.notifyView(EEvent.LotteryAgain, count);
  }
}

class WarSpiritPrayScript extends DrawScript {
  protected readonly texts = [90911037, 90911038] as const;
  protected readonly prices = [186111, 186112] as const;
  protected override readonly secondPrices = [186113, 186114] as const;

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
