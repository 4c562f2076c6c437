import { expect, test } from 'vitest';
import { wordsOf } from '#app/components/chat/words';
import { ChatData } from '#app/data/ChatData';
import { ChatModel } from '#app/model/ChatModel';
import type { ChatItem } from '#app/view/chat/lines/ChatItem';
import { R } from '#core/R';
import { ChatType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import { Channels, postAs, whisper } from '../server/game/chat';
import { roleOf } from '../server/game/role';
import { tables } from '../server/tables';
import * as game from './quietGame';

game.useGame();

/** Each would show "evil" as a link, a colour or a picture if it were read as markup. */
const HOSTILE = [
  '<clk=evil>x</clk>',
  '<color=evil>x</color>',
  '[img]evil[/img]',
  '[i[99]mg]evil[/i[0]mg]',
  '[im[img]g]evil[/img]',
  'Z_%s><clk=evil>%%s',
];
const EVIL_MARKUP = /<\w+=[^>]*evil|\[img\]evil/;

test.each([
  ['世界', ChatType.World, Channels.World],
  ['跨服', ChatType.Server, Channels.CrossServer],
  ['系统', ChatType.System, Channels.System],
  ['组队', ChatType.Team, Channels.TeamRecruit],
  ['私聊', ChatType.Friend, null],
])('names and typed lines are no markup in %s, in the window or on the main screen', async (_name, type, channel) => {
  const { player: bob } = await game.joinAs('hostile');
  await game.pass(2000);
  if (!channel) ChatData.addChatFriendByData({ rid: bob.rid, nick: HOSTILE[0], level: 50, head: 10001 });
  else R.notifyView(EEvent.chat_OpenChatView, { type });
  await game.see('ChatView');
  await game.pass(400);
  for (const text of HOSTILE) {
    roleOf(bob).nick = text;
    const { id } = channel ? postAs(bob, channel, text) : whisper(bob, game.me(), text);
    const item = await game.until(() =>
      (game.findAll('ChatItem') as ChatItem[]).find(({ data }) => data?.msg.id === id),
    );
    expect(game.textOf(item.lbl_name)).toContain(text);
    for (const markup of [item.lbl_body.text, wordsOf(item.data!), wordsOf(item.data!, true)]) {
      expect(markup).toContain('evil');
      expect(markup).not.toMatch(EVIL_MARKUP);
    }
  }
});

test('no template makes markup of a name or a text that the server did not clean', () => {
  const role = { rid: 7, nick: 'x', level: 50, head: 10001, headFrame: 0, serverId: 1 };
  for (const { id: templateId, content } of tables.MessageCfg.values())
    for (const text of HOSTILE.map(words => words.replace('_', '')))
      for (const code of [0, 1, 14]) {
        const templateFiters = Array.from({ length: 3 }, () => `${code}_${text}_7`);
        const chatMsg = { role, templateId, templateFiters, chatData: '', time: 1 };
        const line = ChatModel.parseMsg({ type: ChatType.World, chatMsg })!;
        // Where the template's own tag takes the value, the value must not end that tag.
        const opened = `${line.msg.chatData}${wordsOf(line)}`.match(/<\w+=evil|\[img\]evil/);
        expect(opened, `text ${content[0]} with ${templateFiters[0]}`).toBeNull();
      }
});
