import { expect, test } from 'vitest';
import { HeroData } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { heroesOf } from '../../server/game/features/heroes';
import { tables } from '../../server/tables';
import { diamonds, gold, prop } from '../../server/tables/give';
import * as game from '../quietGame';
import { tour } from './tour';

game.useGame();

/** Where the client's goods and heroes differ from the server's. */
async function differences(): Promise<string[]> {
  await game.until(() => game.me().connection, 30_000);
  await game.pass(1000);
  const pairs = [
    ['gold', RoleData.getProperty(RoleAttrEnum.Gold), game.owned(gold(0))],
    ['diamonds', RoleData.getProperty(RoleAttrEnum.Diamond), game.owned(diamonds(0))],
    ['heroes', Object.keys(HeroData.heroData).length, heroesOf(game.me()).length],
    ...[...tables.PropCfg.values()].map(({ id }) => [
      `prop ${id}`,
      ItemData.getPropNum(id, false),
      game.owned(prop(id, 0)),
    ]),
  ];
  return pairs
    .filter(([, client, server]) => client !== server)
    .map(([what, client, server]) => `${what}: ${client} shown, ${server} owned`);
}

test("a broken connection and midnight lock no screen, and the totals stay the server's", async () => {
  const disturb = async (random: () => number) => {
    const roll = random();
    if (roll < 0.06) game.server.game.drop();
    else if (roll < 0.08) await game.setTime('00:00');
  };
  expect(await tour({ disturb, audit: differences })).toEqual([]);
});
