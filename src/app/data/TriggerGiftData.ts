import { C } from '#core/config/C';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { LocalData } from '#core/utils/LocalData';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { discountSettingOf, TriggerGType } from '#enums/offers';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MsgPackData } from '#formats/messages/offers';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';

/** A time gift opens the window at the login on so many days at most. */
const MAX_POP_UP_DAYS = 3;

const hasRow = ({ id }: MsgPackData): boolean => Boolean(C.SparkGiftCfg[id]);
const typeOf = ({ id }: MsgPackData): number => C.SparkGiftCfg[id]?.type ?? 0;

/** The local key of a time gift's pop-up counter. Its value is "<time of the last count>_<count>". */
function counterKey({ id }: MsgPackData): string {
  const { startTime, endTime } = C.SparkGiftCfg[id]!;
  return `Trigger_${id}_${startTime}_${endTime}_${RoleData.rid}`;
}

function readCounter(gift: MsgPackData): { count: number; isCountedToday: boolean } {
  const [time, count] = LocalData.getData(counterKey(gift)).split('_').map(Number);
  return { count: count || 0, isCountedToday: time > 0 && TimeUtils.isSameDay(time) };
}

/** The gifts that the server has triggered for the player. A gift without its table row is left out. */
export class TriggerGiftData {
  /** By id. */
  static giftMap: Record<number, MsgPackData> = {};
  /** Triggered, and not popped up yet; the oldest first. */
  static newGifts: MsgPackData[] = [];
  /** How many grow gifts were triggered. */
  static triggerNum = 0;
  /** The login's pop-up has been decided. */
  static isFirstPop = false;
  /** The gift whose end the main screen's button counts down to. */
  static curTimeGift: MsgPackData | null = null;
  /** Whether that button shines. */
  static readonly isShowActEff = true;

  static readonly clear = fresh(TriggerGiftData);

  static setData(list: readonly MsgPackData[]): void {
    TriggerGiftData.giftMap = {};
    for (const gift of list.filter(hasRow)) TriggerGiftData.store(gift);
  }

  /** Stores a push, and returns the gifts that are new or were triggered again. */
  static updateGift({ msgPackData, triggerNum }: Reply<ProtoDef.TriggerGiftUpdateResp>): MsgPackData[] {
    TriggerGiftData.triggerNum = triggerNum;
    const gifts = msgPackData.filter(hasRow);
    const added = gifts.filter(({ id, buyNum }) => (TriggerGiftData.getGift(id)?.buyNum ?? Infinity) > buyNum);
    TriggerGiftData.newGifts.push(...added);
    for (const gift of gifts) TriggerGiftData.store(gift);
    return added;
  }

  private static store(gift: MsgPackData): void {
    TriggerGiftData.giftMap[gift.id] = gift;
    TriggerGiftData.registerRed(gift.id);
  }

  static deleteGift(id: number): void {
    delete TriggerGiftData.giftMap[id];
  }

  /** Drops the expired gifts. */
  static clearDeletGift(): void {
    for (const gift of Object.values(TriggerGiftData.giftMap))
      if (TriggerGiftData.isOutDate(gift)) TriggerGiftData.deleteGift(gift.id);
  }

  static getGift(id: number): MsgPackData | undefined {
    return TriggerGiftData.giftMap[id];
  }

  /** The live gifts by ascending id, also those that are sold out. */
  static showGifts(): MsgPackData[] {
    return Object.values(TriggerGiftData.giftMap).filter(gift => !TriggerGiftData.isOutDate(gift));
  }

  /** The live gifts in the window's order: time, level, grow. */
  static get sortedGifts(): MsgPackData[] {
    return TriggerGiftData.showGifts().sort((a, b) => typeOf(b) - typeOf(a));
  }

  // --- One gift; times in seconds ----------------------------------------------------------

  static endOf({ id, triggerTime }: MsgPackData): number {
    return triggerTime + (C.SparkGiftCfg[id]?.time ?? 0);
  }

  static discountEndOf(gift: MsgPackData): number {
    return gift.triggerTime + setting(discountSettingOf(typeOf(gift)));
  }

  static isOutDate(gift: MsgPackData): boolean {
    return TriggerGiftData.endOf(gift) <= TimeUtils.getServerTime();
  }

  static isOutNum({ id, buyNum }: MsgPackData): boolean {
    return buyNum >= (C.SparkGiftCfg[id]?.limit ?? 0);
  }

  /** The end of the gift that ends first; 0 without one. It stays that gift's while it lives. */
  static giftEndTime(): number {
    const { endOf, curTimeGift } = TriggerGiftData;
    const live = TriggerGiftData.showGifts();
    const gift =
      live.find(({ id }) => id === curTimeGift?.id) ?? live.sort((a, b) => endOf(a) - endOf(b) || b.id - a.id)[0];
    TriggerGiftData.curTimeGift = gift ?? null;
    return gift ? endOf(gift) : 0;
  }

  // --- Pop-ups -----------------------------------------------------------------------------

  /** Takes the newest new gift that is still live. */
  static getNewGift(): MsgPackData | undefined {
    const live = TriggerGiftData.showGifts();
    TriggerGiftData.newGifts = TriggerGiftData.newGifts.filter(gift => live.some(({ id }) => id === gift.id));
    return TriggerGiftData.newGifts.pop();
  }

  static clearNewGift(): void {
    TriggerGiftData.newGifts = [];
  }

  static removeNewGift(id: number): void {
    TriggerGiftData.newGifts = TriggerGiftData.newGifts.filter(gift => gift.id !== id);
  }

  private static get uncountedTimeGifts(): MsgPackData[] {
    return TriggerGiftData.showGifts().filter(
      gift => typeOf(gift) === TriggerGType.Time && !readCounter(gift).isCountedToday,
    );
  }

  /** Whether a time gift may open the window at this login. */
  static isHTimeGift(): boolean {
    return TriggerGiftData.uncountedTimeGifts.some(gift => readCounter(gift).count < MAX_POP_UP_DAYS);
  }

  /** Counts today for each time gift. */
  static saveTimeLocal(): void {
    for (const gift of TriggerGiftData.uncountedTimeGifts)
      LocalData.setData(counterKey(gift), `${TimeUtils.getServerTime()}_${readCounter(gift).count + 1}`);
  }

  // --- Red points --------------------------------------------------------------------------

  static redKey(id: number): string {
    return `${EFuncType.TriggerGift}_${id}`;
  }

  static registerRed(id: number): void {
    const isAnyOnSale = () => TriggerGiftData.showGifts().some(gift => !TriggerGiftData.isOutNum(gift));
    RedPointData.register(TriggerGiftData.redKey(id), {}, isAnyOnSale);
  }
}
