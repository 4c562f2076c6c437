import { expect, test } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { Refusal } from '../../tables/errors';
import { prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { addTestRow } from '../addTestRow';
import { reward } from '../goods';
import { TestClient } from '../TestClient';
import { client, player, server, useBeginner } from '../useBeginner';
import { pushRole } from './profile';

useBeginner();

test('the first name is free, the next one costs a card or diamonds', async () => {
  await TestClient.enter(server, 'bob');
  const [, bob] = server.game.everybody();
  const rename = (nick: string) => client.ask(ProtoDef.RoleRenameResp, { nick, inviteCode: '', inviteServerId: 0 });
  const messages = [];
  reward(player, RewardType.GET_ITEM, [prop(Item.RenameCard)]);
  await client.during(() => {});
  for (const nick of ['石楠', '石楠', '太长的名字不可以', 'a b', '', '青苔', '金雀', '晚钟'])
    messages.push([await rename(nick), client.names.slice(0, -1)]);
  expect(messages).toEqual([
    [{ nick: '石楠' }, []],
    [{ error: Refusal.NameTaken }, []],
    [{ error: Refusal.BadName }, []],
    [{ error: Refusal.BadName }, []],
    [{ error: Refusal.BadName }, []],
    [{ nick: '青苔' }, ['onSubProp']],
    [{ nick: '金雀' }, ['onPropertyUpdate']],
    [{ error: Refusal.TooPoor }, []],
  ]);
  const { data } = await (await fetch(`${server.url}/?action=server.lists&open_id=ann`)).json();
  expect(data[0]).toMatchObject({ nick: '金雀', level: 1 });
  expect(await client.ask(ProtoDef.onOtherPlayerInfoReq, { rid: bob.rid })).toMatchObject({
    rid: bob.rid,
    isApply: true,
  });
});

const listedHead = () => server.game.state.accounts.get('ann')!.roles[1].head;

test('a limited portrait is unlocked with its item, and expires', async () => {
  const head = 90_001;
  addTestRow('CharIconCfg', { headId: head, type: 3, value: { id: Item.Heart, langid: 0, day: 2, icon: 'owl.png' } });
  expect(await client.ask(ProtoDef.ModifyHeadResp, { head })).toEqual({ error: Refusal.NotReached });
  expect(await client.ask(ProtoDef.ActivationLimitHeadResp, { head })).toEqual({ error: Refusal.TooPoor });
  reward(player, RewardType.GET_ITEM, [prop(Item.Heart)]);
  await client.during(() => {});
  const msgLimitHead = { head, endTime: expect.any(Number) };
  const shown = await client.ask(ProtoDef.ActivationLimitHeadResp, { head });
  expect(shown).toEqual({ defaultHead: 10001, showHead: head, msgLimitHead });
  expect(listedHead()).toBe('owl.png');
  expect(client.names).toEqual(['onSubProp', 'ActivationLimitHeadResp']);
  expect(await client.ask(ProtoDef.ActivationHeadResp)).toMatchObject({ msgLimitHead: [msgLimitHead] });
  expect(await client.ask(ProtoDef.ModifyHeadResp, { head: 10001 })).toEqual({ defaultHead: 10001, showHead: 10001 });
});

test('a frame is activated with its item, then worn', async () => {
  addTestRow('HeadBoxCfg', { id: 99, propId: Item.Heart, time: 30 });
  reward(player, RewardType.GET_ITEM, [prop(Item.Heart)]);
  await client.during(() => {});
  const msgFrame = { id: 99, endTime: expect.any(Number) };
  expect(await client.ask(ProtoDef.FitFrameResp, { type: 2, id: 99 })).toEqual({ error: Refusal.NotReached });
  expect(await client.ask(ProtoDef.FitFrameResp, { type: 1, id: 99 })).toEqual({ msgFrame });
  expect(await client.ask(ProtoDef.FitFrameResp, { type: 1, id: 99 })).toEqual({ error: Refusal.Received });
  const worn = await client.ask(ProtoDef.FitFrameResp, { type: 2, id: 99 });
  expect(worn).toEqual({ defaultFrame: 0, showFrame: 99, msgFrame });
  expect((await client.ask(ProtoDef.FrameDataResp)).msgFrame).toEqual([{ id: 0, endTime: -1 }, msgFrame]);
});

test('after a login, an expired portrait and frame are replaced by the previous ones', async () => {
  addTestRow('CharIconCfg', { headId: 90_002, type: 3, value: { id: Item.Heart, langid: 0, day: 2, icon: 'owl.png' } });
  addTestRow('HeadBoxCfg', { id: 98, propId: Item.Heart, time: 1 });
  reward(player, RewardType.GET_ITEM, [prop(Item.Heart, 2)]);
  await client.ask(ProtoDef.ActivationLimitHeadResp, { head: 90_002 });
  await client.ask(ProtoDef.FitFrameResp, { type: 1, id: 98 });
  await client.ask(ProtoDef.FitFrameResp, { type: 2, id: 98 });
  const pushedRole = async () => (await client.during(() => pushRole(player)))[0][1];
  expect(await pushedRole()).toMatchObject({ showHead: 90_002, showFrame: 98, msgLimitHead: {} });
  const { limitedHeads, frames } = player.record.kept as Record<string, { list: { endTime: number }[] }>;
  limitedHeads.list[0].endTime = frames.list[0].endTime = 1;
  const back = await pushedRole();
  expect(back).toMatchObject({ showHead: 10_001, showFrame: 0, msgFrame: { id: 0, endTime: -1 } });
  expect([back.msgLimitHead, listedHead()]).toEqual([undefined, 'hero1.png']);
});

test('a gift code can be used once', async () => {
  const redeem = (content: string) => client.ask(ProtoDef.GiftPackConvertResp, { content });
  expect(await redeem(' quillmoor')).toEqual({});
  expect(client.names).toEqual(['onPropertyUpdate', 'onAwardShowResp', 'GiftPackConvertResp']);
  expect([await redeem('QUILLMOOR'), await redeem('?')]).toEqual([
    { error: Refusal.Received },
    { error: Refusal.BadCode },
  ]);
});

test('a guide is finished with its last step, or when it is skipped', async () => {
  const steps = [77_001, 77_002];
  for (const [i, id] of steps.entries()) addTestRow('GuideStepCfg', { id, guideId: 77, guideNum: i + 1 });
  const progress = () => client.ask(ProtoDef.onGuideStep);
  expect(await progress()).toEqual({ largeGuide: [], smallGuide: [] });
  expect(await client.ask(ProtoDef.GuideUploadStep, { smallGuide: steps[0], type: 1 })).toEqual({});
  expect(await progress()).toEqual({ largeGuide: [], smallGuide: [steps[0]] });
  await client.ask(ProtoDef.GuideUploadStep, { smallGuide: steps[1], type: 1 });
  await client.ask(ProtoDef.GuideUploadStep, { smallGuide: steps[1], type: 2 });
  await client.ask(ProtoDef.SkipLargeGuide, { largeGuide: 110 });
  // Neither exists, so neither is kept.
  await client.ask(ProtoDef.SkipLargeGuide, { largeGuide: 78 });
  await client.ask(ProtoDef.GuideUploadStep, { smallGuide: 78_001, type: 1 });
  expect(await progress()).toEqual({ largeGuide: [77, 110], smallGuide: steps });
});
