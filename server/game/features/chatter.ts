import { EFuncType } from '#enums/EFuncType';
import { Template } from '../../tables/chat';
import { announce, Channels, postAs, segment, template } from '../chat';
import type { Feature } from '../feature';
import { isOpen } from '../functions';
import type { Game } from '../Game';
import { guildsOf, presidentOf } from '../guild';
import { isFull } from '../guild/hall';
import { postRecruitment } from '../guild/membership';
import { recruitForMine } from '../mines/computers';
import { keep, type Player, share } from '../Player';
import { roleOf } from '../role';
import { recruitForArena } from '../teamArena/computers';
import { recruitForDungeon } from '../teamDungeon/computerMates';
import { heroesOf } from './heroes';

// What computer players say unasked, so that a lone player does not look at an empty chat.

const PAUSE_SECONDS = 40;
const RECRUIT_PAUSE_SECONDS = 1800;

const { text } = segment;
const bestHero = (player: Player) => heroesOf(player).toSorted((a, b) => b.power - a.power)[0];
const inWorld = (words: string) => (speaker: Player) => postAs(speaker, Channels.World, words);
const acrossServers = (words: string) => (speaker: Player) => postAs(speaker, Channels.CrossServer, words);

function showHero(speaker: Player): void {
  const { id, cardId } = bestHero(speaker);
  postAs(speaker, Channels.World, template(Template.HeroShare, segment.hero(speaker, id), segment.heroName(cardId)));
}

function summonRareHero(speaker: Player): void {
  const hero = segment.heroName(bestHero(speaker).cardId);
  announce(speaker, template(Template.RareHero, segment.role(speaker), text('高级召唤'), hero));
}

const guildCallsOf = share('guildCalls', () => ({ count: 0 }));

/** A guild that would take the player calls for members. They take turns. */
function recruitForGuild(player: Player): void {
  if (!isOpen(player, EFuncType.Guild)) return;
  const { game } = player;
  const { level } = roleOf(player);
  const guilds = guildsOf(game).filter(
    (one, place) => one.isSample && place > 1 && one.limitLevel <= level && !isFull(one),
  );
  const guild = guilds[guildCallsOf(game).count++ % guilds.length];
  if (guild) postRecruitment(presidentOf(game, guild), guild);
}

/** Computer players call for members: a guild, and a team of each mode that the player can play now. */
function recruit(player: Player): void {
  recruitForGuild(player);
  recruitForDungeon(player);
  recruitForMine(player);
  recruitForArena(player);
}

const LINES: ((speaker: Player) => unknown)[] = [
  acrossServers('隔壁服的朋友们好[1]'),
  inWorld('早啊各位，挂机收益别忘了领'),
  summonRareHero,
  inWorld('刚才十连出了个五星，手都在抖，今天的运气全用完了[38]'),
  inWorld('羡慕，我又歪了[29]'),
  showHero,
  acrossServers('你们服第一名战力多少了？'),
  inWorld('卡关的话先凑齐阵型光环，再换个站位就过了'),
  inWorld('晚上八点半全服答题，来的扣1'),
  inWorld('加个好友吧，每天互送爱心[10]'),
  inWorld('前排太脆了，有没有好用的肉盾推荐？'),
  inWorld('日常副本记得扫荡，金币永远不够用'),
  acrossServers('有没有一起研究阵容的[3]'),
  inWorld('终于过了这一章的首领，太不容易了'),
];
/** So many are said at once when the server first runs. */
const BACKLOG = 7;

const stateOf = share('chatter', () => ({ count: 0, next: 0 }));

const recruitingOf = keep('chatterRecruiting', () => ({ next: 0 }));

function speak(game: Game): void {
  const count = stateOf(game).count++;
  LINES[count % LINES.length](game.computers[(count * 7 + 2) % game.computers.length]);
}

export default {
  tick(game, now) {
    const state = stateOf(game);
    if (!game.options.hasChatter) return;
    for (const player of game.online.filter(one => now >= recruitingOf(one).next)) {
      recruitingOf(player).next = now + RECRUIT_PAUSE_SECONDS;
      recruit(player);
    }
    if (now < state.next) return;
    state.next = now + PAUSE_SECONDS;
    if (!state.count) while (state.count < BACKLOG) speak(game);
    else if (game.online.length) speak(game);
  },
  commands: { recruit },
} satisfies Feature;
