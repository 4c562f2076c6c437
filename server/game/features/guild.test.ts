import { afterEach, beforeEach, expect, onTestFinished, test } from 'vitest';
import { GuildPermiss, GuildPosition } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { RequestId } from '#formats/messages';
import { Server } from '../../Server';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { GuildMail, guildRefusals } from '../../tables/guild';
import { countOf } from '../goods';
import { findGuild, guildOf, ownGuild, postOf } from '../guild';
import { mailboxOf } from '../mail';
import { roleOf } from '../role';
import { TestClient } from '../TestClient';

const { codes } = guildRefusals;
const { President, Official, Member } = GuildPosition;

// Computer players of the sample player's guild, and one who has applied to it.
const PRESIDENT = 1003;
const OFFICIAL = 1008;
const MEMBER = 1012;
const APPLICANT = 1030;

let server: Server;
let client: TestClient;

beforeEach(async () => {
  server = await Server.start();
  client = await TestClient.enter(server, 'ann');
});
afterEach(() => server.stop());

const me = () => server.game.everybody()[0];
const command = (name: string, ...words: unknown[]) => server.game.commands.get(name)!(me(), ...words.map(String));
const ask = (id: ProtoDef, body: object = {}) => client.ask(id as RequestId, body as never);

test.each<[GuildPermiss, ProtoDef, object]>([
  [GuildPermiss.Appoint, ProtoDef.SetPostReq, { target: MEMBER, post: Official }],
  [GuildPermiss.Demotion, ProtoDef.SetPostReq, { target: OFFICIAL, post: Member }],
  [GuildPermiss.Retire, ProtoDef.SetPostReq, { target: MEMBER, post: President }],
  [GuildPermiss.KickOut, ProtoDef.KickOutFactoinReq, { target: MEMBER }],
  [GuildPermiss.Notice, ProtoDef.NoticeChangeReq, { notice: '你好' }],
  [GuildPermiss.Recruit, ProtoDef.FRecruitReq, {}],
  [GuildPermiss.JoinLevel, ProtoDef.JoinChangeReq, { limitLevel: 30 }],
  [GuildPermiss.JoinLevel, ProtoDef.AutoJoinReq, { autoJoin: false, autoJoinLv: 30 }],
  [GuildPermiss.FixName, ProtoDef.ChangeNameReq, { name: '新名字' }],
  [GuildPermiss.FixFlag, ProtoDef.ChangeFlagReq, { flagId: 5 }],
  [GuildPermiss.Dismiss, ProtoDef.DissolveFactionReq, {}],
  [GuildPermiss.Appy, ProtoDef.CheckJoinFactionReq, { target: APPLICANT, type: 0 }],
])('the right %s decides on request %d', async (right, id, body) => {
  command('guildPost', Member);
  expect(await ask(id, body)).toEqual({ error: Refusal.NoRight });

  // The table's own column decides, also for a president.
  command('guildPost', President);
  const row = tables.SociatyPostCfg.get(President)!;
  onTestFinished(() => void Object.assign(row, { [right]: 1 }));
  Object.assign(row, { [right]: 0 });
  expect(await ask(id, body)).toEqual({ error: Refusal.NoRight });
  Object.assign(row, { [right]: 1 });
  expect(await ask(id, body)).not.toHaveProperty('error');
});

test('an official can expel only ordinary members, and invalid settings of a president are refused', async () => {
  for (const target of [PRESIDENT, OFFICIAL, me().rid])
    expect(await ask(ProtoDef.KickOutFactoinReq, { target })).toEqual({ error: Refusal.NoRight });
  command('guildPost', President);
  const diamonds = countOf(me(), RoleAttrEnum.Diamond);
  const refused: [ProtoDef, object, Refusal][] = [
    [ProtoDef.KickOutFactoinReq, { target: 1001 }, Refusal.Gone],
    [ProtoDef.SetPostReq, { target: me().rid, post: Member }, Refusal.NoRight],
    [ProtoDef.SetPostReq, { target: MEMBER, post: 4 }, Refusal.BadRequest],
    [ProtoDef.CheckJoinFactionReq, { target: 1001, type: 0 }, codes.NoApplication],
    [ProtoDef.ChangeNameReq, { name: '北境之盾' }, Refusal.NameTaken],
    [ProtoDef.ChangeNameReq, { name: '<b>' }, Refusal.BadName],
    [ProtoDef.NoticeChangeReq, { notice: '长'.repeat(61) }, codes.BadNotice],
    [ProtoDef.JoinChangeReq, { limitLevel: -1 }, Refusal.BadRequest],
    [ProtoDef.AutoJoinReq, { autoJoin: true, autoJoinLv: 101 }, Refusal.BadRequest],
    [ProtoDef.ChangeFlagReq, { flagId: 99 }, Refusal.BadRequest],
    [ProtoDef.CreateFactionReq, { name: '第二家', flagId: 1, notice: '好' }, codes.InGuild],
    [ProtoDef.JoinFactionReq, { id: 3 }, codes.InGuild],
    [ProtoDef.FAccuseReq, {}, codes.PresidentActive],
    [ProtoDef.DonateReq, { type: 4 }, Refusal.BadRequest],
    [ProtoDef.SkillUpReq, { id: 102 }, Refusal.NotReached],
    [ProtoDef.SkillResetReq, { type: 1 }, Refusal.BadRequest],
    [ProtoDef.FBodBoxOpenReq, { index: 1 }, codes.BoxGone],
  ];
  for (const [id, body, error] of refused) expect(await ask(id, body), ProtoDef[id]).toEqual({ error });
  expect(countOf(me(), RoleAttrEnum.Diamond)).toBe(diamonds);
});

