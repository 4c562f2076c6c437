import { beforeEach, expect, test, vi } from 'vitest';
import { ChatData, type ChatLine } from '#app/data/ChatData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { ChatModel } from '#app/model/ChatModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import type { ANotification } from '#core/observer/ANotification';
import { Observer } from '#core/observer/Observer';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { clock, pictures } from '#engine';
import { kinds } from '#engine/load/group';
import { ChatType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import { stage, tap, tapAt, touch } from '../../../../tests/stage';
import { MsgTips } from '../pop/MsgTips';
import { ChatComp } from './ChatComp';
import { ChatComp2 } from './ChatComp2';
import { floatingChat } from './ChatScript';
import { EmoticonView } from './EmoticonView';
import { MainChatItem } from './MainChatItem';
import { wordsOf } from './words';

const ME = 77;
const OTHER = 78;
const { System, World, Faction, Server, Team } = ChatType;
const RECRUITING = 90;
C.MessageCfg[5] = { id: 5, type: RECRUITING, showLevel: [30, 10] } as unknown as Cfg<'MessageCfg'>;

const opened: unknown[] = [];
const people: unknown[] = [];
const recordInto = (list: unknown[]) => new Observer((note: ANotification) => list.push(note.getBody()), R);
R.router.registerObserver(EEvent.chat_OpenChatView, recordInto(opened));
R.router.registerObserver(EEvent.Friend_RoleInfo, recordInto(people));
const sent = vi.spyOn(ChatModel, 'sendMsg').mockReturnValue(true);
const refused = vi.spyOn(MsgTips, 'tipsError2Tag').mockImplementation(() => {});
const isOpen = vi.spyOn(FuncUtils, 'FuncOpen').mockReturnValue(true);
vi.spyOn(pictures, 'getAtlas').mockReturnValue({} as never);

const line = (type: ChatType, chatData = '话', from: number | null = OTHER, time = 0): ChatLine => {
  const role = from === null ? undefined : { rid: from, nick: '狐<灯', serverId: 3, level: 1, head: 1, headFrame: 1 };
  return { type, time, msg: { role, chatData, time } };
};

beforeEach(() => {
  for (const node of [...stage.children]) if (node instanceof ChatComp || node instanceof ChatComp2) node.destroy();
  ChatData.clear();
  RoleData.rid = ME;
  RoleData.level = 60;
  RoleSetData.canAt = false;
  opened.length = people.length = 0;
  vi.clearAllMocks();
});

test.each([
  ['who speaks can be asked after', line(World), false, '[世界]', '<clk=name><color=#5da2f5>狐*灯</color></clk>：话'],
  ['the own name leads nowhere', line(Faction, '话', ME), false, '[公会]', '<color=#5da2f5>狐*灯</color>：话'],
  ['players of other servers tell theirs', line(Server), false, '[跨服]', '[S3]狐*灯'],
  ['a mention says so', line(Team), true, '[组队]', '<color=#f42b2b>狐*灯@我</color>：话'],
  ['a notice has no speaker', { ...line(World), isNotice: true }, false, '[系统]', '</color>：话'],
  ['an announcement has no sender', line(World, '话', null), false, '[系统]', '</color>：话'],
  [
    'what players type has no markup but faces',
    line(World, '<b>$&[img]x[/img][3][99]'),
    false,
    '',
    '：*b*$&imgximg[img]',
  ],
  [
    'what the server writes keeps it',
    line(System, '<color=ff0000>升级</color>', null),
    false,
    '',
    '：<color=ff0000>升级',
  ],
])('%s', (_, said, mentions, prefix, rest) => {
  const words = wordsOf(said, mentions);
  expect([words.includes(prefix), words]).toEqual([true, expect.stringContaining(rest)]);
});

const strip = () => stage.addChild(new ChatComp());
const shown = ({ m_pChatContent }: ChatComp) =>
  m_pChatContent.children.map(item => (item as unknown as { line: ChatLine }).line.msg.chatData);

test('the chat strip shows the newest lines in order, without muted senders', () => {
  ChatData.chatRed = { 1: 1 };
  for (let i = 0; i < 12; i++) ChatData.addChatLog([line(i % 2 ? World : Faction, String(i), OTHER, 20 - i)]);
  const muted = line(World, 'muted');
  muted.msg.templateId = 5;
  ChatData.addChatLog([muted]);
  const view = strip();
  expect(shown(view)).toEqual(['9', '8', '7', '6', '5', '4', '3', '2', '1', '0']);
  R.notifyView(EEvent.chat_ChatLog);
  expect(shown(view)).toEqual(['2', '1', '0']);
  ChatModel.onChatGroup({ type: World, chatMsg: line(World, 'new').msg });
  ChatModel.onChatGroup({ type: World, chatMsg: muted.msg });
  expect(shown(view)).toEqual(['2', '1', '0', 'new']);
  for (let i = 0; i < 100; i++) ChatModel.onChatGroup({ type: World, chatMsg: line(World, `x${i}`).msg });
  expect([shown(view).length, shown(view)[0]]).toEqual([100, 'x0']);
});

test.each([
  ['short ones', 'sssss', 3],
  ['wrapped ones', 'www', 2],
  ['a wrapped one before short ones', 'wwss', 2],
  ['a very long one', 'sx', 1],
])('the chat strip cuts no message: %s', (_, kinds, whole) => {
  const view = strip();
  const lengths = { s: 4, w: 40, x: 200 };
  for (const kind of kinds) R.notifyView(EEvent.chat_ChatUpdate, line(World, '字'.repeat(lengths[kind as 's'])));
  clock.tick(50);
  const { m_pContent: panel, m_pChatContent: messages } = view;
  const top = messages.children.at(-whole)!;
  expect(panel.scrollBar.value).toBeCloseTo(top.y);
  expect(panel.height).toBeCloseTo(messages.height - top.y);
});

test('the first chat line loads the emoticons, and is laid out again with them', () => {
  const load = vi.spyOn(kinds, 'atlas').mockImplementation(() => {});
  vi.spyOn(kinds, 'png').mockImplementation((_, __, done) => done({}));
  const layOut = vi.spyOn(MainChatItem.prototype, 'setInfo');
  vi.mocked(pictures.getAtlas).mockReturnValueOnce(null as never);
  const view = strip();
  expect(load).not.toHaveBeenCalled();
  for (const words of ['[1]', '[2]']) ChatModel.onChatGroup({ type: World, chatMsg: line(World, words).msg });
  expect([load.mock.calls.length, layOut.mock.calls.length]).toEqual([1, 2]);
  const [[, , done]] = load.mock.calls;
  done({});
  expect([shown(view), layOut.mock.calls.length]).toEqual([['[1]', '[2]'], 4]);
});

test('a chat line that arrives before the log is shown once, after the older lines', () => {
  const [old, fresh] = [line(World, 'old', OTHER, 1), line(World, 'fresh', OTHER, 2)];
  ChatModel.onChatGroup({ type: World, chatMsg: { ...fresh.msg } });
  ChatModel.onChatGroupLog({ type: World, chatMsg: [old.msg, fresh.msg] });
  expect(ChatData.logOf(World).map(({ msg }) => msg.chatData)).toEqual(['old', 'fresh']);
});

test('after a reconnect, lines that only this client shows keep their position in the log', () => {
  const said = [line(World, 'before', OTHER, 1), line(World, 'after', OTHER, 3)];
  ChatModel.onChatGroupLog({ type: World, chatMsg: [said[0].msg] });
  ChatData.addChatData({ ...line(World, 'notice', null, 2), isNotice: true });
  ChatModel.onChatGroupLog({ type: World, chatMsg: said.map(({ msg }) => msg) });
  expect(ChatData.logOf(World).map(({ msg }) => msg.chatData)).toEqual(['before', 'notice', 'after']);
});

test('a tap on a chat line opens the chat, a tap on a name the player card', () => {
  vi.spyOn(TimeUtils, 'getServerTimeMill').mockReturnValue(10_000);
  const view = strip();
  R.notifyView(EEvent.chat_ChatUpdate, line(World, '一句话'));
  clock.tick(50);
  const press = (x: number, y: number, toX = x) => {
    clock.tick(333);
    touch.down(x, y);
    touch.up(toX, y);
  };
  const { y } = view.m_pContent.toStage();
  press(600, y + 5);
  press(600, y + 20, 606);
  expect(opened).toEqual([]);
  // On a phone.
  stage.clientScale = 0.5;
  press(600, y + 20, 606);
  stage.clientScale = 1;
  expect(opened).toEqual([{ type: World }]);
  const name = view.m_pChatContent.childAt(0)!.toStage(90, 16);
  tapAt(name.x, name.y);
  tapAt(name.x, name.y);
  expect([opened.length, people.length]).toEqual([1, 1]);
});

test('mentions are listed above the lines, the newest last, and a tap opens their channel', () => {
  const view = strip();
  for (const [type, time] of [
    [World, 5],
    [Faction, 9],
    [World, 7],
  ] as const) {
    ChatModel.onChatRemind({ type, chatMsg: line(type, '@', OTHER, time).msg });
  }
  const rows = view.m_pSpMsg.children.map(row => row.y);
  expect([rows, view.m_pSpMsg.height, view.m_pContent.height]).toEqual([[0, 37], 74, 32]);
  expect(view.m_pSpMsg.y + 74).toBe(view.m_pContent.y);
  tap(view.m_pSpMsg);
  expect(opened).toEqual([{ type: Faction }]);
});

test('a message is sent only with a permission, a text and after the cooldown', () => {
  const view = strip();
  const send = (text: string) => {
    view.m_pInput.text = text;
    tap(view.m_pSend);
    return view.m_pInput.text;
  };
  expect([send(''), send('<i>你好'), send(''), send('又来')]).toEqual(['', '', '', '又来']);
  expect(sent.mock.calls.map(([, body]) => body)).toEqual([{ type: World, chatData: '*i*你好', monitor: 1 }]);
  expect(refused.mock.calls).toEqual([[1910022], [1910021], [1910021]]);
  expect(view.sendText.text).toBe('10s');

  isOpen.mockReturnValue(false);
  R.notifyView(EEvent.MainTopUpRole);
  expect(view.m_pSendMask.visible).toBe(true);
  R.notifyView(EEvent.chat_changeMainChannel, { type: Faction });
  expect([view.m_pSendMask.visible, view.m_pInput.prompt, view.sendText.text]).toEqual([
    false,
    '在公会频道发言',
    '发送',
  ]);
  R.notifyView(EEvent.chat_changeMainChannel, { type: Team });
  expect(ChatData.ChatCompChannel).toBe(World);
  isOpen.mockReturnValue(true);
});

test('a long line is cut between two characters, also where a phone counts an emoji as one', () => {
  const view = strip();
  view.m_pInput.text = `哈${'😀'.repeat(60)}`;
  tap(view.m_pSend);
  expect(sent.mock.lastCall?.[1]).toMatchObject({ chatData: `哈${'😀'.repeat(59)}` });
});

test('the strips of the main screen and of a battle leave the guild’s channel together', () => {
  for (const type of [World, Faction]) ChatData.addChatLog([line(type, String(type))]);
  const strips = [strip(), strip()];
  R.notifyView(EEvent.chat_changeMainChannel, { type: Faction });
  ChatData.forgetGroup(Faction);
  const left = ['在世界频道发言', [String(World)]];
  expect(strips.map(view => [view.m_pInput.prompt, shown(view)])).toEqual([left, left]);
});

test('a tap outside closes the emoticon picker', () => {
  const view = strip();
  view.y = 900;
  view.m_pInput.text = '好';
  tap(view.img_em);
  const picker = view.children.find(child => child instanceof EmoticonView)!;
  tap(picker.list_em.getCell(9)!);
  expect([picker.active, view.m_pInput.text]).toEqual([true, '好[10]']);
  view.m_pInput.text = 'x'.repeat(58);
  view.addEm(10);
  expect(view.m_pInput.text).toHaveLength(58);
  tapAt(300, 300);
  clock.tick(17);
  expect(picker.active).toBe(false);
});

test('a stand-alone input field reports its text without markup', () => {
  const field = stage.addChild(new ChatComp2());
  const heard = vi.fn();
  field.init({ cb: heard });
  field.m_pInput.text = '<b>';
  R.notifyView(EEvent.chat_InputEm, 4);
  tap(field.m_pSend);
  expect([heard.mock.calls, field.m_pInput.text]).toEqual([[[{ text: '*b*[4]' }]], '']);
});

test('the floating button snaps to a side when dragged, and opens the chat when tapped', () => {
  const button = R.app.topLayer.addChild(floatingChat());
  const drag = (x: number, y: number) => {
    const from = button.toStage(44, 44);
    clock.tick(250);
    touch.down(from.x, from.y);
    touch.move(from.x + x, from.y + y);
    touch.up(from.x + x, from.y + y);
  };
  drag(0, -43);
  expect([button.x, opened]).toEqual([706, [{ type: World }]]);
  drag(-44, 3000);
  expect([button.x, button.y, ChatData.isIconMoved]).toEqual([706, 1334 - 120 - 44, true]);
  const held = button.toStage(44, 44);
  clock.tick(250);
  touch.down(held.x, held.y);
  touch.move(500, 700);
  touch.leave();
  touch.move(100, 300);
  // A tap elsewhere does not concern it.
  touch.down(100, 300);
  touch.up(100, 300);
  expect([button.x, button.y]).toEqual([706, 700]);
  drag(-332, 0);
  expect([button.x, opened.length]).toEqual([44, 1]);
  stage.resize(750, 800);
  expect(button.y).toBe(800 - 120 - 44);
  stage.resize(750, 1334);
  button.destroy();
});

test('new messages light the chat button until they are seen', () => {
  const button = R.app.topLayer.addChild(floatingChat());
  const mark = button.childNamed('cRed')!;
  const lit = (change: () => void) => {
    change();
    return mark.visible;
  };
  expect(lit(() => ChatData.addChatData(line(World, '我', ME)))).toBe(false);
  expect(lit(() => ChatData.addChatData(line(Server)))).toBe(true);
  expect(lit(() => ChatData.clearGroupNewMsg(World))).toBe(true);
  expect(lit(() => ChatData.clearGroupNewMsg(Server))).toBe(false);
  button.destroy();
});

test.each([
  [10, 30],
  [30, 15],
  [99, 10],
  [0, 30],
])('at level %d the chat cooldown is %d seconds', (level, seconds) => {
  RoleData.level = level;
  ChatData.setCD(World);
  ChatData.setCD(Team);
  expect([ChatData.getCD(World), ChatData.getCD(Team)]).toEqual([seconds, 0]);
});
