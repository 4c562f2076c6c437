import { EFuncType } from '#enums/EFuncType';
import { LuckySummon } from '#enums/friends';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { Template } from '../../tables/chat';
import { Refusal } from '../../tables/errors';
import { friendRefusals } from '../../tables/friends';
import { diamonds, prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { segment, template, whisper } from '../chat';
import type { Feature } from '../feature';
import { friendsOf } from '../friends/friendLists';
import { addGoodNews, type GoodNews, goodNewsOf, shareLuck } from '../friends/goodNews';
import { isOpen } from '../functions';
import { reward } from '../goods';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { anyOf } from '../summonDraws';
import { daysBetween, HOUR } from '../time/calendar';
import { keepDaily } from '../time/periodic';
import { heroesOf } from './heroes';

const SHARES = [prop(Item.Heart, 2), prop(Item.Spirit, 500), prop(Item.BreakStone, 10), diamonds(10)];
const RARE_STAR = 5;

const todayOf = keepDaily('goodNewsToday', () => ({ hasArrived: false }));

const isClaimable = (player: Player, { state, endTime }: GoodNews): boolean => !state && endTime > player.game.now;

function claim(player: Player, entry: GoodNews): GItem {
  if (entry.state) refuse(Refusal.Received);
  if (!isClaimable(player, entry)) refuse(friendRefusals.codes.LuckExpired);
  const share = anyOf(SHARES);
  reward(player, RewardType.GET_ITEM, [share]);
  Object.assign(entry, { state: true, rew: segment.luckGift(share) });
  return share;
}

const findEntry = (player: Player, matches: (entry: GoodNews) => boolean): GoodNews =>
  goodNewsOf(player).find(matches) ?? refuse(friendRefusals.codes.LuckExpired);

/** The card of one of a computer player's heroes, as it was summoned. */
function summonedBy(computer: Player, day = 0): number {
  const heroes = heroesOf(computer);
  const { heroId, cardId } = tables.HeroCfg.get(heroes[day % heroes.length].cardId)!;
  return [...tables.HeroCfg.values()].find(card => card.heroId === heroId && card.star === RARE_STAR)?.cardId ?? cardId;
}

const computerFriendsOf = (player: Player): Player[] => friendsOf(player).filter(({ isComputer }) => isComputer);

export default {
  answers: {
    [ProtoDef.onOuQiDataReq]: player => ({ ouQiData: goodNewsOf(player) }),
    [ProtoDef.onOuQiRecReq](player, { id }) {
      const entry = findEntry(player, each => each.id === id);
      claim(player, entry);
      // The chat line with the same share no longer offers it.
      if (entry.lineId) player.push(ProtoDef.RecFriendOuQiResp, { id: entry.lineId });
      return { ouQiData: [entry] };
    },
    [ProtoDef.RecFriendOuQiResp](player, { fid, id }) {
      const entry = findEntry(player, ({ lineId, roleBase }) => lineId === id && roleBase.rid === fid);
      // Asked again after a lost answer.
      if (entry.state) return { id };
      const share = claim(player, entry);
      player.push(ProtoDef.onOuQiRecReq, { ouQiData: [entry] });
      const sharer = friendsOf(player).find(({ rid }) => rid === fid);
      if (sharer) whisper(player, sharer, template(Template.LuckTaken, segment.role(player), segment.luckGift(share)));
      return { id };
    },
  },
  redPoints: { [EFuncType.OuQi]: player => goodNewsOf(player).some(entry => isClaimable(player, entry)) },
  /** By the first login of a day, up to three computer friends have been lucky: others than the day before. */
  enter(player) {
    if (todayOf(player).hasArrived || !isOpen(player, EFuncType.OuQi)) return;
    todayOf(player).hasArrived = true;
    const kinds = [LuckySummon.Void, LuckySummon.Heart, LuckySummon.Senior];
    const day = daysBetween(0, player.game.now);
    const friends = computerFriendsOf(player);
    const first = (day * kinds.length) % friends.length;
    const lucky = [...friends.slice(first), ...friends.slice(0, first)].slice(0, kinds.length);
    for (const [i, friend] of lucky.entries())
      addGoodNews(player, friend, kinds[i], summonedBy(friend, day), (kinds.length - i) * HOUR);
  },
  commands: {
    luck(player) {
      const friend = computerFriendsOf(player)[0] ?? refuse(friendRefusals.codes.NotFriend);
      shareLuck(friend, LuckySummon.Senior, summonedBy(friend));
    },
  },
} satisfies Feature;
