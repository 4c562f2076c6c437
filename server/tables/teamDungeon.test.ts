import { expect, test } from 'vitest';
import { monsterAttributes, powerOfAttributes } from './attributes';
import { tables } from './index';
import { powerOfCopy } from './teamDungeon';

test('the guardian that the hall shows leads the copy in the fight, and leaves it as strong as planned', () => {
  const wrong = [...tables.TeamCfg.values()].filter(({ id, monsterId, monsterModel }) => {
    const { m1, m2, m3, m4, m5, m6 } = tables.MonsterGroupCfg.get(monsterId)!;
    const monsters = [m1, m2, m3, m4, m5, m6].map(monster => tables.MonsterCfg.get(monster)!);
    const power = monsters.reduce(
      (sum, { cardId, lel }) => sum + powerOfAttributes(tables, monsterAttributes(tables, cardId, lel)),
      0,
    );
    return monsters[1].cardId !== monsterModel || Math.abs(power / powerOfCopy(id) - 1) > 0.25;
  });
  expect(wrong).toEqual([]);
});
