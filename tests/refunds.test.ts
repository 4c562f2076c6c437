import { beforeEach, expect, test } from 'vitest';
import { HeroFallBackData } from '#app/data/HeroFallBackData';
import { EResHandlerType, HeroResolveData } from '#app/data/HeroResolveData';
import { type HeroInfo, readCard } from '#app/data/hero/HeroInfo';
import { castingHeroes, countHeroCostBack } from '#app/data/hero/rollbackRefund';
import { ShengWuData } from '#app/data/ShengWuData';
import { FormationType } from '#enums/formation';
import { CRYSTAL_LEVEL, EQUIP_PARTS, TOP_CASTING } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { RequestId } from '#formats/messages';
import type { Hero } from '#formats/messages/heroes';
import type { GItem, Need } from '#formats/records';
import { castingStep } from '../server/game/castSkills';
import { formationOf } from '../server/game/features/formation';
import { addHeroes, findHero, heroesOf } from '../server/game/features/heroes';
import { countOf, receive, sum } from '../server/game/goods';
import type { Player } from '../server/game/Player';
import type { TestClient } from '../server/game/TestClient';
import { piecesOf } from '../server/game/warSpirits/pieces';
import { tables } from '../server/tables';
import { artifactId, equipId, INSCRIPTION_LEVELS, inscriptionId } from '../server/tables/gearIds';
import { diamonds, give, gold, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame({ isShared: true });

type Request = [id: RequestId, body: object];

/** Something that is raised step by step, and how it is taken apart after so many steps. */
interface Raised {
  steps: Request[];
  leave(step: number): Request;
  /** What the client shows before. */
  preview?(step: number): GItem[];
}

/** Cards of one camp, without their stars. */
const HERO = 1_160_100;
const PEER = 1_260_200;
const FOUR_STARS = 1_360_104;

let client: TestClient;
let player: Player;
let players = 0;

beforeEach(async () => {
  ({ client, player } = await game.joinAs(`rich${players++}`));
  const items = Object.values(Item).filter(id => typeof id === 'number');
  receive(player, [gold(1e9), ...items.map(id => prop(id, 1e8))]);
  // At its first use the defence takes the strongest heroes, who then can't leave: here, before a test raises one.
  formationOf(player, FormationType.ARENA_DEF);
});

// --- What the player has ---------------------------------------------------------------------

const rowsOf = (kind: Kind, table: ReadonlyMap<unknown, unknown>) =>
  [...table.keys()].map(id => give(kind, 0, Number(id)));
const MEANS = [gold(0), diamonds(0), ...rowsOf(Kind.Prop, tables.PropCfg)];
const GOODS = [
  ...rowsOf(Kind.Hero, tables.HeroCfg),
  ...rowsOf(Kind.Equip, tables.EquipCfg),
  ...rowsOf(Kind.Shenqi, tables.ChuringaCfg),
  ...rowsOf(Kind.Ming, tables.MingCfg),
  ...MEANS,
];

const count = (goods: readonly GItem[]): GItem[] =>
  goods.map(item => ({ ...item, num: countOf(player, item.attr, item.id) }));

const amountOf = (goods: readonly GItem[], { attr, id }: GItem): number =>
  goods.find(item => item.attr === attr && item.id === id)?.num ?? 0;

async function send([id, body]: Request): Promise<void> {
  const { error } = await client.ask(id, body);
  if (error) throw new Error(`${ProtoDef[id]} ${JSON.stringify(body)} is refused: ${error}`);
}

/** What the player gains by a request. Afterwards they have everything as before. */
async function tryOut(request: Request): Promise<GItem[]> {
  const kept = structuredClone(player.record.kept);
  const before = count(GOODS);
  await send(request);
  const gained = count(GOODS).map((item, i) => ({ ...item, num: Math.max(0, item.num - before[i].num) }));
  Object.assign(player.record.kept, kept);
  return sum(gained);
}

// --- Heroes ----------------------------------------------------------------------------------

/** A new hero who wears something of everything. */
function newHero(cardId: number, about: Partial<Hero> = {}): number {
  const id = player.game.state.nextId();
  const worn = {
    equipId: EQUIP_PARTS.map(part => equipId(part, 7)),
    churingaId: artifactId(1, 2),
    epigraphId: [inscriptionId(1, 4, 3)],
  };
  addHeroes(player, [{ ...heroesOf(player)[0], ...worn, level: 1, lock: false, ...about, id, cardId }]);
  return id;
}

const plainHero = (cardId: number): number => newHero(cardId, { equipId: [], churingaId: 0, epigraphId: [] });

const infoOf = (id: number): HeroInfo => readCard({ ...findHero(player, id) } as HeroInfo);

const resolve = (id: number): Omit<Raised, 'steps'> => ({
  leave: () => [ProtoDef.onHeroDecompose, { heroIds: [id] }],
  preview() {
    HeroResolveData.clearSelectList();
    HeroResolveData.addHeroToSelect(EResHandlerType.Manual, infoOf(id));
    return HeroResolveData.getPreviewProps();
  },
});

const rollBack = (id: number): Omit<Raised, 'steps'> => ({
  leave: () => [ProtoDef.HeroBackReq, { heroId: id }],
  preview() {
    HeroFallBackData.addHeroToSelect(infoOf(id));
    return [...HeroFallBackData.backHeros, ...castingHeroes(infoOf(id)), ...countHeroCostBack(infoOf(id))];
  },
});

const byKind = (goods: readonly GItem[]): GItem[] => [...goods].sort((a, b) => a.attr - b.attr || a.id - b.id);

const repeat = (times: number, id: RequestId, body: object): Request[] => Array<Request>(times).fill([id, body]);

function levels(star: number, take: typeof resolve): Raised {
  const id = newHero(HERO + star);
  const { maxLel } = tables.HeroStarCfg.get(star)!;
  return { steps: repeat(maxLel - 1, ProtoDef.onHeroUpgrade, { heroCode: id }), ...take(id) };
}

function crystals(star: number, take: typeof resolve): Raised {
  const id = newHero(HERO + star, { level: CRYSTAL_LEVEL });
  return {
    steps: repeat(tables.CrisCfg.size, ProtoDef.onHeroCristaUp, { heroCode: id, isLock: false }),
    ...take(id),
  };
}

const allCast = () => newHero(HERO + 13, { equipSpirits: EQUIP_PARTS.map(id => ({ id, num: 0 })) });
const castings = (heroCode: number, parts: readonly number[]): Request[] =>
  parts.flatMap(part => repeat(TOP_CASTING, ProtoDef.onEquipSpiritReq_1241031, { part, heroCode, costs: [] }));

// --- The rest --------------------------------------------------------------------------------

function totem(): Raised {
  const id = 1;
  const talents = [1, 2, 3, 4].flatMap(order => repeat(29, ProtoDef.onUpTotemPassiveReq, { id, order }));
  return {
    steps: [...repeat(99, ProtoDef.onUpTotemReq, { id }), ...talents],
    leave: () => [ProtoDef.onTotemRebirthReq, { id }],
  };
}

const relic = (camp: number): Raised => ({
  steps: repeat(ShengWuData.getMaxGrade(), ProtoDef.onHalidomGradeUpReq_1359004, { camp }),
  leave: () => [ProtoDef.onHalidomGradeResetReq_1359005, { camp }],
  preview: step => ShengWuData.getResetCostReturn(camp, step),
});

const guildSkills = (job: number): Raised => ({
  steps: [...tables.SociatySkillCfg.values()]
    .filter(({ skillType }) => skillType === job)
    .flatMap(({ skillId, levelMax }) => repeat(levelMax, ProtoDef.SkillUpReq, { id: skillId })),
  leave: () => [ProtoDef.SkillResetReq, { type: job }],
});

function inscription(): Raised {
  const idAt = (step: number) => inscriptionId(2, 5, 1 + step);
  receive(player, [give(Kind.Ming, 1, idAt(0))]);
  return {
    steps: Array.from({ length: INSCRIPTION_LEVELS - 1 }, (_, step) => [
      ProtoDef.onEpigraphSellReq_1320003,
      { heroId: 0, temId: idAt(step) },
    ]),
    leave: step => [ProtoDef.onEpigraphResolveReq_1320004, { resolveData: [{ temId: idAt(step), num: 1 }] }],
    preview: step => tables.MingCfg.get(idAt(step))!.resolve,
  };
}

function warSpirit(): Raised {
  const { id } = piecesOf(player).find(({ extraAttr }) => extraAttr.length)!;
  return {
    steps: repeat(5, ProtoDef.onWarSpiritBaptizeReq_1362007, { id, lockAttrId: [] }),
    leave: () => [ProtoDef.onWarSpiritResolveReq_1362009, { costIds: [id] }],
  };
}

test.each<[name: string, returned: { gold: number; rest: number }, make: () => Raised]>([
  ['a resolved hero: levels', { gold: 80, rest: 80 }, () => levels(6, resolve)],
  ['a resolved hero: crystal', { gold: 80, rest: 80 }, () => crystals(6, resolve)],
  ['a rollback: levels', { gold: 100, rest: 100 }, () => levels(13, rollBack)],
  ['a rollback: crystal', { gold: 100, rest: 100 }, () => crystals(13, rollBack)],
  [
    'a rollback: casting',
    { gold: 0, rest: 100 },
    () => {
      const id = allCast();
      return { steps: castings(id, EQUIP_PARTS), ...rollBack(id) };
    },
  ],
  [
    'a reset of casting',
    { gold: 0, rest: 100 },
    () => {
      const heroCode = allCast();
      return {
        steps: castings(heroCode, [3]),
        leave: () => [ProtoDef.onEquipSpiritResetReq_1241032, { part: 3, heroCode }],
      };
    },
  ],
  ['a reset of a totem', { gold: 100, rest: 100 }, totem],
  ['a reset of a relic', { gold: 0, rest: 100 }, () => relic(2)],
  ['a reset of guild skills', { gold: 50, rest: 100 }, () => guildSkills(3)],
  ['a resolved inscription', { gold: 100, rest: 100 }, inscription],
  ['a resolved war spirit', { gold: 0, rest: 50 }, warSpirit],
])('%s: after each step its share of what was paid comes back, as shown before', async (_name, returned, make) => {
  const { steps, leave, preview } = make();
  const means = count(MEANS);
  let first: GItem[] | undefined;
  const wrong: string[] = [];
  for (const [i, step] of [null, ...steps].entries()) {
    if (step) await send(step);
    // A reset is refused before the first step.
    const back = await tryOut(leave(i)).catch(error => (i ? Promise.reject(error) : []));
    if (preview) expect(byKind(back), `step ${i}`).toEqual(byKind(sum(preview(i))));
    first ??= back;
    for (const [k, left] of count(MEANS).entries()) {
      const paid = means[k].num - left.num;
      const due = (paid * (left.attr === Kind.Gold ? returned.gold : returned.rest)) / 100;
      const got = amountOf(back, left) - amountOf(first, left);
      if (got > paid || Math.abs(got - due) >= 1) wrong.push(`step ${i}: ${got} of ${paid} ${left.attr}:${left.id}`);
    }
  }
  expect(wrong.slice(0, 5)).toEqual([]);
});

const TRAINED = { level: 60, crisId: 5, crisAttrId: 51 };
const CAST = EQUIP_PARTS.map(id => ({ id, num: id }));

test.each<[name: string, price: GItem[], spend: (heroId: number) => Request]>([
  [
    'a swap',
    [],
    id => {
      const heroIds = [id, plainHero(HERO + 5)];
      return [ProtoDef.SummonHeroReplaceReq, { cardId: HERO + 10, oldHeroId: plainHero(PEER + 10), heroIds }];
    },
  ],
  [
    'a compose',
    [],
    id => {
      const heroIds = [id, ...[PEER + 5, PEER + 5, FOUR_STARS, FOUR_STARS].map(plainHero)];
      return [ProtoDef.onHeroCompose, { mainHeroId: plainHero(HERO + 5), cardId: HERO + 6, heroIds }];
    },
  ],
  [
    'a star-up',
    tables.HeroUpStarCfg.get(6)!.cost,
    id => {
      const heroId = newHero(HERO + 6, { level: 100 });
      return [ProtoDef.onHeroStarUpReq, { heroId, costHeroIds: [id, plainHero(PEER + 5)] }];
    },
  ],
  ['casting', [], id => [ProtoDef.onEquipSpiritReq_1241031, { part: 1, heroCode: newHero(HERO + 10), costs: [id] }]],
])(
  'a trained hero who is spent on %s returns as much as at the altar, but for its stars',
  async (_name, price, spend) => {
    const goods = (items: readonly GItem[]) => byKind(sum(items.filter(({ attr }) => attr !== Kind.Hero)));
    const trained = newHero(HERO + 5, TRAINED);
    const returned = await tryOut(spend(trained));
    const { rewards, rew1 } = tables.HeroDescCfg.get(5)!;
    expect(goods([...returned, ...price, ...rewards, rew1])).toEqual(goods(await tryOut(resolve(trained).leave(0))));
  },
);

test('a swapped hero keeps all that it has', async () => {
  const id = newHero(PEER + 10, { ...TRAINED, equipSpirits: CAST });
  const { id: _, cardId, power, ...kept } = structuredClone(findHero(player, id));
  const heroIds = [plainHero(HERO + 5), plainHero(HERO + 5)];
  await send([ProtoDef.SummonHeroReplaceReq, { cardId: HERO + 10, oldHeroId: id, heroIds }]);
  expect(heroesOf(player).at(-1)).toMatchObject({ ...kept, cardId: HERO + 10 });
});

test('for each hero that casting has taken, a rollback returns a material hero of as many stars', async () => {
  const heroCode = newHero(HERO + 10);
  const { leave } = rollBack(heroCode);
  const before = await tryOut(leave(0));
  const taken: number[] = [];
  for (const part of EQUIP_PARTS) {
    const [{ value, num }] = castingStep(part, 0)!.cost as unknown as Need[];
    const costs = Array.from({ length: num }, () => newHero(value === 5 ? HERO + 5 : FOUR_STARS));
    await send([ProtoDef.onEquipSpiritReq_1241031, { part, heroCode, costs }]);
    taken.push(...costs.map(() => value));
  }
  const returned = (await tryOut(leave(0))).flatMap(item => {
    const { star, isPup } = tables.HeroCfg.get(item.id) ?? {};
    return Array(item.num - amountOf(before, item)).fill(isPup && star);
  });
  expect(returned).toEqual(taken);
});
