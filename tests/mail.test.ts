import { expect, test } from 'vitest';
import { MailData } from '#app/data/MailData';
import { RedPointData } from '#app/data/RedPointData';
import { MailModel } from '#app/model/MailModel';
import type { Label, Panel } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EMailTidType, MailOperation, MailSender, MailType } from '#enums/mail';
import { ProtoDef } from '#enums/ProtoDef';
import { mailboxOf, sendMail } from '../server/game/mail';
import { Refusal } from '../server/tables/errors';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { MailTemplate, mailRefusals } from '../server/tables/mail';
import * as game from './quietGame';

game.useGame();

const titles = (): string[] =>
  game
    .findAll('MailItem')
    .sort((a, b) => a.y - b.y)
    .map(row => game.textOf('lbl_title', row));
const canScroll = (): boolean => (game.findAll('panel', 'MailBaseView')[0] as Panel).scrollBar.touch;

async function openMail(): Promise<void> {
  await game.openFunction(EFuncType.Mail);
  await game.see('维护补偿');
  await game.pass(500);
}

async function closeReward(): Promise<void> {
  await game.until(() => game.topView() !== 'MailBaseView');
  await game.closeViews();
}

test('a mail unfolds in place, pays once, and sinks below the unread ones when it is closed', async () => {
  await game.setGoods(diamonds(0));
  await openMail();
  expect(titles()).toEqual(['维护补偿', '结伴同行', '欢迎来到沼地']);
  await game.tap('维护补偿');
  await game.see(/40分钟/);
  expect(canScroll()).toBe(false);
  await game.doubleTap('领取');
  await closeReward();
  expect([game.owned(diamonds(0)), game.sent(ProtoDef.ObtainMailReq).length]).toEqual([300, 1]);

  await openMail();
  expect(titles()).toEqual(['结伴同行', '维护补偿', '欢迎来到沼地']);
  await game.tap('维护补偿');
  await game.see('img_claimed');
  expect(game.sees('btn_claim')).toBe(false);
});

test('a tap does not open the mail that a new one has moved under the finger', async () => {
  await openMail();
  const place = await game.placeOf('结伴同行');
  sendMail(game.me(), { tid: MailTemplate.Welcome });
  await game.until(() => titles().length === 4);
  expect(await game.tapBeforeAndAfterReading(place, ProtoDef.ReadMailReq)).toEqual([[], [expect.anything()]]);
});

test('a mail closed while it grows stays closed, and the list scrolls again', async () => {
  await openMail();
  await game.tap('结伴同行');
  await game.see('img_sheet');
  await game.tap('结伴同行');
  await game.pass(1500);
  expect([game.sees('MailInfoView'), canScroll(), game.sent(ProtoDef.ReadMailReq).length]).toEqual([false, true, 1]);
});

test('a pushed mail is listed first and the open one stays open; guild mails are not listed', async () => {
  await openMail();
  await game.tap('维护补偿');
  await game.see('btn_claim');
  sendMail(game.me(), { title: '会长的话', sender: MailSender.Guild });
  sendMail(game.me(), { title: '新消息', content: '你好' });
  await game.pass(1000);
  expect(MailData.getMailListByType(MailType.System).map(MailData.getTitle).slice(0, 3)).toEqual([
    '新消息',
    '维护补偿',
    '结伴同行',
  ]);
  expect(game.sees('btn_claim')).toBe(true);
});

test('a long title is squeezed into its row', async () => {
  sendMail(game.me(), { title: '停机维护时间延长至晚上十点的补偿说明与致歉', content: '你好' });
  await openMail();
  const widths = game.findAll('lbl_title').map(label => (label as Label).textWidth);
  expect([Math.max(...widths), (game.findAll('维护补偿')[0] as Label).textWidth]).toEqual([500, 108]);
});

test('the mail being read stays in view, at the line that the player has reached, when new ones move it', async () => {
  for (let i = 0; i < 10; i++) sendMail(game.me(), { title: `第${i}封`, content: '你好<br>'.repeat(40) });
  await game.openFunction(EFuncType.Mail);
  await game.tap('第1封');
  await game.see('MailInfoView');
  const panel = game.findAll('panel', 'MailBaseView')[0];
  const open = (): boolean[] => {
    const [detail] = game.findAll('MailInfoView');
    const top = detail?.toStage(0, 0).y - panel.toStage(0, 0).y;
    return [top >= 0, top + detail?.height <= panel.height];
  };
  expect(open()).toEqual([true, true]);
  const bar = () => (game.findAll('panel_text')[0] as Panel).scrollBar;
  bar().value = 300;
  // It is read now, so it sinks below the others.
  for (const title of ['新消息', '又一封']) {
    sendMail(game.me(), { title, content: '你好' });
    await game.pass(1000);
    expect([...open(), bar().value]).toEqual([true, true, 300]);
  }
});

