/** Bonds between heroes, and the heroes that players lend for them. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/**
 * `heroId` is an int64 that names a single hero, and `cardId` is a separate int32. Do not compare
 * `heroId` with the int32 of the same name in `onGetUseHelpHeroReq_1321021`.
 */
export const HelpHero = record('HelpHero', {
  /** The owner. */
  rid: [1, 'int64'],
  nick: [2, 'string'],
  heroId: [3, 'int64'],
  cardId: [4, 'int32'],
  lv: [5, 'int32'],
  /** The players who use it. */
  nicks: [6, 'string', 'list'],
});
export type HelpHero = Shape<typeof HelpHero>;

const Fetters = record('Fetters', {
  type: [1, 'int32'],
  helpHero: [2, HelpHero, 'list'],
  activityFetters: [3, 'int32', 'list'],
});

/**
 * Lending and replacing heroes are answered with empty bodies, so the resulting list has to come
 * from `onGetHelpHeroReq_1321000`. `onGetFettersReq_1321020` takes several types at once,
 * `onFettersDataReq_1321022` a single one, yet both reply with a list of `Fetters`.
 * `onFettersRedResp_1321050` has no request and is a push.
 */
const bonds = messages({
  [ProtoDef.onGetHelpHeroReq_1321000]: { request: {}, response: { helpHero: [1, HelpHero, 'list'] } },
  [ProtoDef.onFitHelpHeroReq_1321001]: { request: { heroId: [1, 'int64', 'list'] }, response: {} },
  [ProtoDef.onRemoveHelpHeroReq_1321002]: {
    request: { oldHeroId: [1, 'int64'], newHeroId: [2, 'int64'] },
    response: {},
  },
  [ProtoDef.onGetFettersReq_1321020]: {
    request: { type: [1, 'int32', 'list'] },
    response: { fetters: [1, Fetters, 'list'] },
  },
  /** Here `heroId` is a kind of hero. */
  [ProtoDef.onGetUseHelpHeroReq_1321021]: {
    request: { heroId: [1, 'int32'] },
    response: { helpHero: [1, HelpHero, 'list'] },
  },
  [ProtoDef.onFettersDataReq_1321022]: {
    request: { heroId: [1, 'int64'], fid: [2, 'int64'], type: [3, 'int32'] },
    response: { fetters: [1, Fetters, 'list'] },
  },
  [ProtoDef.onFettersRedResp_1321050]: { response: { heroId: [1, 'int32', 'list'] } },
});
export default bonds;

declare module '../messages' {
  interface Messages extends Described<typeof bonds> {}
}
