import { RoleAttrEnum } from './RoleAttrEnum';

/** What a fight costs on the ladder and in the cross-server melee, once the free ones are used. */
export const ARENA_TICKET = { attr: RoleAttrEnum.Prop, id: 11021, num: 1 };

/** The setting with the free ladder fights of a day, and its value where it is 0 or missing. */
export const FREE_FIGHTS_SETTING = 109113;
export const DEFAULT_FREE_FIGHTS = 2;

/** `rewardType` of `PvpRewardCfg`. */
export enum RankRewardType {
  Daily = 1,
  Season = 2,
}

/** As `rankingMax`: the band has no upper end. */
export const LAST_RANK = 999_999;

/** What a fight message carries. */
export enum PkType {
  Fight = 0,
  Replay = 1,
}