test('a mail that is opened again begins at its first line and its first reward', async () => {
  const { Heart, HighTicket, Spirit, BreakStone, LuckCoin, BountyScroll } = Item;
  const awards = [Heart, HighTicket, Spirit, BreakStone, LuckCoin, BountyScroll].map(id => prop(id));
  sendMail(game.me(), { title: '长信', content: '你好<br>'.repeat(40), awards });
  await openMail();
  const bars = () => ['panel_text', 'rewards'].map(name => (game.findAll(name)[0] as Panel).scrollBar);
  await game.tap('长信');
  await game.see('btn_claim');
  for (const bar of bars()) bar.value = 50;
  // Each closing reuses the rows in reverse order. So only after the second one is the mail back in its first row.
  for (let i = 0; i < 2; i++) {
    await game.tap('长信');
    await game.miss('btn_claim');
    await game.tap('长信');
    await game.see('btn_claim');
  }
  expect(bars().map(({ value }) => value)).toEqual([0, 0]);
});

test('the one-key button claims, then marks as read, then is disabled; this hides the red point', async () => {
  await game.until(() => RedPointData.check(EFuncType.Mail));
  await openMail();
  await game.tap('一键领取');
  await closeReward();
  await openMail();
  await game.tap('一键已读');
  await game.tap('一键领取');
  await game.pass(1500);
  expect([game.toasts.at(-1), RedPointData.check(EFuncType.Mail)]).toEqual(['没有可操作邮件', 0]);

  await game.tap('删除邮件');
  await game.tap('确定');
  await game.see('邮箱空空如也');
  expect([game.sees('btn_oneKey'), game.sees('btn_delete')]).toEqual([false, false]);
});

test('a deletion is carried out, also while the answer to the one-key button is late', async () => {
  await openMail();
  game.delay(ProtoDef.OnekeyMailReq, 3000);
  for (const operation of [MailOperation.Claim, MailOperation.Delete])
    MailModel.RequestOnekeyMailReq(MailType.System, operation);
  // Only the unread one is left.
  await game.until(() => titles().join() === '结伴同行');
});

test('parameters are neither markup nor placeholders', async () => {
  await openMail();
  sendMail(game.me(), { tid: MailTemplate.Letter, params: ['<color=f00>%s</color>'] });
  await game.tap('信使的问候');
  await game.see('lbl_content');
  expect(game.textOf('lbl_content')).toContain('*color=f00*％s*/color*');
  expect(MailData.analysisMailParam(0, '%s和%d和%s', ['%s', '2'])).toBe('％s和2和%s');
  expect(MailData.analysisMailParam(EMailTidType.ETid_600501, '%s、%s', ['x', '1', '1160105'])).toMatch(/^[^%]+、%s$/);
});

test('the server spares unclaimed mails, pays each once, and keeps mailboxes apart', async () => {
  const { client, player } = await game.joinAs('postman');
  const { id } = mailboxOf(player).mails.at(-1)!;
  const oneKey = (opera: number) => client.ask(ProtoDef.OnekeyMailReq, { type: MailType.System, opera });
  await oneKey(MailOperation.Read);
  await oneKey(MailOperation.Delete);
  expect(mailboxOf(player).mails.map(mail => mail.id)).toEqual([id]);
  for (let i = 0; i < 120; i++) sendMail(player, { title: '通知' });
  expect([mailboxOf(player).mails.length, mailboxOf(player).mails[0].id]).toEqual([100, id]);

  expect(await client.ask(ProtoDef.ObtainMailReq, { id })).toEqual({});
  expect(await client.ask(ProtoDef.ObtainMailReq, { id })).toEqual({ error: Refusal.Received });
  expect(await oneKey(MailOperation.Claim)).toEqual({ error: Refusal.Received });
  expect(await oneKey(3)).toEqual({ error: Refusal.BadRequest });
  const foreign = mailboxOf(game.me()).mails.at(-1)!.id;
  expect(await client.ask(ProtoDef.ObtainMailReq, { id: foreign })).toEqual({ error: mailRefusals.codes.NoMail });
});
