import { beforeEach, expect, test, vi } from 'vitest';
import { BattleSetData } from '#app/data/BattleSetData';
import { HeroData } from '#app/data/HeroData';
import { GetCanSelectMaterialList } from '#app/data/hero/materials';
import { checkUpStarShowRed } from '#app/data/hero/redPoints';
import { RoleData } from '#app/data/RoleData';
import { C } from '#core/config/C';
import { ESelectMaterial } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { records } from '#formats/records';
import { createHeroInfoInstance } from './HeroInfo';

const MAIN = 105;
const OTHER = 205;
const NEXT = 106;
const OWN = 1;
const FRIEND = 2;
const SPARE = 3;
let defending: number[];
vi.spyOn(BattleSetData, 'checkArenaTeam').mockImplementation(id => defending.includes(Number(id)));

beforeEach(() => {
  const card = (cardId: number, heroId: number, star: number, nestCardId = 0) => {
    C.HeroCfg[cardId] = { ...records.HeroCfg, cardId, heroId, star, nestCardId };
    C.HeroBaseCfg[heroId] = { ...records.HeroBaseCfg, heroId, team: 3, job: 1 };
  };
  card(MAIN, 1, 5, NEXT);
  card(NEXT, 1, 6);
  card(OTHER, 2, 5);
  const recipe = { cardId: NEXT, star: 6, team: 3, isShow: 1 };
  const [needCard1, needCard2] = [
    { type: 2, value: MAIN, num: 1 },
    { type: 3, value: 5, num: 2 },
  ];
  C.HeroComCfg[NEXT] = { ...records.HeroComCfg, ...recipe, needCard1, needCard2 };
  C.HeroUpStarCfg[6] = { ...records.HeroUpStarCfg, star: 6, needCard: [needCard2], level: 100 };
  for (const functionId of [EFuncType.HeroHeCheng, EFuncType.HeroUpStar])
    C.FunctionOpenCfg[functionId] = { ...records.FunctionOpenCfg, functionId, defaultBtn: 1, con: [{ lv: 12 }] };
  RoleData.level = 12;
  HeroData.clear();
  const hero = (id: number, cardId: number, level = 1) => ({ ...createHeroInfoInstance(), id, cardId, level });
  HeroData.addHero([hero(FRIEND, OTHER), hero(SPARE, OTHER), hero(OWN, MAIN)]);
  defending = [];
});

const own = () => HeroData.getHeroById(OWN)!;

test.each([
  ['enough heroes', () => {}, true],
  ['one of them is locked', () => Object.assign(HeroData.getHeroById(FRIEND)!, { lock: true }), false],
  ['one of them defends the arena', () => defending.push(FRIEND), false],
  ['only the hero itself defends the arena', () => defending.push(OWN), true],
  ['the player may not compose yet', () => Object.assign(RoleData, { level: 11 }), false],
])('a hero can be raised to the next star: %s', (_, change, isRed) => {
  change();
  expect(checkUpStarShowRed(own())).toBe(isRed);
});

test('from six stars on, a star-up needs a minimum level, and heroes in defences are not used as material', () => {
  HeroData.updateHeroList([{ ...own(), cardId: NEXT, level: 99 }]);
  C.HeroCfg[NEXT]!.nestCardId = 107;
  const red = () => checkUpStarShowRed(own());
  expect(red()).toBe(false);
  own().level = 100;
  expect(red()).toBe(true);
  defending.push(SPARE);
  expect(red()).toBe(false);
});

test('the material picker marks usable heroes and hides those chosen in another slot', () => {
  const heroes = [OWN, FRIEND, SPARE].map(id => HeroData.getHeroById(id)!);
  defending.push(FRIEND);
  const states = (selected: object[], others: object[], except = 0) =>
    GetCanSelectMaterialList(heroes, selected as never, others as never, except).map(({ state }) => state);
  const { STATE_CAN_SELECT, STATE_FIRGHT, STATE_SELECTED } = ESelectMaterial;
  expect(states([], [])).toEqual([STATE_CAN_SELECT, STATE_FIRGHT, STATE_CAN_SELECT]);
  expect(states([heroes[0]], [heroes[0], heroes[2]])).toEqual([STATE_SELECTED, STATE_FIRGHT]);
  expect(states([], [heroes[2]], OWN)).toEqual([STATE_FIRGHT]);
});
