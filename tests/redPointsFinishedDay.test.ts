import { expect, test } from 'vitest';
import { DungeonData } from '#app/data/DungeonData';
import { GuildData } from '#app/data/GuildData';
import { RedPointData } from '#app/data/RedPointData';
import { EFuncType } from '#enums/EFuncType';
import { GuildRedPointType } from '#enums/guild';
import { ROAD_ID_STEP } from '#enums/trials';
import { heroesOf } from '../server/game/features/heroes';
import { roomOf } from '../server/game/features/heroRoom';
import { roadsOf } from '../server/game/features/superTrial';
import { tables } from '../server/tables';
import { diamonds, gold, hero, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

const fillHeroRoom = (): Promise<void> =>
  game.giveGoods(hero([...tables.HeroCfg.values()][0].cardId, roomOf(game.me()).num - heroesOf(game.me()).length));

/** The numbers of a road's checks. */
const CHECKS = [...tables.TrialOneCfg.values()].map(({ id }) => id % ROAD_ID_STEP);

const isMarked =
  (...keys: number[]) =>
  (): boolean =>
    keys.some(key => RedPointData.check(key) === 1);

/** What waits for the player, and what takes away the means to use it. */
const OUT_OF_REACH: [name: string, isMarked: () => boolean, offer: () => unknown, withhold: () => unknown][] = [
  [
    'a free summon without room for a hero',
    isMarked(EFuncType.NormalMatrix, EFuncType.ClassMatrix),
    () => {},
    fillHeroRoom,
  ],
  [
    'the same after a login',
    isMarked(EFuncType.NormalMatrix, EFuncType.ClassMatrix),
    () => {},
    async () => {
      await fillHeroRoom();
      await game.enterAs();
    },
  ],
  [
    'fights of the job trial when all roads are finished',
    isMarked(EFuncType.jobTask),
    () => {},
    async () => {
      for (const road of roadsOf(game.me())) Object.assign(road, { cleared: tables.TrialOneCfg.size, claimed: CHECKS });
      await game.enterAs();
    },
  ],
  [
    'sweep tickets of the camp trial before the first victory',
    isMarked(EFuncType.TeamTask),
    async () => {
      await game.openFunction(EFuncType.SuperTask);
      await game.closeViews();
    },
    () => game.setGoods(prop(Item.TrialToken, 0)),
  ],
  [
    'goods of the temple that cost too much',
    isMarked(DungeonData.shopRedKey),
    () => DungeonData.setGoodsDic([{ goodsId: 1, goodsCode: 1 }]),
    () => game.setGoods(gold(0), diamonds(0)),
  ],
  [
    "the guild's donation without gold and diamonds",
    () => GuildData.getRedPointByType(GuildRedPointType.GUILD_DONATE),
    () => {},
    () => game.setGoods(gold(0), diamonds(0)),
  ],
];

test.each(OUT_OF_REACH)('no red point for what is out of reach: %s', async (_, isRed, offer, withhold) => {
  await offer();
  await game.pass(3000);
  expect(isRed()).toBe(true);
  await withhold();
  await game.pass(3000);
  expect(isRed()).toBe(false);
});
