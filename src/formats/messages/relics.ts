/** The relics of the camps. Each change comes by the push of one camp. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

export const HalidomCamp = record('HalidomCamp', {
  camp: [1, 'int32'],
  lv: [2, 'int32'],
  /** Gathered within the present level. */
  exp: [3, 'int32'],
  grade: [4, 'int32'],
});
export type HalidomCamp = Shape<typeof HalidomCamp>;

const relics = messages({
  [ProtoDef.onHalidomInfoReq_1359001]: { request: {}, response: { camp: [1, HalidomCamp, 'list'] } },
  [ProtoDef.onUpdateHalidomCampResp_1359002]: { response: { camp: [1, HalidomCamp] } },
  [ProtoDef.onHalidomLevelUpReq_1359003]: { request: { camp: [1, 'int32'] }, response: {} },
  [ProtoDef.onHalidomGradeUpReq_1359004]: { request: { camp: [1, 'int32'] }, response: {} },
  [ProtoDef.onHalidomGradeResetReq_1359005]: { request: { camp: [1, 'int32'] }, response: {} },
});
export default relics;

declare module '../messages' {
  interface Messages extends Described<typeof relics> {}
}
