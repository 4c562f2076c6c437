import '#generated/views';
import { afterEach, expect, test, vi } from 'vitest';
import { clock, type Label, type Node } from '#engine';
import { BattleHurtType as Hurt } from '#enums/battle';
import { rows } from '../../../../tests/rows';
import { stage } from '../../../../tests/stage';
import { anchorOnScreen } from './blood/anchorOnScreen';
import { BattleBloodBar } from './blood/BattleBloodBar';
import { PrefixNumber } from './blood/PrefixNumber';
import { BattleTwText } from './blood/SkillNames';

// What flies and stands over the heads of fighters.

vi.spyOn(console, 'error').mockReturnValue();
const bar = () => stage.addChild(new BattleBloodBar());
afterEach(() => {
  for (const node of [...stage.children]) if (node instanceof BattleBloodBar) node.destroy();
});
const pass = (ms: number): void => {
  for (let left = ms; left > 0; left -= 25) clock.tick(25);
};

test.each([
  [500, 38, 0, 0, false],
  [1000, 76, 0, 0, true],
  [2500, 76, 76, 38, true],
])('energy of %i in 1000 fills three bars one after the other', (power, first, second, third, isFull) => {
  const one = bar();
  one.setHpPower(100, 100, 1000, power);
  const widths = [one.blood_bar_2_1, one.blood_bar_2_2, one.blood_bar_2_3].map(({ width }) => width);
  expect([widths, one.img_full.visible]).toEqual([[first, second, third], isFull]);
});

test('the health bar animates a large loss, and not a small one', () => {
  const one = bar();
  one.setHpPower(1000, 1000, 0, 0);
  one.setHpChange(-100);
  expect(one.blood_bar_1_gray.width).toBeCloseTo(68.4);
  one.setHpChange(-200);
  expect([one.blood_bar_1.width, one.blood_bar_1_gray.width]).toEqual([expect.closeTo(53.2), expect.closeTo(68.4)]);
  pass(175);
  expect(one.blood_bar_1_gray.width).toBeCloseTo(53.2);
});

test('eight buff icons are shown in two rows, and a ninth waits for a free place', () => {
  const one = bar();
  rows('BuffCfg', ...Array.from({ length: 9 }, (_, i) => ({ id: i + 1, bufficon: `buff_${i}` })));
  for (let i = 1; i <= 9; i++) one.updateBuff(i, 1);
  const seen = () => one.box_buff.children.filter(({ visible }) => visible).map(({ x, y }) => `${x} ${y}`);
  expect(new Set(seen()).size).toBe(8);
  one.updateBuff(1, 0);
  expect([new Set(seen()).size, one.box_buff.numChildren]).toEqual([8, 8]);
});

test.each<[number[], number, string, string]>([
  [[Hurt.Default], -120, '-120', ''],
  [[Hurt.Default], 300, '+300', ''],
  [[Hurt.CommonBlock, Hurt.Crit], -9, '-9', 'battle_miss.png'],
  [[Hurt.PerfectBlock], 0, '', 'battle_miss2.png'],
])('flags %j with %i read "%s" below "%s"', (flags, value, text, word) => {
  const number = new PrefixNumber();
  number.show('battle_hurt_', flags, value);
  const [image, digits] = number.children as unknown as [{ src: string }, { text: string }];
  expect([digits.text, image.src.replace(/.*\//, '')]).toEqual([text, word]);
});

test.each([0, 60, 375, 700, 750])('a text over a fighter at %i stays on the screen', x => {
  const one = bar();
  one.setScale(0.88);
  one.moveTo(x, 500);
  const place = one.addChild(new BattleTwText().moveTo(one.pivotX, 0));
  const width = 600;
  const left = x - 0.88 * width * anchorOnScreen(place, width);
  expect([left >= -1e-9, left + 0.88 * width <= stage.width + 1e-9]).toEqual([true, true]);
});

test('of several queued skill names the newest is shown next', () => {
  const names = stage.addChild(new BattleTwText());
  const seen = () => names.children.map((name: Node) => (name.children[1] as Label).text).at(-1);
  for (const name of ['first', 'second', 'third']) names.show(name);
  pass(450);
  expect(seen()).toBe('first');
  pass(50);
  expect(seen()).toBe('third');
  pass(475);
  expect(seen()).toBe('second');
  names.destroy();
});
