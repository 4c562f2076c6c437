import { EFuncType } from '#enums/EFuncType';
import type { Seeds } from '../seeds';

const hints: [picture: string, name: string, funId: EFuncType][] = [
  ['hero', '英雄升级', EFuncType.Hero],
  ['gear', '合成装备', EFuncType.EquipCompose],
  ['summon', '召唤英雄', EFuncType.FZ_ZhaoHuan],
  ['first', '首充好礼', EFuncType.FirstCharge],
  ['charge', '充值', EFuncType.Charge],
];

/** `FightTypeStarCfg.type`. Every star needs the victory; the row's `value` is the limit. */
export enum StarRule {
  Win = 1,
  MaxRounds = 2,
  MaxFallen = 3,
}

/** Texts for the result screen. */
const outcomes: Seeds = {
  BattleLostTempalte: hints.map(([picture, name, funId], i) => ({
    id: i + 1,
    btn: `tips_${picture}.png`,
    funId,
    name,
  })),
  FightTypeStarCfg: [
    { id: 1, type: StarRule.Win, name: '战斗胜利' },
    { id: 2, type: StarRule.MaxRounds, value: 10, name: '10回合内获胜' },
    { id: 3, type: StarRule.MaxFallen, value: 0, name: '没有英雄倒下' },
  ],
};

export default outcomes;
