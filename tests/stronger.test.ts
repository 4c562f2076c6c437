import { expect, test } from 'vitest';
import { HeroData } from '#app/data/HeroData';
import { getTujianAttr } from '#app/data/hero/strength';
import { StrongerData } from '#app/data/StrongerData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { heatOf } from '#app/view/hero/discuss/heat';
import type { StrongerRankItem } from '#app/view/stronger/StrongerRankItem';
import type { StrongerResItemS } from '#app/view/stronger/StrongerResItemS';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { GuideId, GuideStepBeginId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { GrowthKind, JUMP_BACK } from '#enums/stronger';
import { TEMPLE, timesOf, WORLD_BOSS } from '../server/game/features/clocks';
import { heroesOf } from '../server/game/features/heroes';
import { tables, texts } from '../server/tables';
import * as game from './quietGame';

game.useGame();

async function openTab(name: string): Promise<void> {
  R.notifyView(EEvent.StrongerView);
  await game.tap(name);
  await game.pass(500);
}

const rankedHeroes = () => (game.findAll('StrongerRankItem') as StrongerRankItem[]).map(({ itemData }) => itemData!);

test('the like ranking is hottest at its top, follows a like, and is filtered by camp', async () => {
  game.delay(ProtoDef.IntensifyRankResp, 3000);
  await openTab('推荐阵容');
  expect(game.sees('还没有人上榜')).toBe(false);
  await game.see('StrongerRankItem');
  const [{ praise }] = rankedHeroes();
  expect(heatOf(1)).toBeGreaterThan(heatOf(StrongerData.rankDataList.length));
  await game.tap('btn_discuss');
  await game.see(String(praise));
  await game.tap('img_like');
  ViewMgr.history();
  await game.see(`点赞 ${praise + 1}`);
  await game.tap('item_2', 'filter');
  expect(new Set(rankedHeroes().map(row => tables.HeroBaseCfg.get(row.tid)!.team))).toEqual(new Set([2]));
});

test("a formation's member opens with the album figures of its level", async () => {
  const [{ monsterId }] = tables.StrenghzrtjCfg.values();
  const { cardId, lel } = tables.MonsterCfg.get(tables.MonsterGroupCfg.get(monsterId)!.m1)!;
  await openTab('推荐阵容');
  await game.tap('HeroIcon', 'StrongerFormItem');
  await game.see(String(getTujianAttr(cardId, lel)![101]), 'StrongerCheckHero');
});

test('unfolding a row folds the other one, and the list closes the gap', async () => {
  await openTab('获取资源');
  const rows = game.findAll('StrongerResItem');
  await game.tap('装备', 'StrongerResView');
  const ways = [...tables.StrengthzytjCfg.values()].filter(({ type }) => type === 5);
  expect(rows[5].y).toBe(5 * 136 + ways.length * 160 - 10);
  await game.tap('战灵', 'StrongerResView');
  expect([rows[5].y, game.findAll('收起').length]).toEqual([5 * 136, 1]);
});

test('a way back only closes the window', async () => {
  await openTab('获取资源');
  await game.tap('金币', 'StrongerResView');
  const [way] = game.findAll('StrongerResItemS') as StrongerResItemS[];
  way.updateCell({ ...way.itemData!, getPath: JUMP_BACK });
  await game.tap('前往');
  await game.miss('StrongerView');
});

test('the advice to buy diamonds leads to their sale, also before the month cards are bought', async () => {
  await openTab('获取资源');
  await game.tap('钻石', 'StrongerResView');
  const ways = game.findAll('StrongerResItemS') as StrongerResItemS[];
  ways[0].updateCell([...tables.StrengthzytjCfg.values()].find(({ nameId }) => texts.get(nameId) === '充值')!);
  await game.tap('前往');
  await game.see('￥6');
});

const JUMPS = [...new Set([...tables.StrengthzytjCfg.values()].map(({ getPath }) => getPath))];

test.each(JUMPS)('the way %i opens its screen', async jump => {
  const { now } = game.server.game;
  // The world boss opens with the temple.
  if (![TEMPLE, WORLD_BOSS].every(rhythm => timesOf(rhythm, now).isOpen))
    await game.setTime(timesOf(TEMPLE, now).opens + 1);
  R.notifyView(EEvent.StrongerView);
  await game.see('StrongerView');
  FuncUtils.funJump(jump);
  await game.pass(1500);
  expect(game.toasts).toEqual([]);
  // The campaign is a page of the main menu, beneath all views.
  if (jump === Number(EEvent.HangUpView)) expect([game.topView(), game.sees('HangUpView')]).toEqual([undefined, true]);
  else expect([undefined, 'StrongerView']).not.toContain(game.topView());
});

test("a hero's growth is listed by kind, with the server's best where it has one", () => {
  const hero = HeroData.getHeroById(heroesOf(game.me())[0].id)!;
  StrongerData.curIHeroInfo = hero;
  StrongerData.updataHeroData({ heroId: hero.heroId, power: 1, data: [{ type: GrowthKind.Star, score: 13 }] });
  const [level, , star, ...others] = StrongerData.getStrongerListById(hero.heroId).map(({ info }) => info);
  expect([level, star]).toEqual([{ myValue: hero.level }, { type: GrowthKind.Star, score: 13, myValue: hero.star }]);
  expect(others).toHaveLength(4);
});

test('the guide leads over the campaign to the window', async () => {
  await game.setLevel(8);
  await game.resetGuide(GuideId.PSP);
  expect(await game.followGuide(GuideId.PSP)).toContain(GuideStepBeginId.PSP + 10);
  await game.see('StrongerView');
});
