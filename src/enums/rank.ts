/** What a milestone measures: `ListRewardCfg.type`. */
export enum RankFuncType {
  ThresHold = 1,
  Tower = 2,
  EMengDiGong = 3,
  Hero = 4,
  RoleLevel = 5,
  JJC = 6,
}

/** `ListRewardCfg.listType`. */
export enum RankListType {
  Current = 1,
  Milestone = 2,
}
