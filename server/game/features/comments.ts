import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { Setting } from '#enums/settings';
import type { DisscussionInfo } from '#formats/messages/album';
import { tables } from '../../tables';
import { RANKED_HEROES, SAMPLE_COMMENTS, SAMPLE_TOTEM_COMMENTS } from '../../tables/comments';
import { Refusal } from '../../tables/errors';
import { onOneLine } from '../chat/rules';
import type { Feature } from '../feature';
import { chance } from '../fight/chance';
import { checkOpen } from '../functions';
import { type Player, share } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';
import { collectedCards } from '../startingHeroes';
import { DAY } from '../time/calendar';
import { keepDaily } from '../time/periodic';
import { frontierOf } from './campaign';

const MAX_LETTERS = 50;
const MOST_LIKED = 3;
/** A comment needs so many likes to count among the most liked. */
const POPULAR_LIKES = 10;
const NEWEST = 30;
const SAMPLES_PER_BOARD = 6;

interface Comment extends Omit<DisscussionInfo, 'islike' | 'accusation'> {
  likedBy: number[];
  reportedBy: number[];
}

interface Board {
  like: number;
  /** The newest first. */
  comments: Comment[];
}

/** By the id of a kind of hero, or of a totem. */
const boardsOf = share('comments', (): Record<number, Board | undefined> => ({}));
const likedToday = keepDaily('likedHeroes', (): number[] => []);

function write(author: Player, commont: string, timestamp: number, like = 0): Comment {
  const { nick: name, level, showHead: head } = roleOf(author);
  const id = author.game.state.nextId();
  return { id, rid: author.rid, head, level, name, commont, like, timestamp, likedBy: [], reportedBy: [] };
}

function sampleBoard({ game }: Player, heroId: number): Board {
  const random = chance(heroId);
  const below = (limit: number) => Math.floor(random() * limit);
  const texts = tables.HeroBaseCfg.has(heroId) ? SAMPLE_COMMENTS : SAMPLE_TOTEM_COMMENTS;
  const first = below(texts.length);
  const comments = Array.from({ length: SAMPLES_PER_BOARD }, (_, i) => {
    const text = texts[(first + 3 * i) % texts.length];
    return write(game.computers[below(game.computers.length)], text, game.now - i * DAY - below(DAY), below(8 * i));
  });
  return { like: 40 + below(1200), comments };
}

function boardOf(player: Player, heroId: number): Board {
  const exists = tables.HeroBaseCfg.has(heroId) || [...tables.TotemUpCfg.values()].some(row => row.totem === heroId);
  if (!exists) refuse(Refusal.BadRequest);
  const boards = boardsOf(player.game);
  boards[heroId] ??= sampleBoard(player, heroId);
  return boards[heroId];
}

/** The heroes by their likes, the most liked first. */
function likeRanking(player: Player) {
  const heroIds = new Set(collectedCards().map(({ heroId }) => heroId));
  const heroes = [...heroIds].map(heroId => ({
    tid: heroId,
    praise: boardOf(player, heroId).like,
    isPraise: !likedToday(player).includes(heroId),
  }));
  const best = heroes.sort((a, b) => b.praise - a.praise).slice(0, RANKED_HEROES);
  return best.map((hero, i) => ({ ...hero, rank: i + 1 }));
}

const findComment = (player: Player, heroId: number, id: number): Comment =>
  boardOf(player, heroId).comments.find(comment => comment.id === id) ?? refuse(Refusal.BadRequest);

const seenBy = ({ rid }: Player, { likedBy, reportedBy, ...comment }: Comment): DisscussionInfo => ({
  ...comment,
  islike: likedBy.includes(rid),
  accusation: reportedBy.includes(rid),
});

function checkText(text: string): void {
  if (!text.trim() || text.length > MAX_LETTERS) refuse(Refusal.BadRequest);
}

export default {
  answers: {
    [ProtoDef.IntensifyRankResp]: player => ({ ranks: likeRanking(player) }),
    [ProtoDef.onDisscussionGetListReq_263003]: (player, { heroId }) => {
      const { like, comments } = boardOf(player, heroId);
      const popular = comments.filter(comment => comment.like >= POPULAR_LIKES);
      const best = popular.sort((a, b) => b.like - a.like).slice(0, MOST_LIKED);
      const newest = comments.filter(comment => !best.includes(comment)).slice(0, NEWEST);
      const [topLikes, topTimes] = [best, newest].map(list => list.map(comment => seenBy(player, comment)));
      return { info: { heroId, like, topLikes, topTimes, islike: likedToday(player).includes(heroId) } };
    },
    [ProtoDef.onDisscussionLikeHeroReq_263002]: (player, { heroId }) => {
      checkOpen(player, EFuncType.HeroDiscuss);
      const board = boardOf(player, heroId);
      if (likedToday(player).includes(heroId)) refuse(Refusal.Times);
      likedToday(player).push(heroId);
      return { heroId, like: ++board.like };
    },
    [ProtoDef.onDisscussionLikeDisscussionReq_263001]: (player, { heroId, id }) => {
      checkOpen(player, EFuncType.HeroDiscussLike);
      const comment = findComment(player, heroId, id);
      if (comment.likedBy.includes(player.rid)) refuse(Refusal.Times);
      comment.likedBy.push(player.rid);
      return { heroId, id, like: ++comment.like };
    },
    [ProtoDef.onDisscussionAddReq_263004]: (player, { heroId, commont }) => {
      checkOpen(player, EFuncType.HeroDiscussChat);
      const board = boardOf(player, heroId);
      if (frontierOf(player) < setting(Setting.FirstCommentStage)) refuse(Refusal.NotOpen);
      checkText(commont);
      const comment = write(player, onOneLine(commont), player.game.now);
      board.comments.unshift(comment);
      return { disscussion: seenBy(player, comment) };
    },
    [ProtoDef.onDisscussionAccusationReq_263005]: (player, { heroId, id, desc }) => {
      checkOpen(player, EFuncType.HeroDiscussAcc);
      const { rid, reportedBy } = findComment(player, heroId, id);
      if (rid === player.rid || reportedBy.includes(player.rid)) refuse(Refusal.BadRequest);
      checkText(desc);
      reportedBy.push(player.rid);
      return { id, heroId, accusation: true };
    },
  },
} satisfies Feature;
