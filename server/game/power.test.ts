import { beforeAll, expect, test } from 'vitest';
import { addTestRow } from './addTestRow';
import { powerOfCard } from './power';

const CARD = 999;
const STAR = 99;

beforeAll(() => {
  const passive = (id: number, type: number, num: number) =>
    addTestRow('SkillCfg', { id, type: 3, parameter: [[0, 101, type, num]] });
  passive(1, 1, 500);
  passive(2, 2, 1500);
  addTestRow('SkillCfg', { id: 3, type: 2, parameter: [[0, 101, 1, 1_000_000]] });
  const skill = [1, 2, 3].map(skillId => ({ skillId, open: skillId === 2 ? 11 : 1 }));
  addTestRow('HeroCfg', { cardId: CARD, star: STAR, hp: 1000, atk: 360, skill });
  addTestRow('HeroConCfg', { id: 999, minStar: STAR, maxStar: STAR, minLel: 1, maxLel: 11, hp: 150, atk: 100 });
  addTestRow('GlobalCfg', { id: 210_001, intValue: 10 });
  addTestRow('GlobalCfg', { id: 210_002, intValue: 10 });
  addTestRow('GlobalCfg', { id: 210_010, mapValue: { 101: 15, 106: 50 } });
});

test.each([
  [1, 480], // (1500 + 500) * 0.15 + 360 * 0.5
  [11, 964], // (3000 + 500) * 1.15 * 0.15 + 720 * 0.5, rounded up
  [12, 0],
])('a card at level %i', (level, power) => {
  expect(powerOfCard(CARD, level)).toBe(power);
});
