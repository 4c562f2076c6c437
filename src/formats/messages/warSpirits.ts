/** The war spirits, worn or not. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { Data } from './shared';

export const WarSpiritInfo = record('WarSpiritInfo', {
  id: [1, 'int64'],
  /** Its row in the table. */
  tid: [2, 'int32'],
  baptize: [3, 'int32'],
  /** A hero wears it. */
  use: [4, 'bool'],
  extraAttr: [5, Data, 'list'],
  restitution: [6, 'int32'],
});
export type WarSpiritInfo = Shape<typeof WarSpiritInfo>;

const warSpirits = messages({
  [ProtoDef.onWarSpiritPackageReq_1362001]: {
    request: {},
    response: { warSpirit: [1, WarSpiritInfo, 'list'], isEnd: [2, 'bool'] },
  },
  [ProtoDef.onUpdateWarSpiritResp_1362004]: { response: { warSpirit: [1, WarSpiritInfo, 'list'] } },
  [ProtoDef.onGetWarSpiritResp_1362005]: { response: { warSpirit: [1, WarSpiritInfo, 'list'] } },
  [ProtoDef.onCostWarSpiritResp_1362006]: { response: { warSpirit: [1, WarSpiritInfo, 'list'] } },
});
export default warSpirits;

declare module '../messages' {
  interface Messages extends Described<typeof warSpirits> {}
}
