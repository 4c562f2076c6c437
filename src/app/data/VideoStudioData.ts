import { MsgTips } from '#app/components/pop/MsgTips';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { ProtoDef } from '#enums/ProtoDef';
import { DAILY_LIKES_SETTING, DEFAULT_DAILY_LIKES, EVideo, SHARE_PAUSE_SECONDS } from '#enums/replays';
import type { Reply } from '#formats/messages';
import type { FightReportInfo, VideoMark } from '#formats/messages/replays';
import { BattleData } from './BattleData';
import { MineTeamData } from './MineTeamData';
import { TeamCopyData } from './TeamCopyData';

interface VideoList {
  /** The server time at which it arrived. */
  lastTime: number;
  report: FightReportInfo[];
}

const TEXT_IN_BATTLE = 1140081;
const TEXT_IN_TEAM = 1140082;
const FRESH_SECONDS = 60;

const holds = (marks: readonly VideoMark[] | null, { id, type }: VideoMark): boolean =>
  marks?.some(mark => mark.id === id && mark.type === type) ?? false;

/** The lists of the replay gallery, and the check before any replay. */
export class VideoStudioData {
  private static lists: Partial<Record<number, VideoList>> = {};
  /** Today's likes, and the collection. Null until the server's reply. */
  static arrLikeIds: VideoMark[] | null = null;
  static arrCollectVideo: VideoMark[] | null = null;
  static isOpenCollectView = false;
  static lastShareTime = 0;

  static readonly clear = fresh(VideoStudioData);

  /** Likes allowed a day. It stands after `clear`, so it survives a logout. */
  static MaxLike = 0;

  /** The likes begin anew, so the gallery asks for them when it opens next. */
  static nextDay(): void {
    VideoStudioData.arrLikeIds = null;
  }

  static Init(): void {
    VideoStudioData.MaxLike ||= setting(DAILY_LIKES_SETTING) || DEFAULT_DAILY_LIKES;
  }

  static setData({ type, report }: Reply<ProtoDef.onReportGetReportListReq_262003>): void {
    report.sort((a, b) => b.time - a.time);
    VideoStudioData.lists[type] = { lastTime: TimeUtils.getServerTime(), report };
  }

  static getListByType(kind: EVideo): VideoList | undefined {
    return VideoStudioData.lists[kind];
  }

  /** False for a list that is missing, or old enough to be requested again. The collection ages only by its changes. */
  static isFresh(kind: EVideo): boolean {
    const list = VideoStudioData.lists[kind];
    if (!list) return false;
    if (kind === EVideo.Collection) return list.report.length === VideoStudioData.arrCollectVideo?.length;
    return TimeUtils.getServerTime() - list.lastTime < FRESH_SECONDS;
  }

  static getVideo(kind: EVideo, id: number): FightReportInfo | undefined {
    return VideoStudioData.lists[kind]?.report.find(entry => entry.id === id);
  }

  static onUpdateLike(kind: EVideo, id: number, like: number): void {
    VideoStudioData.update(kind, id, { like });
  }
  static onUpdateShare(kind: EVideo, id: number, share: number): void {
    VideoStudioData.update(kind, id, { share });
  }
  static onUpdatePlay(kind: EVideo, id: number, play: number): void {
    VideoStudioData.update(kind, id, { play });
  }
  private static update(kind: EVideo, id: number, counts: Partial<FightReportInfo>): void {
    Object.assign(VideoStudioData.getVideo(kind, id) ?? {}, counts);
  }

  static isLiked(entry: VideoMark): boolean {
    return holds(VideoStudioData.arrLikeIds, entry);
  }
  static isCollected(entry: VideoMark): boolean {
    return holds(VideoStudioData.arrCollectVideo, entry);
  }

  static get likesLeft(): number {
    return VideoStudioData.MaxLike - (VideoStudioData.arrLikeIds?.length ?? 0);
  }

  static canShare(): boolean {
    const isAllowed = TimeUtils.getServerTime() - VideoStudioData.lastShareTime >= SHARE_PAUSE_SECONDS;
    if (!isAllowed) MsgTips.tipsError('操作过于频密');
    return isAllowed;
  }

  /** No replay may start during a battle, nor in a team whose fight can begin at any moment. */
  static checkCanPlay(showTips = true): boolean {
    const isInTeam = TeamCopyData.isInTeam || MineTeamData.getHaveTeam();
    if (!BattleData.isInBattle && !isInTeam) return true;
    if (showTips) MsgTips.tipsError2Tag(BattleData.isInBattle ? TEXT_IN_BATTLE : TEXT_IN_TEAM);
    return false;
  }
}
