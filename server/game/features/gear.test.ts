import { afterAll, beforeAll, expect, test } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { Server } from '../../Server';
import { Refusal } from '../../tables/errors';
import { artifactId, equipId, inscriptionId } from '../../tables/gearIds';
import { give } from '../../tables/give';
import type { Player } from '../Player';
import { TestClient } from '../TestClient';
import { heroesOf } from './heroes';

let server: Server;
let client: TestClient;
let player: Player;
beforeAll(async () => {
  server = await Server.start();
  client = await TestClient.enter(server, 'ann');
  player = server.game.everybody().find(({ connection }) => connection)!;
  await client.ask(ProtoDef.onHeroWear, { heroid: heroesOf(player)[0].id, attr: -1, id: 0 });
});
afterAll(() => server.stop());

const artifacts = (num: number) => give(Kind.Shenqi, num, artifactId(1));
const copies = (quality: number, num: number) => ({ temId: inscriptionId(1, quality), num });
/** The recipe for two inscriptions of quality 2. */
const PAIR = 220;

/** `best` is the ten-star hero in the finest gear, `weak` one of level 1. The bag holds six of most things. */
type Ask = (best: number, weak: number) => [ProtoDef, object];

// biome-ignore format: a table
test.each<[string, Refusal, Ask]>([
  ['wearing a prop', Refusal.BadRequest, heroid => [ProtoDef.onHeroWear, { heroid, attr: Kind.Prop, id: 11_010 }]],
  ['wearing a piece that the bag lacks', Refusal.NoItem, heroid => [ProtoDef.onHeroWear, { heroid, attr: Kind.Shenqi, id: artifactId(1, 3) }]],
  ['taking off a piece that is not worn', Refusal.BadRequest, heroid => [ProtoDef.onHeroTakeOff, { heroid, attr: Kind.Equip, id: equipId(1, 1) }]],
  ['a crystal below level 40', Refusal.Level, (_, heroCode) => [ProtoDef.onHeroCristaUp, { heroCode }]],
  ['keeping a roll that was never made', Refusal.BadRequest, heroCode => [ProtoDef.onHeroCristaTransUpload, { heroCode, isChange: true }]],
  ['casting a hero with too few stars', Refusal.NotReached, (_, heroCode) => [ProtoDef.onEquipSpiritReq_1241031, { heroCode, part: 1 }]],
  ['resetting a locked part', Refusal.BadRequest, heroCode => [ProtoDef.onEquipSpiritResetReq_1241032, { heroCode, part: 1 }]],
  ['a star-up with too few points', Refusal.NoItem, heroCode => [ProtoDef.onHeroShenqiStarUp, { heroCode, cost: [artifacts(1)] }]],
  ['a star-up that names the same artifacts again', Refusal.NoItem, heroCode => [ProtoDef.onHeroShenqiStarUp, { heroCode, cost: Array(20).fill(artifacts(5)) }]],
  ['composing a negative count', Refusal.BadRequest, () => [ProtoDef.onEquipCompose, { equip: { equipId: equipId(1, 2), num: -1 } }]],
  ['composing more than the materials allow', Refusal.NoItem, () => [ProtoDef.onEquipCompose, { equip: { equipId: equipId(1, 2), num: 3 } }]],
  ['an inscription on a weak hero', Refusal.NotReached, (_, heroId) => [ProtoDef.onEpigraphWearReq_1320001, { heroId, temId: inscriptionId(1, 2) }]],
  ['raising an inscription that is not worn', Refusal.BadRequest, heroId => [ProtoDef.onEpigraphSellReq_1320003, { heroId, temId: inscriptionId(1, 2) }]],
  ['resolving a negative count', Refusal.BadRequest, () => [ProtoDef.onEpigraphResolveReq_1320004, { resolveData: [copies(2, -1)] }]],
  ['composing inscriptions of two qualities', Refusal.BadRequest, () => [ProtoDef.MingCompose, { temId: PAIR, resolveData: [copies(2, 1), copies(3, 1)] }]],
])('refuses %s', async (_, error, ask) => {
  const heroes = heroesOf(player);
  const before = structuredClone(heroes);
  const [id, body] = ask(heroes[0].id, heroes.find(({ level }) => level === 1)!.id);
  expect(await client.askUnchecked(id, body)).toEqual({ error });
  expect(heroesOf(player)).toEqual(before);
});
