/** The totems and their talents. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const Passive = record('Passive', {
  /** Which talent, from 1. */
  order: [1, 'int32'],
  level: [2, 'int32'],
});
export type Passive = Shape<typeof Passive>;

export const Totem = record('Totem', { id: [1, 'int32'], activeLv: [2, 'int32'], passives: [3, Passive, 'list'] });
export type Totem = Shape<typeof Totem>;

const totems = messages({
  [ProtoDef.onTotemListReq]: { request: {}, response: { totems: [1, Totem, 'list'] } },
  [ProtoDef.onUpTotemReq]: { request: { id: [1, 'int32'] }, response: Totem.fields },
  [ProtoDef.onUpTotemPassiveReq]: {
    request: { id: [1, 'int32'], order: [2, 'int32'] },
    response: { id: [1, 'int32'], order: [2, 'int32'], level: [3, 'int32'] },
  },
  [ProtoDef.onTotemRebirthReq]: { request: { id: [1, 'int32'] }, response: { id: [1, 'int32'] } },
  [ProtoDef.onShowTotemReq]: { request: { id: [1, 'int32'] }, response: { id: [1, 'int32'] } },
  /** The highest totem that was ever put into a formation; 0 only asks. */
  [ProtoDef.onTotemRecordReq_1200006]: { request: { id: [1, 'int32'] }, response: { id: [1, 'int32'] } },
});
export default totems;

declare module '../messages' {
  interface Messages extends Described<typeof totems> {}
}
