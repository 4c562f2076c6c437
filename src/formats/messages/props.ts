/** The props in the bag. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const PropAptitude = record('PropAptitude', { aptidude: [1, 'int32'], value: [2, 'int32'] });
export type PropAptitude = Shape<typeof PropAptitude>;

/** A stack of props, or a single one that cannot be stacked. */
export const GProp = record('GProp', {
  propCode: [1, 'int64'],
  propId: [2, 'int32'],
  num: [3, 'int64'],
  aptidude: [4, PropAptitude, 'optional list'],
  /** In seconds; 0 for ever. */
  overDueTime: [5, 'int32'],
  isLock: [6, 'int32'],
  /** The sender's name. */
  sendRname: [7, 'string'],
});
export type GProp = Shape<typeof GProp>;

/** What is taken from a stack: the first fields of a `GProp`. */
export const PropChange = record('PropChange', { propCode: [1, 'int64'], propId: [2, 'int32'], num: [3, 'int64'] });
export type PropChange = Shape<typeof PropChange>;

const used = {
  configId: [3, 'int32'],
  propCode: [4, 'int64'],
  num: [5, 'int32'],
  misc: [6, 'int32', 'optional'],
  /** Of a gift to choose from: the places of the chosen entries. */
  selects: [7, 'int32', 'list'],
} as const;

const sold = { propCode: [1, 'int64'], num: [2, 'int32'] } as const;

const props = messages({
  [ProtoDef.onLoadProp]: { response: { list: [1, GProp, 'list'], isEnd: [2, 'bool'] } },
  /** Here `num` is what was gained, not the whole stack. */
  [ProtoDef.onAddProp]: { response: { list: [1, GProp, 'list'] } },
  [ProtoDef.onSubProp]: { response: { list: [1, PropChange, 'list'] } },
  [ProtoDef.onUseProp]: { request: { ...used, platformType: [8, 'int32', 'optional'] }, response: used },
  [ProtoDef.onRemoveTimeItem]: { request: { propCode: [1, 'int64', 'list'] }, response: { result: [1, 'bool'] } },
  [ProtoDef.onSealProp]: { request: sold, response: sold },
  [ProtoDef.onQuickItemBuy]: { request: { itemId: [1, 'int32'], num: [2, 'int32'] }, response: {} },
  [ProtoDef.onSendProp]: {
    request: {
      /** A `GiftTarget`. */
      type: [1, 'int32'],
      propCode: [2, 'int64'],
      rid: [3, 'int64', 'optional'],
    },
    response: {},
  },
  [ProtoDef.onGetSendProp]: { request: { propCode: [1, 'int64'] }, response: {} },
});
export default props;

declare module '../messages' {
  interface Messages extends Described<typeof props> {}
}
