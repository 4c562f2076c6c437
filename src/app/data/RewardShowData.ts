import { PopUpMgr } from '#app/manager/PopUpMgr';
import { takeFirst } from '#app/utils/records';
import { setting } from '#core/config/setting';
import type { Bodies } from '#core/notifications';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { EEvent } from '#enums/event/EEvent';
import { EAwardTitileType, RewardType as T } from '#enums/RewardType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { Setting } from '#enums/settings';
import { PanelType } from '#enums/view';
import type { Cfg, GItem } from '#formats/records';
import { HeroData } from './HeroData';
import { getStarByCardId } from './hero/cards';
import { isShownElsewhere, prepareReward, sortReward, splitWarSpirit } from './reward/prepare';
import type { RewardRecord } from './reward/record';
import { route, tableOf } from './reward/routes';

/** The star from which a hero is rare. */
const RARE_STAR = 5;

/** Reward types that arrive in the background, and are queued. */
const WAITING: ReadonlySet<T> = new Set([
  T.QuickRisk,
  T.VIP_INTEGRAL,
  T.THRESHOLD,
  T.DUNGEON_POKER,
  T.Back_Hero,
  T.ItemUsedReward,
  T.CrazyMoonRew,
  T.Lottery,
  T.LotteryExReward,
  T.LevelUpAdvRew,
  T.WarSpiritPray,
]);

type Held = RewardRecord | null;

/** Routes each reward: shown at once, queued, or held until its feature shows it. */
export class RewardShowData {
  /** Queued rewards. */
  static allRewData: RewardRecord[] = [];

  // Held until their feature shows and clears them.
  static fightRewData: Held = null;
  static dungeonPokerData: Held = null;
  static dungeonPasslvData: Held = null;
  static dungeonAutoSweep: Held = null;
  static guildExploreSweep: Held = null;
  static heroComposeData: Held = null;
  static fountainRewData: Held = null;
  static lotteryRewData: Held = null;
  static wsPrayRewData: Held = null;
  static heroResolveData: Held = null;

  /** Rare heroes that are still to be shown one by one. */
  static starHeros: GItem[] = [];

  // What other features want to show between the rewards.
  static levelUp: { isUp: boolean; oldLevel: number; nowLevel: number } | null = null;
  static newTotem: Cfg<'TotemUpCfg'>[] = [];
  static advTotem = 0;
  static newFunData: Bodies[EEvent.FuncNoticeView] | null = null;

  static readonly clear = fresh(RewardShowData);

  static readonly sortReward = sortReward;
  static readonly splitWarSpirit = splitWarSpirit;

  // --- A fresh reward ----------------------------------------------------------------------

  static setAllRewData(record: RewardRecord): void {
    prepareReward(record);
    if (!record.awards.length) return;
    if (record.type === T.THRESHOLD) R.notifyView(EEvent.HangUpOpenBox);
    if (!RewardShowData.isInPop(record)) {
      RewardShowData.setRewData(record);
      return;
    }
    if (record.type === T.ItemUsedReward) {
      R.notifyView(EEvent.CloseCallView);
      RewardShowData.checkHeros(record);
    }
    RewardShowData.queue(record);
  }

  static queue(record: RewardRecord): void {
    RewardShowData.allRewData.push(record);
    PopUpMgr.addPopPanel(record.type === T.THRESHOLD ? PanelType.HangUpReward : PanelType.Reward);
  }

  static isInPop({ type, awards }: RewardRecord): boolean {
    if (!awards.length || isShownElsewhere(awards)) return false;
    return WAITING.has(type) || awards[0].item.attr === Kind.Vip;
  }

  /** Shows a reward, or keeps it for the feature that does. */
  static setRewData(record: RewardRecord): void {
    RewardShowData.allRewData = RewardShowData.allRewData.filter(other => other !== record);
    if (record.type === T.DUNGEON_POKER) RewardShowData.dropNextCardReward();
    route(record);
  }

  /** Only one card reward can be held. Of two that wait, the first stays; the second shows on its card alone. */
  private static dropNextCardReward(): void {
    takeFirst(RewardShowData.allRewData, ({ type }) => type === T.DUNGEON_POKER);
  }

  // --- Rare heroes -------------------------------------------------------------------------

  /** Lets rare heroes be shown one by one, unless there are too many. */
  static checkHeros({ awards }: RewardRecord): boolean {
    const rare = awards
      .map(({ item }) => item)
      .filter(({ attr, id }) => attr === Kind.Hero && getStarByCardId(id) >= RARE_STAR);
    const count = rare.reduce((sum, { num }) => sum + num, 0);
    if (!count || count > setting(Setting.RareHeroesShown)) return false;
    RewardShowData.starHeros = structuredClone(rare);
    RewardShowData.checkStarHeros();
    return true;
  }

  static checkStarHeros(): void {
    if (RewardShowData.starHeros.length) PopUpMgr.addPopPanel(PanelType.StarHeroShow);
  }

  // --- Showing -----------------------------------------------------------------------------

  static showDefaultReward(record: RewardRecord, titleType = EAwardTitileType.GetAward, title = '奖励'): void {
    const { awards, type, sendRname } = record;
    const itemList = awards.map(({ item, content }) =>
      type === T.WarSpiritCompose ? { ...item, propCode: Number(content) } : { ...item },
    );
    R.notifyView(EEvent.AwardTips, { titleType, itemList, title, type, sendRname });
  }

  /** Resolved heroes pay back together, after the summon that they came from. */
  static showDecomposeRew(record?: RewardRecord): void {
    if (record) RewardShowData.heroResolveData = joined(RewardShowData.heroResolveData, record);
    const held = RewardShowData.heroResolveData;
    if (!held?.awards.length || HeroData.isCalling) return;
    RewardShowData.heroResolveData = null;
    RewardShowData.showDefaultReward(held);
  }

  /** Adds the awards of a record to those of another. */
  static addReward(held: RewardRecord, more: RewardRecord): void {
    for (const award of more.awards) {
      const { attr, id, num } = award.item;
      const same = held.awards.find(({ item }) => item.attr === attr && item.id === id);
      if (same) same.item.num += num;
      else held.awards.push(structuredClone(award));
    }
  }

  static showHeroComposeRew(): void {
    const held = RewardShowData.heroComposeData;
    RewardShowData.heroComposeData = null;
    if (held) RewardShowData.showDefaultReward(held, EAwardTitileType.Compose);
  }

  static showFountainRew(pool = 1): void {
    const held = RewardShowData.fountainRewData;
    RewardShowData.fountainRewData = null;
    if (held) R.notifyView(EEvent.RewComReward, { ...tableOf(held), params: { type: pool } });
  }
  static showLotteryRew(): void {
    const held = RewardShowData.lotteryRewData;
    RewardShowData.lotteryRewData = null;
    if (held) R.notifyView(EEvent.RewComReward, tableOf(held));
  }
  static showWarSpiritPrayRew(): void {
    const held = RewardShowData.wsPrayRewData;
    RewardShowData.wsPrayRewData = null;
    if (held) R.notifyView(EEvent.RewComReward, tableOf(held));
  }
}

function joined(held: Held, more: RewardRecord): RewardRecord {
  if (!held) return structuredClone(more);
  RewardShowData.addReward(held, more);
  return held;
}
