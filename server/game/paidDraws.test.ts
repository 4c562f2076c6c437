import { afterAll, beforeAll, expect, test } from 'vitest';
import { BattleAttrType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { Server } from '../Server';
import { tables } from '../tables';
import { diamonds, gold, prop } from '../tables/give';
import { Item } from '../tables/items';
import { pieceId } from '../tables/warSpirits';
import { heroesOf } from './features/heroes';
import { receive } from './goods';
import type { Player } from './Player';
import { TestClient } from './TestClient';
import { addPieces, makePiece } from './warSpirits/pieces';

let server: Server;
let client: TestClient;
let player: Player;
beforeAll(async () => {
  server = await Server.start();
  server.game.moveClock('wed 10:00');
  client = await TestClient.enter(server, 'ann');
  player = server.game.everybody().find(({ connection }) => connection)!;
  const materials = [Item.CrystalPowder, Item.SpiritStone].map(id => prop(id, 1_000_000));
  receive(player, [diamonds(1_000_000), gold(100_000_000), ...materials]);
});
afterAll(() => server.stop());

/** Each prepares a draw that is paid for, and that returns what the player sees in place of the last one's result. */
const draws: Record<string, () => Promise<() => Promise<unknown>>> = {
  async 'the attributes of a crystal'() {
    const [{ id: heroCode }] = heroesOf(player);
    await client.ask(ProtoDef.onHeroCristaUp, { heroCode });
    return async () => (await client.ask(ProtoDef.onHeroCristaTrans, { heroCode })).crisAttrId;
  },
  async 'the goods of a shop'() {
    const { typeId: type } = [...tables.ShopTypeCfg.values()].find(({ funId }) => funId === EFuncType.JJC_Shop)!;
    return async () => {
      const { msgShop } = await client.ask(ProtoDef.onShopPayUpShopReq, { type });
      return new Set(msgShop!.msgGoods.map(({ id }) => id));
    };
  },
  async 'the only bounty that is not locked'() {
    const { msgPubTask } = await client.ask(ProtoDef.onXSTask);
    for (const { id } of msgPubTask.slice(1)) await client.ask(ProtoDef.onXSTaskLock, { id });
    return async () => (await client.ask(ProtoDef.onXSTaskUpdate)).msgPubTask.find(({ locking }) => !locking)!.taskId;
  },
  async 'a locked attribute of a war spirit'() {
    // It has the fewest values.
    const speed = [...tables.WarSpiritAttrCfg.values()].find(({ attrId }) => attrId === BattleAttrType.SPEED)!;
    const tid = pieceId({ suit: 1, part: 1, quality: 4, star: 1 });
    const piece = makePiece(player, tid, [{ id: speed.id, num: speed.attrMin }]);
    addPieces(player, [piece]);
    const request = { id: piece.id, lockAttrId: [speed.id] };
    return async () => (await client.ask(ProtoDef.onWarSpiritBaptizeReq_1362007, request)).extraAttr;
  },
};

test.each(Object.entries(draws))('nobody pays for what is there already: %s', async (_, prepare) => {
  const draw = await prepare();
  let shown: unknown;
  for (let i = 0; i < 300; i++) {
    const drawn = await draw();
    expect(drawn).not.toEqual(shown);
    shown = drawn;
  }
});