test('changing the guild allows no second donation on the same day, and donating needs a guild', async () => {
  const goods = [...tables.ShopGoodsCfg.values()].find(({ type }) => type === 5)!;
  await ask(ProtoDef.DonateReq, { type: 1 });
  await ask(ProtoDef.QuitFactionReq);
  for (const [id, body] of [
    [ProtoDef.DonateReq, { type: 1 }],
    [ProtoDef.SkillUpReq, { id: 101 }],
    [ProtoDef.FBodBoxOpenReq, { index: 3 }],
    [ProtoDef.onShopBuyGoodsReq, { id: goods.id, num: 1 }],
  ] as const)
    expect(await ask(id, body)).toEqual({ error: Refusal.NoGuild });
  roleOf(me()).level = 50;
  expect(await ask(ProtoDef.JoinFactionReq, { id: 2 })).toEqual({ error: Refusal.Level });
  expect(await ask(ProtoDef.JoinFactionReq, { id: 3 })).toMatchObject({ isJoin: true });
  expect(await ask(ProtoDef.DonateReq, { type: 1 })).toEqual({ error: codes.Donated });
});

test('a guild led by a real player is filled with computer players, who leave when it is disbanded', async () => {
  await ask(ProtoDef.QuitFactionReq);
  await ask(ProtoDef.CreateFactionReq, { name: '新家', flagId: 2, notice: '欢迎' });
  const guild = ownGuild(me());
  const row = tables.SociatyUpCfg.get(1)!;
  const { num } = row;
  onTestFinished(() => void Object.assign(row, { num }));
  Object.assign(row, { num: 3 });
  for (let i = 0; i < 5; i++) server.game.moveClock('+20s');
  const applicants = guild.applications.map(({ rid }) => rid);
  const answers = [];
  for (const target of applicants) answers.push(await ask(ProtoDef.CheckJoinFactionReq, { target, type: 0 }));
  expect(answers).toMatchObject([{ resp: true }, { resp: true }, { error: Refusal.Full }]);

  await ask(ProtoDef.QuitFactionReq);
  expect([findGuild(server.game, guild.id), guildOf(server.game.find(applicants[0])!)]).toEqual([undefined, undefined]);
});

test('an impeachment ends for all members when the one who began it leaves', async () => {
  const bob = await TestClient.enter(server, 'bob');
  command('guildAway');
  await bob.ask(ProtoDef.FAccuseReq);
  await ask(ProtoDef.FactionHallReq);
  client.received = [];
  await bob.ask(ProtoDef.QuitFactionReq);
  expect((await client.next(ProtoDef.FactionHallReq)).body.accuseTime).toBe(0);
});

test('who waits for an answer is admitted once the guild admits automatically', async () => {
  command('guildPost', President);
  const bob = await TestClient.enter(server, 'bob');
  await bob.ask(ProtoDef.QuitFactionReq);
  const { id } = ownGuild(me());
  await ask(ProtoDef.AutoJoinReq, { autoJoin: false, autoJoinLv: 50 });
  expect(await bob.ask(ProtoDef.JoinFactionReq, { id })).toMatchObject({ isJoin: false });
  await ask(ProtoDef.AutoJoinReq, { autoJoin: true, autoJoinLv: 50 });
  expect(await bob.ask(ProtoDef.FactionHallReq)).toMatchObject({ detail: { faction: { id } } });
  expect(ownGuild(me()).applications.every(({ rid }) => roleOf(server.game.find(rid)!).level < 50)).toBe(true);
});

test('an impeachment is cancelled when the president logs in', async () => {
  command('guildPost', President);
  const bob = await TestClient.enter(server, 'bob');
  me().connection = null;
  server.game.moveClock('+1s');
  server.game.moveClock('+167h');
  expect(await bob.ask(ProtoDef.FAccuseReq, {})).toEqual({ error: codes.PresidentActive });
  server.game.moveClock('+1h');
  expect(await bob.ask(ProtoDef.FAccuseReq, {})).toHaveProperty('accuseTime');
  await TestClient.enter(server, 'ann');
  server.game.moveClock('+2d');
  expect([postOf(me()), ownGuild(me()).impeachment]).toEqual([President, undefined]);
});

test('refused computer players leave a guild in peace for the day', async () => {
  await ask(ProtoDef.QuitFactionReq);
  await ask(ProtoDef.CreateFactionReq, { name: '新家', flagId: 2, notice: '欢迎' });
  // Far from midnight.
  server.game.moveClock('10:00');
  const refused: number[] = [];
  for (let i = 0; i < 20; i++) {
    server.game.moveClock('+20s');
    for (const { rid } of ownGuild(me()).applications) {
      await ask(ProtoDef.CheckJoinFactionReq, { target: rid, type: 1 });
      refused.push(rid);
    }
  }
  expect([refused.length, new Set(refused).size]).toEqual([6, 6]);
});

test('a president who stays away too long is replaced, and finds a mail about it', async () => {
  command('guildPost', President);
  const bob = await TestClient.enter(server, 'bob');
  me().connection = null;
  server.game.moveClock('+1s');
  server.game.moveClock('+168h');
  await bob.ask(ProtoDef.FAccuseReq, {});
  server.game.moveClock('+1d');
  const mails = mailboxOf(me()).mails.filter(({ tid }) => tid === GuildMail.Impeached);
  expect([postOf(me()), mails.length]).toEqual([Member, 1]);
});

test.each([
  [21, []],
  [22, ['onChatGroup']],
])('at level %i the guilds’ calls for members bring %j', async (level, names) => {
  roleOf(me()).level = level;
  const pushes = await client.during(() => command('recruit'));
  expect(pushes.map(([name]) => name)).toEqual(names);
});
