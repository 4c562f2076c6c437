import { expect, test } from 'vitest';
import { rng } from '../draw/random';
import { type Box, pack } from './pack';

test('pictures on one sheet never overlap, and the sheet is little larger than they are', () => {
  const random = rng(4);
  const boxes: Box[] = Array.from({ length: 140 }, () => ({
    width: 4 + Math.floor(random() ** 2 * 200),
    height: 4 + Math.floor(random() ** 2 * 150),
  }));
  const { width, height, spots } = pack(boxes);
  const taken = new Uint8Array(width * height);
  boxes.forEach((box, i) => {
    for (let y = spots[i].y; y < spots[i].y + box.height; y++) {
      for (let x = spots[i].x; x < spots[i].x + box.width; x++) taken[y * width + x]++;
    }
  });
  expect(Math.max(...new Set(taken))).toBe(1);
  const area = boxes.reduce((sum, box) => sum + box.width * box.height, 0);
  expect(area / (width * height)).toBeGreaterThan(0.8);
});

test('pictures that do not fit are refused', () => {
  expect(() => pack(Array(5).fill({ width: 60, height: 60 }), 128)).toThrow('5 pictures');
});
