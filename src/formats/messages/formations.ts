/** Fetching and saving formations. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages } from './describe';

const formation = {
  formationId: [1, 'int32'],
  /** By slot, 0 where nobody stands. */
  heroIds: [2, 'int64', 'list'],
  totemId: [3, 'int32'],
} as const;

const formations = messages({
  [ProtoDef.onFormationReq]: { request: { formationId: [1, 'int32'] }, response: formation },
  [ProtoDef.onFormationSave]: {
    request: formation,
    response: {
      formationId: [1, 'int32'],
      /** 0 unless the server refused. */
      result: [2, 'int32'],
    },
  },
});
export default formations;

declare module '../messages' {
  interface Messages extends Described<typeof formations> {}
}
