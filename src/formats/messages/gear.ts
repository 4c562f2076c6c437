/** Hero gear: equipment, crystals, casting, artifacts and inscriptions. The wear requests are in `heroes.ts`. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { GItem } from './shared';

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

export const ResolveData = record('ResolveData', { temId: [1, 'int32'], num: [2, 'int32'] });
export type ResolveData = Shape<typeof ResolveData>;

export const ComposeRecord = record('ECompoundOneKeyRecord', {
  time: [1, 'int32'],
  /** The last piece made. */
  rew: [2, EquipBase],
  cost: [3, GItem],
  /** All pieces made on the way. */
  process: [4, GItem, 'list'],
  /** `ComposeRecordType`. */
  type: [5, 'int32'],
});
export type ComposeRecord = Shape<typeof ComposeRecord>;

const hero = { heroCode: [1, 'int64'] } as const;
/** `crisAttrId` is the pending roll, 0 for none. */
const roll = { ...hero, crisId: [2, 'int32'], crisAttrId: [3, 'int32'] } as const;
const castPart = { part: [1, 'int32'], heroCode: [2, 'int64'] } as const;
const castLevel = { ...castPart, lv: [3, 'int32'] } as const;
const heroInscription = { heroId: [1, 'int64'], temId: [2, 'int32'] } as const;
const resolved = { resolveData: [1, ResolveData, 'list'] } as const;

const gear = messages({
  [ProtoDef.onEquipCompose]: {
    request: { equip: [1, EquipBase] },
    response: { equip: [1, EquipBase], result: [2, 'bool'] },
  },
  [ProtoDef.onECompoundOneKeyReq_1012012]: {
    request: { tid: [1, 'int32'] },
    response: { tid: [1, 'int32'], result: [2, 'bool'] },
  },
  [ProtoDef.onECompoundOneKeyRecordReq_1012013]: { request: {}, response: { records: [1, ComposeRecord, 'list'] } },
  [ProtoDef.onHeroCristaUp]: { request: { ...hero, isLock: [2, 'bool'] }, response: hero },
  [ProtoDef.onHeroCristaTrans]: { request: hero, response: roll },
  [ProtoDef.onHeroCristaTransUpload]: { request: { ...hero, isChange: [2, 'bool'] }, response: hero },
  [ProtoDef.onHeroCristaCacheReq_1241029]: { request: hero, response: roll },
  /** `costs` are the heroes that an unlock consumes. An upgrade names none. */
  [ProtoDef.onEquipSpiritReq_1241031]: { request: { ...castPart, costs: [3, 'int64', 'list'] }, response: castLevel },
  [ProtoDef.onEquipSpiritResetReq_1241032]: { request: castPart, response: castLevel },
  [ProtoDef.onHeroShenqiStarUp]: { request: { ...hero, cost: [2, GItem, 'list'] }, response: hero },
  [ProtoDef.onEpigraphWearReq_1320001]: { request: heroInscription, response: heroInscription },
  [ProtoDef.onEpigraphOffReq_1320002]: { request: heroInscription, response: heroInscription },
  /** The upgrade. The reply names the inscription that it has become. */
  [ProtoDef.onEpigraphSellReq_1320003]: { request: heroInscription, response: heroInscription },
  [ProtoDef.onEpigraphResolveReq_1320004]: { request: resolved, response: resolved },
  [ProtoDef.onAllEpigraphOffReq_1320005]: { request: { heroId: [1, 'int64', 'list'] }, response: {} },
  /** `temId` is the recipe, a `MingComCfg` id. */
  [ProtoDef.MingCompose]: { request: { temId: [1, 'int32'], resolveData: [2, ResolveData, 'list'] }, response: {} },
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
