import { expect, test, vi } from 'vitest';
import { clock, Node, Pointer, pictures, STEP, Stage } from '#engine';
import { Sheet } from '#engine/load/Sheet';
import { ABMFont } from './ABMFont';
import { ARichText } from './ARichText';

const surface = { width: 0, height: 0, image: null, upload: async () => {}, texture: () => null, destroy: () => {} };

test('picture digits are laid out once their font has loaded, with the latest text', () => {
  const atlas = new Sheet('power', surface, 1);
  for (const digit of '0123') atlas.add(`pack/font/power/${digit}.png`, [0, 0, 20, 30]);
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(pictures, 'get').mockImplementation(address => atlas.pictures.get(address) ?? null);
  const load = vi.spyOn(pictures, 'loadAtlas').mockImplementation(() => {});

  const power = new ABMFont();
  const box = new Stage().addChild(new Node()).addChild(power);
  power.skinType = 'power';
  power.rowSpace = -2;
  power.text = 1;
  power.text = '12';
  expect([load.mock.lastCall?.[0], box.width]).toEqual(['res/atlas/pack/font/power.atlas', 0]);
  load.mock.lastCall?.[2].call(power, atlas);
  expect([power.width, power.height]).toEqual([38, 30]);
  vi.spyOn(pictures, 'getAtlas').mockReturnValue(atlas);
  // An unknown letter leaves a gap, and logs an error.
  power.text = '1x2';
  expect([power.width, vi.mocked(console.error).mock.lastCall]).toEqual([66, ['缺失power类型图片  "x"']]);
  power.text = '';
  clock.tick(STEP);
  expect(power.width).toBe(0);
});

test('a rich text parses markup like a label, and reports taps on links', () => {
  const text = new ARichText();
  const links: string[] = [];
  text.linkHandler = link => void links.push(link);
  text.text = '<clk=hero>一</clk>\n二三';
  expect([text.width, text.text]).toEqual([48, '<clk=hero>一</clk>\n二三']);
  text.emit('click', new Pointer('click', text, 5, 5));
  expect(links).toEqual(['hero']);
});
