import { band, gem, highlight, shade, shape } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, circle, ellipse, path, type Svg } from '../draw/svg';
import { icon } from '../icons/icon';

const coin = (x: number, y: number, r: number): Svg =>
  ellipse(x, y, r, oneDecimal(r * 0.62), { fill: '#7a3f0c' }) +
  ellipse(x, y - 1.4, r - 2, oneDecimal((r - 2) * 0.6), { fill: '#ffd24a' }) +
  ellipse(oneDecimal(x - r * 0.2), y - 2.4, oneDecimal(r * 0.42), oneDecimal(r * 0.2), { fill: '#fff6c0' });

/** A heap of coins, sorted by depth. */
function heap(count: number, high: number): Svg {
  const random = rng(7);
  return Array.from({ length: count }, () => [random() * 2 - 1, random()])
    .map(([x, share]) => [x * 54 * (1 - share * 0.6), -share * high])
    .sort((a, b) => a[1] - b[1])
    .map(([x, y]) => coin(oneDecimal(x), oneDecimal(y), 11))
    .join('');
}

/** Number of coins and height of the heap, by filling. */
const HEAPS = [
  [0, 0],
  [16, 14],
  [34, 34],
  [52, 54],
];

/** The chest of idle earnings in four fillings: 0 is empty, 3 runs over. It stands on 0,0 and is 170 wide. */
export function idleChest(filling: number): Svg {
  const isFull = filling === HEAPS.length - 1;
  const [count, high] = HEAPS[filling];
  return [
    ellipse(6, 2, 92, 16, { fill: '#1f1536', opacity: 0.4 }),
    shape('M-66 -66C-74 -112 -50 -128 0 -128C50 -128 74 -112 66 -66Z', '#8e5530', 4.5),
    path('M-56 -66C-62 -104 -42 -116 0 -116C42 -116 62 -104 56 -66Z', {
      fill: '#3a2030',
      stroke: '#2a1420',
      strokeWidth: 3,
    }),
    band('M-40 -122C-46 -104 -44 -84 -42 -68M40 -122C46 -104 44 -84 42 -68', '#f0bd55', 7),
    at(0, -58, heap(count, high) || ' '),
    ...(isFull ? [at(-22, -104, icon('gem', 34)), at(26, -98, gem(0, 0, 9, '#e2503a'))] : []),
    shape('M-70 -62H70L64 0H-64Z', '#b06c3c', 4.5),
    shade('M26 -62H70L64 0H30Z', 0.2),
    highlight('M-64 -58H64L63 -50H-63Z', 0.25),
    band('M-42 -60L-39 -2M42 -60L39 -2M-69 -60H69', '#f0bd55', 8),
    shape('M-14 -66H14V-40L0 -30L-14 -40Z', '#ffd56a', 3.6),
    circle(0, -52, 4.6, { fill: '#4a2410' }) + path('M-2.6 -51H2.6L4 -42H-4Z', { fill: '#4a2410' }),
    ...(isFull ? [coin(-84, 4, 12), coin(-68, 12, 12), coin(80, 8, 12), coin(96, 0, 11)] : []),
  ].join('');
}

/** One coin, as it flies. */
export const flyingCoin = (): Svg =>
  circle(0, 0, 20, { fill: '#7a3f0c' }) +
  circle(0, 0, 17.5, { fill: '#ffd24a' }) +
  circle(-5, -6, 6, { fill: '#fff6c0' });
