import { EFuncType } from '#enums/EFuncType';
import { RankFuncType } from '#enums/rank';
import { TowerType } from '#enums/tower';
import type { Openings } from '.';

export default {
  TowerInfoView: () => ({ lv: 1, type: TowerType.Endless }),
  TowerEternityInfoView: () => ({ lv: 1 }),
  TowerAchView: () => ({ type: TowerType.Endless }),
  TowerReward: () => 10,
  TowerFriendView: () => 10,
  TowerVideoView: () => 1,
  CurRankView: () => ({ funcType: EFuncType.Tower }),
  HistoryRankView: () => ({ funcType: EFuncType.Tower }),
  HistoryRoleRank: () => ({ type: RankFuncType.Tower, subtype: 20 }),
} satisfies Openings;
