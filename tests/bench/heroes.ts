import { HeroData } from '#app/data/HeroData';
import { cloneHeroInfo, createHeroInfoInstance } from '#app/data/hero/HeroInfo';
import { getFirstBagHeroes } from '#app/data/hero/lists';
import { getUpstarHaveCardNum } from '#app/data/hero/materials';
import { checkComposeSortListRed, checkHeroRed } from '#app/data/hero/redPoints';
import { C } from '#core/config/C';
import { TypeSort } from '#enums/ComEnums';
import { CAMPS } from '#enums/camps';
import { records, type TableName } from '#formats/records';
import { tables } from '../../server/tables';
import { compare, type Row } from './row';
import { work } from './work';

const FEW = 60;
const MANY = 600;
const RED_CARDS = 6;

/** No recipe can be made of these cards, so every check walks the whole store. */
function fillStore(count: number): void {
  const cards = [...tables.HeroCfg.values()].filter(({ star }) => star >= 7);
  const hero = (id: number) => ({
    ...createHeroInfoInstance(),
    id,
    level: 1,
    cardId: cards[id % cards.length].cardId,
  });
  HeroData.initHero({
    hero: Array.from({ length: count }, (_, i) => hero(i + 1)),
    num: count,
    buyCount: 0,
    isEnd: true,
  });
}

/** A changed hero, and the checks behind it that read the whole store: the bag's first six, and every recipe. */
function push(): void {
  HeroData.updateHeroList([cloneHeroInfo(HeroData.getHeroById(1)!)]);
  for (const hero of getFirstBagHeroes(TypeSort.Team, 0, RED_CARDS)) {
    checkHeroRed(hero);
    getUpstarHaveCardNum(hero.cardId, hero.id);
  }
  for (const camp of CAMPS) checkComposeSortListRed(camp);
}

export function measure(): Row[] {
  for (const name of Object.keys(records) as TableName[]) Object.assign(C[name], Object.fromEntries(tables[name]));
  const pushes = (times: number, count: number) => () => {
    fillStore(count);
    for (let i = 0; i < times; i++) push();
  };
  // Both take about as long, so a busy machine interrupts both.
  const [ours, reference] = compare(7, pushes(20, MANY), pushes(200, FEW));
  fillStore(MANY);
  const [onePush, fixedWork] = compare(20, push, () => work(1));
  return [
    {
      what: '20 hero pushes with their red points and 600 heroes, 200 with 60',
      ours,
      reference,
      unit: 'ms',
      limit: { times: 1.2 },
    },
    {
      what: 'one hero push with its red points, 600 heroes',
      ours: onePush,
      reference: fixedWork,
      unit: 'ms',
      limit: { times: 1.5 },
    },
  ];
}
