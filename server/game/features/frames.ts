import { ProtoDef } from '#enums/ProtoDef';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { prop } from '../../tables/give';
import type { Feature } from '../feature';
import { pay } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { DAY } from '../time/calendar';

interface Frame {
  id: number;
  /** In seconds. */
  endTime: number;
}

const FOR_EVER = -1;

/** The actions of `FitFrameResp`. */
enum Act {
  Activate = 1,
  Wear = 2,
}

const ownOf = keep('frames', () => ({ list: [] as Frame[] }));

/** Frame 0 means no frame; everybody has it. */
const framesOf = (player: Player): Frame[] => [
  { id: 0, endTime: FOR_EVER },
  ...ownOf(player).list.filter(({ endTime }) => endTime === FOR_EVER || endTime > player.game.now),
];

/** The frame in use. When a limited frame expires, the previous one returns. */
export function shownFrame(player: Player) {
  const role = roleOf(player);
  const frames = framesOf(player);
  if (!frames.some(({ id }) => id === role.showFrame)) role.showFrame = role.defaultFrame;
  const { defaultFrame, showFrame } = role;
  const msgFrame = frames.find(({ id }) => id === showFrame);
  return { defaultFrame, showFrame, ...(msgFrame && { msgFrame }) };
}

function activate(player: Player, id: number) {
  const row = tables.HeadBoxCfg.get(id) ?? refuse(Refusal.BadRequest);
  if (framesOf(player).some(frame => frame.id === id)) refuse(Refusal.Received);
  if (!row.propId) refuse(Refusal.NotReached);
  pay(player, [prop(row.propId)]);
  const endTime = row.time === FOR_EVER ? FOR_EVER : player.game.now + row.time * DAY;
  const msgFrame = { id, endTime };
  const own = ownOf(player);
  own.list = [...own.list.filter(frame => frame.id !== id), msgFrame];
  return { msgFrame };
}

function wear(player: Player, id: number) {
  const frame = framesOf(player).find(one => one.id === id) ?? refuse(Refusal.NotReached);
  const role = roleOf(player);
  role.showFrame = id;
  if (frame.endTime === FOR_EVER) role.defaultFrame = id;
  return shownFrame(player);
}

const frames: Feature = {
  answers: {
    [ProtoDef.FrameDataResp]: player => ({ msgFrame: framesOf(player) }),
    [ProtoDef.FitFrameResp]: (player, { type, id }) => {
      if (type === Act.Activate) return activate(player, id);
      return type === Act.Wear ? wear(player, id) : refuse(Refusal.BadRequest);
    },
  },
};

export default frames;
