import { expect, test, vi } from 'vitest';
import { Model3D } from '#app/components/model/Model3D';
import { HeroData } from '#app/data/HeroData';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { checkSkinShowRed } from '#app/data/hero/redPoints';
import { getHeroPower } from '#app/data/hero/strength';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { heroesOf, removeHeroes } from '../server/game/features/heroes';
import { skinsOf } from '../server/game/features/ownSkins';
import { lineUpOf } from '../server/game/playerBrief';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { prop } from '../server/tables/give';
import * as game from './quietGame';

game.useGame();

const FROST = 1;
const wearer = () => heroesOf(game.me())[0];
const onClient = () => HeroData.getHeroById(wearer().id)!;

async function wearFrost(): Promise<void> {
  R.notifyView(EEvent.HeroMainView, { cardIndex: 0, teamType: 0, arrHeroInfo: [onClient()] });
  await game.pass(1500);
  await game.tap('皮肤', 'HeroMainView');
  await game.tap('穿戴');
  await game.see('卸下');
}

test('a skin adds the same power on both sides until it is taken off, and is no longer new once seen', async () => {
  const before = getHeroPower(onClient());
  expect(checkSkinShowRed(onClient())).toBe(true);
  await wearFrost();
  expect(wearer().power).toBeGreaterThan(before);
  expect(getHeroPower(onClient())).toBe(wearer().power);
  await game.tap('卸下');
  await game.see('穿戴');
  expect([wearer().power, getHeroPower(onClient())]).toEqual([before, before]);
  expect(checkSkinShowRed(onClient())).toBe(false);
});

test('the skin that the player looks at stays in the middle while they look at another tab', async () => {
  await wearFrost();
  const { x, y } = await game.placeOf('box_carousel');
  game.tapAt({ x: x + 200, y });
  await game.see('穿戴');
  await game.tap('装备', 'HeroMainView');
  await game.tap('皮肤', 'HeroMainView');
  expect(game.sees('穿戴')).toBe(true);
});

test.each([true, false])('in a line-up and in a battle the hero appears in its skin: %s', async isShown => {
  await wearFrost();
  if (!isShown) await game.tap('img_see');
  await game.closeViews();
  const inLineUp = lineUpOf(game.me(), FormationType.ARENA_TEAM).entities.find(({ heroId }) => heroId === wearer().id);
  expect(inLineUp!.guiseTemId).toBe(isShown ? FROST : 0);
  const load = vi.spyOn(Model3D.prototype, 'load');
  await game.openFunction(EFuncType.Daily);
  await game.pass(1500);
  await game.tap('挑战');
  await game.tap('挑战', 'BattleSetView');
  await game.pass(3000);
  expect(load.mock.calls.some(([id]) => id === tables.HeroSkinCfg.get(FROST)!.model)).toBe(isShown);
  load.mockRestore();
});

test('a hero that is consumed releases its skin', async () => {
  await wearFrost();
  await game.closeViews();
  removeHeroes(game.me(), [wearer()]);
  await game.until(() => HeroSkinData.getFreeSkinId(FROST) !== 0);
  expect(skinsOf(game.me()).filter(({ heroId }) => heroId)).toEqual([]);
});

test('a worn skin is first in the bag; decomposed, it is removed from the hero and gives pieces', async () => {
  await wearFrost();
  await game.closeViews();
  const piece = prop([...tables.PropCfg.values()].find(({ value }) => value?.[0]?.skinId === FROST)!.id);
  const before = game.owned(piece);
  R.notifyView(EEvent.HeroBag, { funType: EFuncType.HeroSkin });
  await game.pass(1500);
  const count = game.findAll('HeroSkinItem').length;
  await game.tap('HeroSkinItem');
  await game.tap('分解');
  await game.see(/^这件皮肤正在使用中，确定分解吗？/);
  await game.tap('确定');
  await game.miss('HeroSkinInfoView');
  await game.closeViews();
  expect([game.owned(piece) - before, game.findAll('HeroSkinItem').length]).toEqual([40, count - 1]);
  expect([onClient().guiseId, getHeroPower(onClient())]).toEqual([0, wearer().power]);
});

test('a skin whose decomposition was answered to a lost connection is gone from the bag and from the hero', async () => {
  await wearFrost();
  await game.closeViews();
  R.notifyView(EEvent.HeroBag, { funType: EFuncType.HeroSkin });
  await game.tap('HeroSkinItem');
  await game.tap('分解');
  await game.loseAnswer(ProtoDef.onGuiseDecomposeReq_1313005, () => game.tap('确定'));
  expect(game.findAll('HeroSkinItem')).toHaveLength(skinsOf(game.me()).length);
  expect(HeroSkinData.getSkinByHeroId(wearer().id)).toBeNull();
});

test('the pieces of every skin are on sale', () => {
  const onSale = [...tables.ShopGoodsCfg.values()].map(
    ({ content }) => tables.PropCfg.get(content.id)?.value?.[0]?.skinId,
  );
  expect(onSale).toEqual(expect.arrayContaining([...tables.HeroSkinCfg.keys()]));
});

test('the server refuses a skin of another hero, an unknown one, and one that is not worn', async () => {
  const { client, player } = await game.joinAs('tailor');
  const heroId = heroesOf(player)[0].id;
  const [own, foreign] = skinsOf(player);
  expect([
    await client.ask(ProtoDef.onGuiseWearReq_1313002, { id: foreign.id, heroId }),
    await client.ask(ProtoDef.onGuiseWearReq_1313002, { id: skinsOf(game.me())[0].id, heroId }),
    await client.ask(ProtoDef.onGuiseTakeOffReq_1313003, { id: own.id, heroId }),
    await client.ask(ProtoDef.onGuiseHideReq_1313004, { heroId, state: true }),
  ]).toEqual([Refusal.BadRequest, Refusal.NoItem, Refusal.BadRequest, Refusal.BadRequest].map(error => ({ error })));
});
