/** The skins of heroes. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/**
 * One skin that a player holds. `id` names the single piece and is what the wear, take-off,
 * decompose and look requests send; `guiseId` names only the kind, so it cannot stand in for `id`
 * in a request.
 */
export const GuiseData = record('GuiseData', {
  id: [1, 'int64'],
  /** Its row in the table. */
  guiseId: [2, 'int32'],
  /** Who wears it, 0 for nobody. */
  heroId: [3, 'int64'],
  /** The player has not seen it yet. */
  isNew: [4, 'bool'],
});
export type GuiseData = Shape<typeof GuiseData>;

/**
 * Wearing can change two skins, so that reply has `newGuise` and an optional `oldGuise`. The look
 * request takes a list of ids, where wear, take-off and decompose take one.
 */
const skins = messages({
  [ProtoDef.onGuiseDataReq_1313001]: { response: { guiseData: [1, GuiseData, 'list'] } },
  [ProtoDef.onGuiseWearReq_1313002]: {
    request: { id: [1, 'int64'], heroId: [2, 'int64'] },
    response: { newGuise: [1, GuiseData], oldGuise: [2, GuiseData, 'optional'], guiseShow: [3, 'bool'] },
  },
  [ProtoDef.onGuiseTakeOffReq_1313003]: {
    request: { id: [1, 'int64'], heroId: [2, 'int64'] },
    response: { guiseData: [1, GuiseData], heroId: [2, 'int64'] },
  },
  [ProtoDef.onGuiseHideReq_1313004]: {
    request: { heroId: [1, 'int64'], state: [2, 'bool'] },
    response: { heroId: [1, 'int64'], state: [2, 'bool'] },
  },
  [ProtoDef.onGuiseDecomposeReq_1313005]: {
    request: { id: [1, 'int64'] },
    response: { id: [1, 'int64'], heroId: [2, 'int64'] },
  },
  [ProtoDef.onLookGuiseReq_1313006]: {
    request: { id: [1, 'int64', 'list'] },
    response: { guiseData: [1, GuiseData, 'list'] },
  },
  [ProtoDef.onGetGuiseResp_1313050]: { response: { guiseData: [1, GuiseData, 'list'] } },
  [ProtoDef.onUpdateGuiseResp_1313051]: { response: { guiseData: [1, GuiseData, 'list'] } },
});
export default skins;

declare module '../messages' {
  // Merges the table's types into the shared `Messages`, so a field edited above needs no second
  // edit here.
  interface Messages extends Described<typeof skins> {}
}
