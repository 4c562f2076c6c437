/** The album of heroes, and the comments on them. In a comment's messages `heroId` is a kind of hero, or a totem. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/**
 * `cardId` is the key by which a claim names the entry.
 */
export const HeroMapData = record('HeroMapData', {
  cardId: [1, 'int32'],
  /** Its reward was taken. */
  reward: [2, 'bool'],
});
export type HeroMapData = Shape<typeof HeroMapData>;

/**
 * `like` is the total over players, while `islike` and `accusation` depend on who asks, so the
 * same comment can differ between two players' replies.
 */
export const DisscussionInfo = record('DisscussionInfo', {
  id: [1, 'int64'],
  rid: [2, 'int64'],
  head: [3, 'int32'],
  level: [4, 'int32'],
  name: [5, 'string'],
  commont: [6, 'string'],
  like: [7, 'int32'],
  timestamp: [8, 'int32'],
  /** Whether the player likes it, and has reported it. */
  islike: [9, 'bool'],
  accusation: [10, 'bool'],
});
export type DisscussionInfo = Shape<typeof DisscussionInfo>;

/**
 * `like` and `islike` here concern the hero, not a comment. Nothing in the shape stops one comment
 * from standing in both lists, so a change to it should be looked up by `id` in each.
 */
export const DisscussionListInfo = record('DisscussionListInfo', {
  heroId: [1, 'int32'],
  like: [2, 'int32'],
  /** The most liked comments, and the newest. */
  topLikes: [3, DisscussionInfo, 'list'],
  topTimes: [4, DisscussionInfo, 'list'],
  islike: [5, 'bool'],
});
export type DisscussionListInfo = Shape<typeof DisscussionListInfo>;

/**
 * The field order differs between messages: a like has `heroId` as 1 and `id` as 2, a report has
 * them the other way round, so the two cannot share a constant. The reply to a liked comment gives
 * the new total but no `islike`. Claiming one card echoes its `cardId`, whereas the reply to
 * claiming all is empty and names no cards.
 */
const album = messages({
  [ProtoDef.onHeroMapInfoReq_1250001]: { request: {}, response: { data: [1, HeroMapData, 'list'] } },
  [ProtoDef.onHeroMapRewardReq_1250002]: { request: { cardId: [1, 'int32'] }, response: { cardId: [1, 'int32'] } },
  [ProtoDef.onAddHeroMapResp_1250003]: { response: { data: [1, HeroMapData, 'list'] } },
  [ProtoDef.onHeroMapAllRewardResp_1250004]: { request: {}, response: {} },
  [ProtoDef.onDisscussionLikeDisscussionReq_263001]: {
    request: { heroId: [1, 'int32'], id: [2, 'int64'] },
    response: { heroId: [1, 'int32'], id: [2, 'int64'], like: [3, 'int32'] },
  },
  [ProtoDef.onDisscussionLikeHeroReq_263002]: {
    request: { heroId: [1, 'int32'] },
    response: { heroId: [1, 'int32'], like: [2, 'int32'] },
  },
  [ProtoDef.onDisscussionGetListReq_263003]: {
    request: { heroId: [1, 'int32'] },
    response: { info: [1, DisscussionListInfo] },
  },
  [ProtoDef.onDisscussionAddReq_263004]: {
    request: { heroId: [1, 'int32'], commont: [2, 'string'] },
    response: { disscussion: [1, DisscussionInfo] },
  },
  [ProtoDef.onDisscussionAccusationReq_263005]: {
    request: { id: [1, 'int64'], heroId: [2, 'int32'], commont: [3, 'string'], desc: [4, 'string'] },
    response: { id: [1, 'int64'], heroId: [2, 'int32'], accusation: [3, 'bool'] },
  },
});
export default album;

declare module '../messages' {
  interface Messages extends Described<typeof album> {}
}
