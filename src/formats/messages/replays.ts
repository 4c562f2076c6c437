/** The replay gallery. Every `type` is an `EVideo`. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';
import { FightReport } from './fights';

const VedioHeroInfo = record('VedioHeroInfo', { cardId: [1, 'int32'], level: [2, 'int32'], guiseTemId: [3, 'int32'] });

/**
 * `serverId` is a string here, unlike the int32 of the mine war's `MTMemberInfo`, so convert
 * before comparing the two.
 */
export const VedioRoleInfo = record('VedioRoleInfo', {
  rid: [1, 'int64'],
  name: [2, 'string'],
  power: [3, 'int64'],
  level: [4, 'int32'],
  serverId: [5, 'string'],
  heros: [6, VedioHeroInfo, 'list'],
});
export type VedioRoleInfo = Shape<typeof VedioRoleInfo>;

/**
 * The key of an entry in requests: `id` first, then `type`. `MARK` has the same two fields with
 * the numbers the other way round, so the one cannot stand in for the other.
 */
const ENTRY = { id: [1, 'int64'], type: [2, 'int32'] } as const;

/**
 * `ENTRY` fills numbers 1 and 2, and no field has number 8. `time` is an int64 here.
 */
export const FightReportInfo = record('FightReportInfo', {
  ...ENTRY,
  subType: [3, 'int32', 'optional'],
  time: [4, 'int64'],
  round: [5, 'int32'],
  maxRound: [6, 'int32'],
  /** The winner's role id. */
  win: [7, 'int64'],
  like: [9, 'int32'],
  share: [10, 'int32'],
  play: [11, 'int32'],
  /** The attacker, then the defender. */
  roles: [12, VedioRoleInfo, 'list'],
});
export type FightReportInfo = Shape<typeof FightReportInfo>;

/**
 * Two records are built from this one layout, for likes and for collected entries, which is why
 * `VideoMark` fits both.
 */
const MARK = { type: [1, 'int32'], id: [2, 'int64'] } as const;
const GReportLike = record('GReportLike', MARK);
const GVedioCollect = record('GVedioCollect', MARK);
/** Names an entry that the player has liked or collected. */
export type VideoMark = Shape<typeof GReportLike>;

/**
 * The gallery is listed by `type`; after that an entry is addressed by `ENTRY`, except in the
 * statistics request, which calls the id `reportId`. Liking, playing and sharing each return the
 * entry's key and its new counter under 3, not under the 9 to 11 of `FightReportInfo`. Collecting
 * and its reverse answer with the same shape, so only the message itself tells whether to add or
 * remove the mark.
 */
const replays = messages({
  [ProtoDef.onReportLikeReq_262001]: { request: ENTRY, response: { ...ENTRY, like: [3, 'int32'] } },
  [ProtoDef.onReportGetReportReq_262002]: { request: ENTRY, response: { report: [1, FightReportInfo] } },
  [ProtoDef.onReportGetReportListReq_262003]: {
    request: { type: [1, 'int32'] },
    response: { type: [1, 'int32'], report: [2, FightReportInfo, 'list'] },
  },
  /** Today's likes. */
  [ProtoDef.onReportGetInfoReq_262004]: { request: {}, response: { likes: [1, GReportLike, 'list'] } },
  /** The report, for the statistics screen. */
  [ProtoDef.onFightVodieReportReq_262005]: {
    request: { reportId: [1, 'int64'], type: [2, 'int32'] },
    response: { result: [1, FightReport, 'optional'] },
  },
  [ProtoDef.onReportCollectReq_262006]: { request: ENTRY, response: { vedio: [1, GVedioCollect] } },
  [ProtoDef.onReportUnclollectReq_262007]: { request: ENTRY, response: { vedio: [1, GVedioCollect] } },
  /** The report follows as a replay. */
  [ProtoDef.onReportPlayReq_262008]: { request: ENTRY, response: { ...ENTRY, play: [3, 'int32'] } },
  [ProtoDef.onReportShareReq_262009]: {
    request: { ...ENTRY, chatType: [3, 'int32'], attName: [4, 'string'], defName: [5, 'string'] },
    response: { ...ENTRY, share: [3, 'int32'] },
  },
  [ProtoDef.onReportCollectListReq_262010]: { request: {}, response: { vedios: [1, GVedioCollect, 'list'] } },
});
export default replays;

declare module '../messages' {
  interface Messages extends Described<typeof replays> {}
}
