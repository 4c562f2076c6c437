import '../../../tests/stage';
import { beforeEach, expect, test } from 'vitest';
import { C } from '#core/config/C';
import { FormationType } from '#enums/formation';
import { records } from '#formats/records';
import { BattleSetData } from './BattleSetData';
import { HeroData } from './HeroData';
import { createHeroInfoInstance } from './hero/HeroInfo';

/** A warrior of the first camp, with five stars. */
const CARD = 1_160_105;
const OWN = 555;
const hero = (id: number, level = 50) => ({ ...createHeroInfoInstance(), id, cardId: CARD, level });

beforeEach(() => {
  HeroData.clear();
  BattleSetData.clear();
  HeroData.addHero([hero(1), hero(2)]);
});

test('removed heroes are taken out of formations, and heroes in defences are recognised', () => {
  BattleSetData.setAllBaSetData({ formationId: FormationType.ARENA_DEF, heroIds: [2, 9, 0, 1], totemId: 0 });
  expect(BattleSetData.getBattleTeamData(FormationType.ARENA_DEF).team).toEqual([2, 0, 0, 1]);
  expect([1, 9].map(BattleSetData.checkArenaTeam)).toEqual([true, false]);
  expect(BattleSetData.getBattleTeamData(FormationType.TOWER_ATK)).toEqual({ team: [], craftId: 0 });
  BattleSetData.setBattleSetData(FormationType.THRESHOLD_ATK, [1, 0, 7]);
  expect(BattleSetData.mainBattleRes()).toEqual(['h01.lh']);
});

test.each([
  [{ lv: 50 }, true],
  [{ lv: 51 }, false],
  [{ star: 5 }, false],
  [{ star: 4 }, true],
  [{ team: [2, 1] }, true],
  [{ team: [2] }, false],
  [{ job: [3] }, false],
])('a formation with %j admits the hero: %s', (rules, isAdmitted) => {
  C.FormationCfg[OWN] = { ...records.FormationCfg, id: OWN, ...rules };
  const own = hero(1);
  expect(BattleSetData.checkHerosCon(OWN, [own])).toEqual(isAdmitted ? [{ ...own, star: 5 }] : []);
});

test.each([
  [{ skip: 1 }, true],
  [{ skip: 0 }, false],
  [{ skip: 1, skipCon: [{ lv: 1 }] }, false],
])('with %j the "skip battle" option is available: %s', (rules, isShown) => {
  C.FormationCfg[OWN] = { ...records.FormationCfg, id: OWN, ...rules };
  expect(BattleSetData.checkShowBattleSkip(OWN)).toBe(isShown);
});
