import { expect, test } from 'vitest';
import { BattleData } from '#app/data/BattleData';
import { VideoStudioData } from '#app/data/VideoStudioData';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import type { VideoStudioListItemView } from '#app/view/videoStudio/VideoStudioListItemView';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import type { List } from '#engine';
import { ChatType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import { JumpType } from '#enums/JumpType';
import { ProtoDef } from '#enums/ProtoDef';
import { EVideo, MAX_COLLECTED } from '#enums/replays';
import { friendsOf } from '../server/game/friends';
import { galleryOf } from '../server/game/replayGallery';
import { chatRefusals } from '../server/tables/chat';
import { Refusal } from '../server/tables/errors';
import { replayRefusals } from '../server/tables/replays';
import * as game from './quietGame';

game.useGame();

const LIST = ProtoDef.onReportGetReportListReq_262003;
const LIKE = ProtoDef.onReportLikeReq_262001;
const COLLECT = ProtoDef.onReportCollectReq_262006;
const PLAY = ProtoDef.onReportPlayReq_262008;
const SHARE = ProtoDef.onReportShareReq_262009;

const cells = (view = 'VideoStudioMainView') =>
  game.findAll('VideoStudioListItemView', view) as VideoStudioListItemView[];

async function openGallery(): Promise<void> {
  R.notifyView(EEvent.VideoStudioMain);
  await game.see('VideoStudioListItemView');
  await game.pass(500);
}

test('a replay list is requested again only after a minute, and the filter narrows the top list', async () => {
  await openGallery();
  await game.tap('img_combo');
  await game.tap('公会争霸', 'combo');
  expect(cells().map(cell => cell.lbl_kind.text)).toEqual(['公会争霸', '公会争霸']);
  await game.tap('天梯赛', 'list_tab');
  await game.closeViews();
  await openGallery();
  expect(game.sent(LIST)).toEqual([{ type: EVideo.WeekTop }, { type: EVideo.JJCArena }]);
  await game.skipTime(60);
  await game.tap('天梯赛', 'list_tab');
  expect([game.sent(LIST).length, game.sees('combo')]).toEqual([3, false]);
});

test('a tab whose list was lost with the connection is blank until it comes after the reconnect', async () => {
  await openGallery();
  game.delay(LIST, Infinity);
  await game.tap('公会争霸', 'list_tab');
  expect([cells(), game.sees('ItemEmpty')]).toEqual([[], false]);
  game.delay(LIST, 0);
  await game.reconnect();
  expect(new Set(cells().map(cell => cell.lbl_kind.text))).toEqual(new Set(['公会争霸']));
});

test.each([1, 2])('likes and collected fights are right after lost answers, at opening %i', async openings => {
  for (let i = 0; i < openings; i++) {
    await game.closeViews();
    await openGallery();
  }
  const openCollection = async (text: string) => {
    await game.tap('我的收藏');
    await game.see(text);
    ViewMgr.history();
    await game.pass(500);
  };
  await openCollection('已收藏：0/30');
  const { like } = cells()[0].itemData!;
  await game.loseAnswer(LIKE, () => game.tap(cells()[0].btn_like));
  await game.loseAnswer(COLLECT, () => game.tap(cells()[0].btn_collect));
  const [{ lbl_like, lbl_likeCount, lbl_collect }] = cells();
  const shown = [lbl_like, lbl_likeCount, lbl_collect].map(({ text }) => text);
  expect(shown).toEqual(['已点赞', String(like + 1), '已收藏']);
  expect(game.sees('今日可点赞：2/3')).toBe(true);
  await openCollection('已收藏：1/30');
});

test('a fight is watched and counted; its statistics open without playing it', async () => {
  await openGallery();
  const [cell] = cells();
  const { play } = cell.itemData!;
  await game.tap('数据', cell);
  await game.see('BattleResultInfo');
  expect(BattleData.battleNum).toBe(0);
  ViewMgr.history();
  await game.doubleTap(cell.btn_play);
  await game.until(() => BattleData.doingBattle?.isRecord);
  expect([BattleData.battleNum, cell.lbl_playCount.text]).toEqual([1, String(play + 1)]);
  expect([VideoStudioData.checkCanPlay(), game.toasts]).toEqual([false, ['战斗中无法观看录像']]);
  await game.skipBattle();
  await game.see('BattleResult');
});

test.each(['btn_like', 'btn_collect'] as const)('%s selects the tab again, with all kinds of fights', async button => {
  await openGallery();
  const all = cells().map(cell => cell.itemData!.id);
  await game.tap('img_combo');
  await game.tap('公会争霸', 'combo');
  expect(cells().map(cell => cell.itemData!.id)).not.toEqual(all);
  await game.reconnect();
  expect(cells().map(cell => cell.itemData!.id)).not.toEqual(all);
  await game.tap(cells()[0][button]);
  expect(cells().map(cell => cell.itemData!.id)).toEqual(all);
  expect(game.textOf('combo')).toContain('全部');
  // The list stays where it is.
  const { scrollBar } = await game.see<List>('list', 'VideoStudioMainView');
  scrollBar.value = 300;
  await game.pass(100);
  await game.tap(cells().find(cell => game.sees(cell[button]))![button]);
  await game.pass(500);
  expect([game.sent(button === 'btn_like' ? LIKE : COLLECT).length, scrollBar.value]).toEqual([2, 300]);
});

test('each fight can be liked once, and three likes are allowed a day', async () => {
  await openGallery();
  const { like } = cells()[0].itemData!;
  for (const _ of [1, 2]) await game.tap(cells()[0].btn_like);
  expect([cells()[0].lbl_likeCount.text, cells()[0].lbl_like.text]).toEqual([String(like + 1), '已点赞']);
  for (const { id, type } of VideoStudioData.getListByType(EVideo.WeekTop)!.report.slice(2, 4))
    VideoStudioData.arrLikeIds!.push({ id, type });
  await game.tap(cells()[1].btn_like);
  expect([game.toasts, game.sent(LIKE).length]).toEqual([['已经点过赞了', '今日点赞次数已用完'], 1]);
  await game.closeViews();
  await game.setTime('00:00');
  await openGallery();
  await game.see('今日可点赞：3/3');
  expect(game.sent(LIST).length).toBe(2);
});

test('a collected fight outlasts its week, and leaves the collection only there', async () => {
  await openGallery();
  const { id } = cells()[0].itemData!;
  for (const _ of [1, 2]) await game.tap(cells()[0].btn_collect);
  expect([game.toasts, game.sent(COLLECT).length]).toEqual([['已收藏'], 1]);
  await game.skipTime(8 * 86_400);
  await game.closeViews();
  await openGallery();
  await game.tap('我的收藏');
  await game.see('已收藏：1/30');
  expect(cells('VideoStudioMyVideoView')[0].itemData!.id).toBe(id);
  await game.tap('取消收藏');
  await game.see('已收藏：0/30');
});

test('a shared fight is a link in the chat that plays it, and the next share must wait', async () => {
  const { client } = await game.joinAs('viewer');
  await openGallery();
  const { id, type } = cells()[0].itemData!;
  await game.tap(cells()[0].btn_share);
  await game.doubleTap('世界');
  await game.miss('VideoStudioShareView');
  await game.tap(cells()[0].btn_share);
  expect(game.toasts).toEqual(['分享成功', '操作过于频密']);
  const segments = client.bodies(ProtoDef.onChatGroup).flatMap(({ chatMsg }) => chatMsg?.templateFiters ?? []);
  expect(segments).toContain(`${JumpType.Video_Data}__${type}_${id}`);
  ChatJumpUtils.doJump(`${JumpType.Video_Data}_${type}_${id}`);
  await game.skipBattle();
  expect(game.sent(PLAY)).toEqual([{ id, type }]);
});

test('the server keeps a duel for both players, and refuses what the rules forbid', async () => {
  const { client, player } = await game.joinAs('duellist');
  await client.ask(ProtoDef.onFriendBattleReq, { fid: friendsOf(player)[0].rid });
  await client.ask(LIST, { type: EVideo.Owner });
  const [{ report = [] }] = client.bodies(LIST);
  expect(report.map(({ type, roles }) => [type, roles[0].rid, roles[1].heros.length])).toEqual([
    [EVideo.Friend, player.rid, 6],
  ]);

  const { replays } = galleryOf(game.server.game);
  const marks = replays.slice(-4).map(({ id, type }) => ({ id, type }));
  for (const mark of marks.slice(1)) await client.ask(LIKE, mark);
  await client.ask(SHARE, { ...marks[0], chatType: ChatType.World, attName: '', defName: '' });
  replays.unshift(
    ...Array.from({ length: MAX_COLLECTED }, (_, i) => ({ ...replays[0], id: -i, collectors: [player.rid] })),
  );
  const cases: [ProtoDef, object, number][] = [
    [LIKE, marks[1], replayRefusals.codes.Liked],
    [LIKE, marks[0], replayRefusals.codes.NoLikes],
    [COLLECT, marks[0], replayRefusals.codes.CollectionFull],
    [ProtoDef.onReportUnclollectReq_262007, marks[0], Refusal.NoReplay],
    [PLAY, { ...marks[0], type: EVideo.Owner }, Refusal.NoReplay],
    [LIST, { type: 8 }, Refusal.BadRequest],
    [SHARE, { ...marks[0], chatType: ChatType.System }, Refusal.BadRequest],
    [SHARE, { ...marks[0], chatType: ChatType.World }, chatRefusals.codes.TooFast],
  ];
  for (const [id, body, error] of cases) expect([id, await client.askUnchecked(id, body)]).toEqual([id, { error }]);
});
