import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Seed, Seeds } from './seeds';

type Notice = [id: number, func: F, text: string, jump: EEvent];

/** Push notifications for the device, and the screen that each opens. */
const NOTICES: Notice[] = [
  [2, F.ThresHold, '挂机宝箱已经装满，快回来领取奖励吧', EEvent.HangUpView],
  [4, F.SevenLogin, '新的一天，新的登录好礼', EEvent.SevenLoginViewOpen],
  [5, F.ClassMatrix, '免费召唤已经准备好了', EEvent.MatrixView],
  [6, F.YuanZheng, '虚空远征开启了新的航路', EEvent.EYuanZhengMain],
  [7, F.Dungeon, '血色神殿的大门已经打开', EEvent.DungeonOpen],
  [8, F.WorldBoss, '世界首领苏醒了，集结队伍去讨伐', EEvent.WBossMain],
  [9, F.JJC_CROSS, '新一届跨服赛开始报名了', EEvent.jjc_arena_main],
];

const notices: Seeds = {
  MessagePushCfg: NOTICES.map(
    ([id, funId, desc, jump]): Seed<'MessagePushCfg'> => ({ id, funId, title: '羽沼来信', desc, jump: Number(jump) }),
  ),
};

export default notices;
