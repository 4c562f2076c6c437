/** Equipment, artifacts and inscriptions that no hero wears. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const EquipBase = record('EquipBase', { equipId: [2, 'int32'], num: [3, 'int32'] });
export type EquipBase = Shape<typeof EquipBase>;

export const EquipInfo = record('EquipInfo', { id: [1, 'int64'], equip: [2, EquipBase] });
export type EquipInfo = Shape<typeof EquipInfo>;

export const ChuringaBase = record('ChuringaBase', { churingaId: [2, 'int32'], num: [3, 'int32'] });
export type ChuringaBase = Shape<typeof ChuringaBase>;

export const ChuringaInfo = record('ChuringaInfo', { id: [1, 'int64'], churinga: [2, ChuringaBase] });
export type ChuringaInfo = Shape<typeof ChuringaInfo>;

export const EpigraphData = record('EpigraphData', { id: [1, 'int64'], temId: [2, 'int32'], num: [3, 'int64'] });
export type EpigraphData = Shape<typeof EpigraphData>;

const gear = messages({
  [ProtoDef.onLoadEquip]: { response: { equip: [1, EquipInfo, 'list'], isEnd: [2, 'bool'] } },
  [ProtoDef.onEquipSell]: { request: { equip: [1, EquipBase] }, response: {} },
  [ProtoDef.onGetEquip]: { response: { equip: [1, EquipInfo, 'list'] } },
  [ProtoDef.onCostEquip]: { response: { equip: [1, EquipInfo, 'list'] } },
  [ProtoDef.onLoadShenqi]: { response: { churinga: [1, ChuringaInfo, 'list'], isEnd: [2, 'bool'] } },
  [ProtoDef.onShenqiSell]: { request: { churinga: [1, ChuringaBase] }, response: {} },
  [ProtoDef.onGetShenqi]: { response: { churinga: [1, ChuringaInfo, 'list'] } },
  [ProtoDef.onCostShenqi]: { response: { churinga: [1, ChuringaInfo, 'list'] } },
  [ProtoDef.onEpigraphPackReq_1320000]: {
    request: {},
    response: { epigraphData: [1, EpigraphData, 'list'], isEnd: [2, 'bool'] },
  },
  /** Here `num` is what is owned now, not the difference. */
  [ProtoDef.onEpigraphUpdateResp_1320050]: { response: { epigraphData: [1, EpigraphData, 'list'] } },
});
export default gear;

declare module '../messages' {
  interface Messages extends Described<typeof gear> {}
}
