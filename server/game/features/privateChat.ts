import { ChatType } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { Setting } from '#enums/settings';
import { chatRoleOf, partnersOf, privateLogOf, pushMissedLines, whisper } from '../chat/post';
import { checkPartner, isBlocked, lineFrom, takeTurn } from '../chat/rules';
import type { Feature } from '../feature';
import { friendsOf } from '../friends';
import { keep, type Player, share } from '../Player';
import { setting } from '../setting';

const REPLY_SECONDS = 3;
const REPLIES = [
  '你好呀[1]',
  '刚打完一场，有什么事吗？',
  '我也这么觉得[3]',
  '先把主力英雄升满，再考虑别的',
  '晚上的全服答题记得来，答对有奖励',
  '好的，回头一起下地宫[10]',
];

/** The private lines that computer players are about to answer. */
const repliesOf = share('privateReplies', () => ({ due: [] as { from: number; to: number; time: number }[] }));

/** A friend has written to the sample player before the first login. */
const beginConversation = keep('privateChatStart', player => {
  const [friend] = player.isBeginner ? [] : friendsOf(player);
  if (friend) whisper(friend, player, '昨晚的地宫打得漂亮！今天还去吗？');
  return {};
});

function enter(player: Player): void {
  beginConversation(player);
  pushMissedLines(player);
}

export default {
  answers: {
    [ProtoDef.onChatPrivate](player, { targetId, chatData }) {
      const { game } = player;
      const partner = checkPartner(player, targetId);
      const line = lineFrom(chatData);
      takeTurn(player, ChatType.Friend, EFuncType.FriendChat);
      whisper(player, partner, line);
      if (partner.isComputer)
        repliesOf(game).due.push({ from: targetId, to: player.rid, time: game.now + REPLY_SECONDS });
      return null;
    },
    [ProtoDef.onChatPrivateLog]: (player, { talkId }) => ({ talkId, chatMsg: privateLogOf(player, talkId) }),
    [ProtoDef.onGetPrivateRids](player) {
      const rids = partnersOf(player).rids.slice(-setting(Setting.PrivatePartners));
      return { roles: rids.map(rid => chatRoleOf(player.game.find(rid)!)) };
    },
    [ProtoDef.onChatPrivateRead](player, { targetId }): undefined {
      const partners = partnersOf(player);
      partners.rids = partners.rids.filter(rid => rid !== targetId);
    },
  },
  enter,
  tick(game, now) {
    const { due } = repliesOf(game);
    while (due.length && due[0].time <= now) {
      const { from, to } = due.shift()!;
      const [computer, player] = [game.find(from)!, game.find(to)!];
      const answered = privateLogOf(player, from).filter(({ role }) => role?.rid === from).length;
      if (!isBlocked(player, computer)) whisper(computer, player, REPLIES[answered % REPLIES.length]);
    }
  },
} satisfies Feature;
