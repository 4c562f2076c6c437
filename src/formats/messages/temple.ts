/** The blood temple. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages } from './describe';

const temple = messages({
  /** In seconds. Only the time of the present phase is not 0. */
  [ProtoDef.BloodTempleTimeResp]: { response: { openEndTime: [1, 'int32'], closeEndTime: [2, 'int32'] } },
});
export default temple;

declare module '../messages' {
  interface Messages extends Described<typeof temple> {}
}
