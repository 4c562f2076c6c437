/** The world boss. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages } from './describe';

const worldBoss = messages({
  /** In seconds. */
  [ProtoDef.onWorldBossTimeResp_1201007]: {
    response: { nextOpenTime: [1, 'int32'], closeTime: [2, 'int32'], awardTime: [3, 'int32', 'optional'] },
  },
});
export default worldBoss;

declare module '../messages' {
  interface Messages extends Described<typeof worldBoss> {}
}
