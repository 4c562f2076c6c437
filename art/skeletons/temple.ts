import type { SkeletonFile } from '#formats/skeleton';
import { type Motion, type Piece, skeleton } from './skeleton';

const SPARKS = [-40, -18, 4, 24, 42];

/** Healing effect on a hero's card: green light and rising sparks. */
const heal = (): SkeletonFile =>
  skeleton(
    {
      add_glow: { picture: 'glow', colour: '#6ef06a', scale: 1.4, alpha: 0 },
      ...Object.fromEntries(
        SPARKS.map((x, i): [string, Piece] => [
          `add_spark${i}`,
          { picture: 'spark', colour: '#c8ffb0', at: [x, 0], scale: 0.5, alpha: 0 },
        ]),
      ),
    },
    {
      '1': {
        length: 900,
        moves: {
          add_glow: { alpha: '0 0, 200 0.8, 900 0' },
          ...Object.fromEntries(
            SPARKS.map((_, i) => [
              `add_spark${i}`,
              { y: `0 ${50 - (i % 3) * 20}, 900 ${-40 - (i % 2) * 30}`, alpha: `0 0, ${150 + i * 60} 1, 900 0` },
            ]),
          ),
        },
      },
    },
  );

const flight = (colour: string): Motion => ({
  length: 300,
  moves: { add_glow: { colour: `0 ${colour}` }, add_spark: { turn: '0 0, 300 90' } },
});

/** Light of a supply that flies to its target: clip "1" is golden, clip "2" is violet, for poison. */
const supplyLight = (): SkeletonFile =>
  skeleton(
    { add_glow: { picture: 'glow', scale: 1.1 }, add_spark: { picture: 'spark', scale: 1.3 } },
    { '1': flight('#ffd867'), '2': flight('#b05aff') },
  );

const keeper = (): SkeletonFile =>
  skeleton(
    { body: { picture: 'pack/dungeon/keeper.png', anchor: [0.5, 1] } },
    { '1': { length: 3600, moves: { body: { y: '0 0, 1800 -8 sine.inOut, 3600 0 sine.inOut' } } } },
  );

export default { 'HuiXue/HuiXue': heal, 'GuangLi/GuangLi': supplyLight, 'TempleKeeper/TempleKeeper': keeper };
