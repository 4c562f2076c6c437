import { BattleType } from '#enums/battle';
import { ChatType } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { DAILY_LIKES_SETTING, DEFAULT_DAILY_LIKES, EVideo, MAX_COLLECTED, SHARE_PAUSE_SECONDS } from '#enums/replays';
import type { VideoMark } from '#formats/messages/replays';
import { chatRefusals, Template } from '../../tables/chat';
import { Refusal } from '../../tables/errors';
import { replayRefusals } from '../../tables/replays';
import { Channels, groupOf, postAs, segment, template } from '../chat';
import type { Feature } from '../feature';
import { campOf, fight, sendReplay } from '../fight';
import { unpackReport } from '../fight/storedReports';
import { checkOpen } from '../functions';
import type { Game } from '../Game';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { galleryOf, keepReplay, type Replay, recentReplays } from '../replayGallery';
import { setting } from '../setting';
import { MINUTE, startOfDay, startOfWeek } from '../time/calendar';
import { keepDaily, shareDaily } from '../time/periodic';

const { Liked, NoLikes, Collected, CollectionFull, NoGuild } = replayRefusals.codes;

const LISTED_REPLAYS = 20;
/** For the week's top list, a like or a share counts as this many plays. */
const PLAYS_PER_LIKE = 5;

const todayOf = keepDaily('replayLikes', () => ({ likes: [] as VideoMark[] }));
const sharingOf = keep('replaySharing', () => ({ last: 0 }));
const exhibitionOf = shareDaily('replayExhibition', () => ({ isHeld: false }));

const EXHIBITED = [
  [EVideo.JJCArena, BattleType.ARENA_DEFENCE1],
  [EVideo.JJCCross, BattleType.ARENA_DEFENCE3],
  [EVideo.Sociaty, BattleType.FACTION_CROSSWAR],
  [EVideo.Friend, BattleType.FRIEND_FRIGHT],
] as const;

const below = (limit: number): number => Math.floor(Math.random() * limit);

/** Once a day, computer players of like strength add two fights of each kind, so that no list is empty. */
function holdExhibition(game: Game): void {
  if (exhibitionOf(game).isHeld) return;
  exhibitionOf(game).isHeld = true;
  const { ARENA_DEF } = FormationType;
  const first = below(10);
  for (const [i, [kind, type]] of [...EXHIBITED, ...EXHIBITED].entries()) {
    const pair = game.computers.slice(first + 2 * i, first + 2 * i + 2);
    const [attacker, defender] = below(2) ? pair : pair.reverse();
    const { report } = fight(attacker, { type, formation: ARENA_DEF, enemy: campOf(defender, ARENA_DEF) });
    const time = Math.max(startOfDay(game.now), game.now - MINUTE - below(90 * MINUTE));
    Object.assign(keepReplay(game, kind, report), { time, like: below(30), share: below(8), play: 30 + below(200) });
  }
}

const collectionOf = ({ game, rid }: Player): Replay[] =>
  galleryOf(game).replays.filter(({ collectors }) => collectors.includes(rid));

function listOf(player: Player, kind: EVideo): Replay[] {
  const { game } = player;
  if (kind === EVideo.Collection) return collectionOf(player);
  const recent = recentReplays(game).reverse();
  if (kind === EVideo.Owner) return recent.filter(({ roles }) => roles.some(({ rid }) => rid === player.rid));
  if (kind !== EVideo.WeekTop) return recent.filter(({ type }) => type === kind).slice(0, LISTED_REPLAYS);
  const popularity = ({ like, share, play }: Replay) => (like + share) * PLAYS_PER_LIKE + play;
  return recent
    .filter(({ time }) => time >= startOfWeek(game.now))
    .sort((a, b) => popularity(b) - popularity(a))
    .slice(0, LISTED_REPLAYS);
}

const findReplay = ({ game }: Player, { id, type }: VideoMark): Replay =>
  galleryOf(game).replays.find(replay => replay.id === id && replay.type === type) ?? refuse(Refusal.NoReplay);

function pushCollection(player: Player): null {
  player.push(ProtoDef.onReportCollectListReq_262010, { vedios: collectionOf(player) });
  return null;
}

function channelFor(player: Player, chatType: ChatType) {
  if (chatType === ChatType.World) {
    checkOpen(player, EFuncType.WorldChatSend);
    return Channels.World;
  }
  if (chatType !== ChatType.Faction) refuse(Refusal.BadRequest);
  checkOpen(player, EFuncType.FactionChat);
  return groupOf(player, 'guild') ? Channels.Guild : refuse(NoGuild);
}

export default {
  answers: {
    [ProtoDef.onReportGetReportListReq_262003](player, { type }) {
      checkOpen(player, EFuncType.VideoStudio);
      if (!(type in EVideo)) refuse(Refusal.BadRequest);
      holdExhibition(player.game);
      return { type, report: listOf(player, type) };
    },
    [ProtoDef.onReportGetInfoReq_262004]: player => todayOf(player),
    [ProtoDef.onReportCollectListReq_262010]: player => ({ vedios: collectionOf(player) }),
    [ProtoDef.onFightVodieReportReq_262005]: (player, { reportId: id, type }) => ({
      result: unpackReport(findReplay(player, { id, type }).packed),
    }),
    [ProtoDef.onReportPlayReq_262008](player, mark) {
      const replay = findReplay(player, mark);
      player.push(ProtoDef.onReportPlayReq_262008, { ...mark, play: ++replay.play });
      sendReplay(player, unpackReport(replay.packed));
      return null;
    },
    [ProtoDef.onReportLikeReq_262001](player, mark) {
      checkOpen(player, EFuncType.VideoStudio);
      const replay = findReplay(player, mark);
      const { likes } = todayOf(player);
      if (likes.some(({ id }) => id === mark.id)) refuse(Liked);
      if (likes.length >= (setting(DAILY_LIKES_SETTING) || DEFAULT_DAILY_LIKES)) refuse(NoLikes);
      likes.push(mark);
      player.push(ProtoDef.onReportGetInfoReq_262004, { likes });
      return { ...mark, like: ++replay.like };
    },
    [ProtoDef.onReportCollectReq_262006](player, vedio) {
      checkOpen(player, EFuncType.VideoStudio);
      const { collectors } = findReplay(player, vedio);
      if (collectors.includes(player.rid)) refuse(Collected);
      if (collectionOf(player).length >= MAX_COLLECTED) refuse(CollectionFull);
      collectors.push(player.rid);
      player.push(ProtoDef.onReportCollectReq_262006, { vedio });
      return pushCollection(player);
    },
    [ProtoDef.onReportUnclollectReq_262007](player, vedio) {
      const replay = findReplay(player, vedio);
      if (!replay.collectors.includes(player.rid)) refuse(Refusal.NoReplay);
      replay.collectors = replay.collectors.filter(rid => rid !== player.rid);
      player.push(ProtoDef.onReportUnclollectReq_262007, { vedio });
      return pushCollection(player);
    },
    // The request's two names are the client's word: the chat line does not use them.
    [ProtoDef.onReportShareReq_262009](player, { id, type, chatType }) {
      const replay = findReplay(player, { id, type });
      const channel = channelFor(player, chatType);
      if (player.game.now - sharingOf(player).last < SHARE_PAUSE_SECONDS) refuse(chatRefusals.codes.TooFast);
      sharingOf(player).last = player.game.now;
      postAs(player, channel, template(Template.ReplayShare, segment.replayKind(type), segment.replay(type, id)));
      return { id, type, share: ++replay.share };
    },
  },
} satisfies Feature;
