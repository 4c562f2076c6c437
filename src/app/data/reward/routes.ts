import { PopUpMgr } from '#app/manager/PopUpMgr';
import { sayError } from '#core/common/log';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { RewardType as T } from '#enums/RewardType';
import { RewardShowData } from '../RewardShowData';
import { isShownElsewhere } from './prepare';
import type { RewardRecord } from './record';

// Shows or holds a reward.

type Route = (record: RewardRecord) => void;

export const tableOf = ({ awards, type }: RewardRecord) => ({ rewData: structuredClone(awards), rewardType: type });

/** The reward must not interrupt a battle, and a second window of the same scene would be dropped while one is loading. */
const show: Route = record => {
  if (isShownElsewhere(record.awards)) return;
  if (PopUpMgr.isBusy) RewardShowData.queue(record);
  else RewardShowData.showDefaultReward(record);
};
const showCards: Route = record => R.notifyView(EEvent.RewCallHero, tableOf(record));
const float: Route = record => R.notifyView(EEvent.AwardMsgTips, tableOf(record));
const showNothing: Route = () => {};

/** The fields that hold a reward for its feature. */
type Slot =
  | 'fightRewData'
  | 'dungeonPokerData'
  | 'dungeonPasslvData'
  | 'dungeonAutoSweep'
  | 'guildExploreSweep'
  | 'heroComposeData'
  | 'fountainRewData';
const keep =
  (slot: Slot): Route =>
  record => {
    RewardShowData[slot] = record;
  };

const showWithCard: Route = record => {
  ports.requests.monthCards();
  show(record);
};
const showWithPurse: Route = record => {
  R.notifyView(EEvent.onPropertyUpdate, {});
  showWithCard(record);
};

const each = (types: readonly T[], route: Route) => Object.fromEntries(types.map(type => [type, route]));

const ROUTES: Partial<Record<T, Route>> = {
  ...each([T.HERO_HANDBOOK, T.GOLD_FREE, T.GOLD_RMB, T.FunTips, T.XSTask], float),
  ...each([T.SUMMON_N_HERO, T.SUMMON_H_HERO, T.SUMMON_L_HERO], showCards),
  [T.SUMMON_O_HERO]: record => R.notifyView(EEvent.RewComReward, tableOf(record)),
  [T.COMPOSE_HERO]: keep('heroComposeData'),
  [T.AutoDecmpose]: record => RewardShowData.showDecomposeRew(record),
  [T.FOUNTAIN]: keep('fountainRewData'),
  [T.Lottery](record) {
    RewardShowData.lotteryRewData = record;
    RewardShowData.showLotteryRew();
  },
  [T.WarSpiritPray](record) {
    RewardShowData.wsPrayRewData = record;
    RewardShowData.showWarSpiritPrayRew();
  },
  ...each(
    [
      T.DUNGEON_FIGHT,
      T.TeamCopy,
      T.SUPERTASK_REWARD,
      T.TEAMTASK_REWARD,
      T.TOWER_1,
      T.WORLDBOSS_1,
      T.Act6210,
      T.Act6222,
      T.DAILY_GOLD,
      T.DAILY_UPGRADE,
      T.DAILY_HERO,
      T.DAILY_MING,
      T.EXPLORE_PASS_REWARD,
      T.GUILD_EXPLORE_BATTLE,
      T.GUILD_RISK,
      T.GUILD_BATTLE,
      T.MINE_OCCUPY,
      T.THRESHOLD_Pass,
      T.ShengqiTaskFight,
      T.TowerEternity,
      T.WarSpiritRiskFight,
    ],
    keep('fightRewData'),
  ),
  // Idle earnings have a panel of their own, which takes them first.
  [T.THRESHOLD]: ({ type }) => sayError('看到这个错误表示出问题了', type),
  [T.DUNGEON_POKER]: keep('dungeonPokerData'),
  [T.DUNGEON_PASSLEVEL]: keep('dungeonPasslvData'),
  [T.DUNGEON_AUTOSWEEP]: keep('dungeonAutoSweep'),
  [T.GUILD_EXPLORE_SWEEP]: keep('guildExploreSweep'),
  ...each([T.TEAMTASK_RESET, T.TEAMTASK_DAILY, T.MingOff, T.MingChange, T.Role_LevelUp, T.FRIEND_HEART], showNothing),
  [T.Back_Hero]: record => R.notifyView(EEvent.HeroFallBackSucc, record),
  [T.ItemUsedReward]: record => R.notifyView(EEvent.RewCompose, record),
  ...each([T.DailyGift, T.WEEKGIFT], showWithPurse),
  [T.MOONCARD]: showWithCard,
  [T.CrazyMoon](record) {
    show(record);
    R.notifyView(EEvent.CrazyUnlockReward);
  },
};

export const route: Route = record => (ROUTES[record.type] ?? show)(record);
