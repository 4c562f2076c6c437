import { EFuncType } from '#enums/EFuncType';
import type { Seeds } from '../seeds';

const hints: [picture: string, name: string, funId: EFuncType][] = [
  ['hero', '英雄升级', EFuncType.Hero],
  ['gear', '强化装备', EFuncType.EquipCompose],
  ['summon', '招募英雄', EFuncType.FZ_ZhaoHuan],
  ['first', '首充好礼', EFuncType.FirstCharge],
  ['charge', '充值', EFuncType.Charge],
];

/** What is told when a battle has ended. */
export const outcomes: Seeds = {
  BattleLostTempalte: hints.map(([picture, name, funId], i) => ({
    id: i + 1,
    btn: `tips_${picture}.png`,
    funId,
    name,
  })),
  FightTypeStarCfg: ['战斗胜利', '10回合内获胜', '没有英雄倒下'].map((name, i) => ({ id: i + 1, type: i + 1, name })),
};

export default outcomes;
