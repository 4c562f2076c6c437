/** The bounty board. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const MsgPartakeHero = record('MsgPartakeHero', {
  heroId: [1, 'int64'],
  cardId: [2, 'int32'],
  /** The level at which the hero was sent. */
  lv: [3, 'int32'],
});
export type MsgPartakeHero = Shape<typeof MsgPartakeHero>;

export const MsgPubTask = record('MsgPubTask', {
  id: [1, 'int64'],
  rid: [2, 'int64'],
  /** The row of `BouMisCfg`. */
  taskId: [3, 'int32'],
  msgPartakeHero: [4, MsgPartakeHero, 'list'],
  /** Pinned by the player, or started. */
  locking: [5, 'bool'],
  /** In seconds; 0 before the start. */
  endTime: [6, 'int32'],
});
export type MsgPubTask = Shape<typeof MsgPubTask>;

const tasks = { msgPubTask: [1, MsgPubTask, 'list'] } as const;
const oneId = { id: [1, 'int64'] } as const;
const ids = { id: [1, 'int64', 'list'] } as const;

const bounty = messages({
  [ProtoDef.onXSTask]: { request: {}, response: tasks },
  [ProtoDef.onXSAccept]: {
    request: { ...oneId, hero: [2, 'int64', 'list'] },
    response: { msgPubTask: [1, MsgPubTask] },
  },
  /** The reply holds only the new tasks. */
  [ProtoDef.onXSTaskAdd]: { request: { useType: [1, 'int32'], number: [2, 'int32'] }, response: tasks },
  [ProtoDef.onXSTaskLock]: { request: oneId, response: oneId },
  [ProtoDef.onXSTaskOpen]: { request: oneId, response: oneId },
  [ProtoDef.onXSTaskUpdate]: { request: {}, response: tasks },
  // These four name the tasks that leave the board. The reward comes before the reply.
  [ProtoDef.onXSTaskSpeedOne]: { request: oneId, response: oneId },
  [ProtoDef.onXSTaskSpeedAll]: { request: {}, response: ids },
  [ProtoDef.onXSTaskSubOne]: { request: oneId, response: oneId },
  [ProtoDef.onXSTaskSubAll]: { request: {}, response: ids },
});
export default bounty;

declare module '../messages' {
  interface Messages extends Described<typeof bounty> {}
}
