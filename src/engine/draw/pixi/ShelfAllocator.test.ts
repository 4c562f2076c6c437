import { expect, test } from 'vitest';
import { type Place, ShelfAllocator } from './ShelfAllocator';

test('texture areas never overlap, and freed areas are reused', () => {
  const shelves = new ShelfAllocator(400, 200);
  const taken: Place[] = [];
  let refused = 0;
  for (let i = 0; i < 3000; i++) {
    const place = shelves.take(10 + ((i * 37) % 90), 12 + ((i * 17) % 30));
    if (!place) {
      refused++;
      for (let n = 0; n < 5; n++) shelves.give(taken.splice((i * 7 + n) % taken.length, 1)[0]);
      continue;
    }
    const { x, y, width, height } = place;
    expect(x + width <= 400 && y + height <= 200).toBe(true);
    const overlaps = (o: Place) => x < o.x + o.width && o.x < x + width && y < o.y + o.height && o.y < y + height;
    expect(taken.find(overlaps)).toBeUndefined();
    taken.push(place);
  }
  expect(refused).toBeGreaterThan(100);
  for (const place of taken) shelves.give(place);
  expect(shelves.take(400, 200)).not.toBeNull();
});
