import { ProtoDef } from '#enums/ProtoDef';
import { PlayTimeNotice } from '#enums/playTime';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import type { Player } from '../Player';
import { HOUR, MINUTE } from '../time/calendar';

const REMINDER_SECONDS = 3 * HOUR;

/** Seconds played since the login. A moved clock does not count. */
const played = new WeakMap<Player, number>();

function send(player: Player, isPop: PlayTimeNotice): void {
  const seconds = played.get(player) ?? 0;
  const hours = Math.floor(seconds / HOUR);
  const texts = {
    [PlayTimeNotice.RealName]: '请先完成实名认证',
    [PlayTimeNotice.Reminder]: `你已连续游戏${hours}小时，请注意休息`,
    [PlayTimeNotice.Logout]: '今天的游戏时间已用完，请明天再来',
  };
  player.push(ProtoDef.RolePlayTimeResp, { playtime: Math.floor(seconds / MINUTE), isPop, msg: texts[isPop] });
}

/** Reminds people to rest. There are no minors here, so the other messages come only by command. */
export default {
  enter(player, isReconnect) {
    if (!isReconnect) played.set(player, 0);
  },
  tick(game) {
    for (const player of game.online) {
      const seconds = (played.get(player) ?? 0) + 1;
      played.set(player, seconds);
      if (seconds % REMINDER_SECONDS === 0) send(player, PlayTimeNotice.Reminder);
    }
  },
  commands: {
    playTime: withNumbers((player, kind = PlayTimeNotice.Reminder) => send(player, kind)),
    /** A notice on the device, by a row of `MessagePushCfg`. */
    deviceNotice: (player, id, ...filter) => player.push(ProtoDef.RolePushMessage, { id: Number(id), filter }),
  },
} satisfies Feature;
