import { at, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { figure } from '../heroes/figure';
import { heroCard } from '../heroes/portrait';
import { ROSTER } from '../heroes/roster';
import { stars } from '../kit/point';
import type { Preview } from './preview';

const COLUMNS = 10;
const STEP = { x: 142, y: 456 };

const one = (index: number): Svg => {
  const hero = ROSTER[index];
  const red = hero.stars > 5;
  return [
    heroCard(hero),
    text(67, 134, hero.name, { size: 19, anchor: 'middle', stroke: '#0b0d20', edge: 2.6 }),
    at(67, 156, stars(red ? hero.stars - 5 : hero.stars, 5, 0.72, red ? 'red' : 'gold', 28)),
    at(67, 396, figure(hero, 'stand', { scale: 0.67 })),
  ].join('');
};

/** Every hero as card and as figure. */
const heroes: Preview = {
  width: 40 + COLUMNS * STEP.x,
  height: 30 + Math.ceil(ROSTER.length / COLUMNS) * STEP.y,
  draw() {
    const cards = ROSTER.map((_, i) => at(24 + (i % COLUMNS) * STEP.x, 30 + Math.floor(i / COLUMNS) * STEP.y, one(i)));
    return rect(0, 0, this.width, this.height, 0, { fill: '#4a5b90' }) + cards.join('');
  },
};

export default heroes;
