import { expect, test } from 'vitest';
import { CityConf } from '#formats/city';
import { ArrayScrew, TileScrew } from './ArrayScrew';

test('a spiral goes right, up, left and down, and then further out', () => {
  const cells: string[] = [];
  for (const walk = new ArrayScrew(0, 0, 1); walk.isNext; walk.nextPos()) cells.push(`${walk.x},${walk.y}`);
  expect(cells.join(' ')).toBe('0,0 1,0 1,1 0,1 -1,1 -1,0 -1,-1 0,-1 1,-1');
});

test('it meets every tile of a layer of the city, the middle ones first', () => {
  const { front, mid, behind } = CityConf;
  const orders = [front, mid, behind].map(({ row, col }) => {
    const order: number[] = [];
    for (const walk = new TileScrew(row, col); walk.isNext; walk.nextPos())
      if (walk.isRange) order.push(walk.y * row + walk.x);
    return order.join(' ');
  });
  expect(orders).toEqual(['7 8 6 1 2 3 4 9 5 0', '1 0', '3 2 0 1']);
});
