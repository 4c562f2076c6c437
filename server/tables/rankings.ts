import { EFuncType } from '#enums/EFuncType';
import { RankFuncType, RankListType } from '#enums/rank';
import { stageId } from '#formats/stage';
import { diamonds } from './give';
import type { Seeds } from './seeds';

const { ThresHold, Tower, RoleLevel, EternityTower } = EFuncType;

const tab = (id: number, funId: EFuncType, type = 0) => ({
  id,
  listType: RankListType.Current,
  funId,
  type,
  order: id * 10,
});

/** Each goal is its value and the role level from which it is listed. */
const milestones = (funId: EFuncType, type: RankFuncType, des: string, goals: readonly (readonly number[])[]) =>
  goals.map(([value, showLv], i) => ({
    id: type * 100 + i,
    listType: RankListType.Milestone,
    funId,
    type,
    value,
    reward: [diamonds(30 + 10 * i)],
    order: type * 10,
    showLv,
    des,
  }));

const rankings: Seeds = {
  ListRewardCfg: [
    tab(1, ThresHold, RankFuncType.ThresHold),
    tab(2, Tower, RankFuncType.Tower),
    tab(3, EFuncType.EMengDiGong, RankFuncType.EMengDiGong),
    tab(4, EFuncType.JJC_ARENA, RankFuncType.JJC),
    tab(5, RoleLevel, RankFuncType.RoleLevel),
    tab(6, EternityTower),
    tab(7, EFuncType.WarSpiritRisk),
    ...milestones(
      ThresHold,
      RankFuncType.ThresHold,
      '通关战役第%s章',
      [1, 2, 3, 4, 5, 6].map(chapter => [stageId(chapter, 10), chapter * 10 - 2]),
    ),
    ...milestones(
      Tower,
      RankFuncType.Tower,
      '通关无尽之塔第%s层',
      [20, 50, 100, 150, 200, 300, 400, 500].map((floor, i) => [floor, 14 + i * 10]),
    ),
    ...milestones(
      EFuncType.EMengDiGong,
      RankFuncType.EMengDiGong,
      '通关噩梦地宫第%s关',
      [10, 20, 30, 40, 50, 60].map((copyId, i) => [copyId, 40 + i * 12]),
    ),
    ...milestones(
      RoleLevel,
      RankFuncType.RoleLevel,
      '角色达到%s级',
      [20, 40, 60, 80, 100, 120].map(level => [level, level - 10 - level / 10]),
    ),
  ],
};

export default rankings;
