import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Seed, Seeds } from './seeds';

type Notice = [id: number, func: F, text: string, jump: EEvent | 0];

/**
 * Push notifications for the device, and the screen that each opens. Those of the expedition and the world boss come when
 * a period ends.
 */
const NOTICES: Notice[] = [
  [2, F.ThresHold, '挂机宝箱已经装满，快回来领取奖励吧', EEvent.HangUpView],
  [4, F.SevenLogin, '新的一天，新的登录好礼', EEvent.SevenLoginViewOpen],
  [5, F.ClassMatrix, '免费召唤已经准备好了', EEvent.MatrixView],
  [6, F.YuanZheng, '这一程虚空远征结束了，来看看新的航路何时开启', EEvent.EYuanZhengMain],
  [7, F.Dungeon, '血色神殿的大门已经打开', EEvent.DungeonOpen],
  [8, F.WorldBoss, '世界首领退去了，来看看它何时再次苏醒', EEvent.WBossMain],
  // No jump leads to this arena.
  [9, F.JJC_CROSS, '新一届跨服赛开始报名了，来竞技场看看吧', 0],
];

const notices: Seeds = {
  MessagePushCfg: NOTICES.map(
    ([id, funId, desc, jump]): Seed<'MessagePushCfg'> => ({ id, funId, title: '羽沼来信', desc, jump: Number(jump) }),
  ),
};

export default notices;
