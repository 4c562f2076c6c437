import type { SkeletonFile } from '#formats/skeleton';
import { rng } from '../draw/random';
import { burst, feathers, type Parts } from './burst';
import { type Motion, type Piece, skeleton } from './skeleton';

/** Time of the label at which the game starts the white flash, in ms. */
const PEAK_MS = 1150;
const SPARKS = 18;

/** Sparks that fly to the middle and arrive by `PEAK_MS`. */
function gathering(): Parts {
  const random = rng(9);
  const parts: Parts = { pieces: {}, moves: {} };
  for (let i = 0; i < SPARKS; i++) {
    const angle = i * 2.4;
    const far = 260 + random() * 140;
    const start = Math.round((i / SPARKS) * (PEAK_MS - 450));
    const end = start + 450;
    parts.pieces[`add_spark${i}`] = { picture: 'spark', colour: i % 2 ? '#ffd24a' : '#ffffff', alpha: 0 };
    parts.moves[`add_spark${i}`] = {
      x: `${start} ${Math.cos(angle) * far}, ${end} 0 quad.in`,
      y: `${start} ${Math.sin(angle) * far}, ${end} -60 quad.in`,
      alpha: `${start} 0, ${start + 140} 1, ${end - 40} 1, ${end} 0`,
    };
  }
  return parts;
}

const float = (height: number, length: number): string =>
  `0 0, ${length / 2} ${-height} sine.inOut, ${length} 0 sine.inOut`;

/** A relic or crystal with its lights. The game assigns the picture to both "replace" slots. */
const pieces = (): Record<string, Piece> => ({
  body: {},
  add_rays: { on: 'body', picture: 'rays', colour: '#ffd98a', alpha: 0 },
  add_glow: { on: 'body', picture: 'glow', colour: '#ffe6a0', scale: 3.4, alpha: 0 },
  replace: { on: 'body', picture: '' },
  add_replace: { on: 'body', picture: '', alpha: 0 },
  ...gathering().pieces,
});

/** The relic rises, shakes and lights up, and sinks back while the flash covers it. */
const summoning = (): Motion => ({
  length: 2000,
  labels: [[PEAK_MS, 'eventName']],
  moves: {
    ...gathering().moves,
    body: {
      y: `0 0, ${PEAK_MS} -90 quad.out, 1600 -90, 2000 0 sine.inOut`,
      turn: '0 0, 500 0, 600 -2, 700 2, 780 -3, 860 3, 930 -4, 1000 4, 1070 -3, 1150 0',
      scale: `0 1, 160 .94, ${PEAK_MS} 1.22 quad.in, 1600 1.22, 2000 1`,
    },
    add_replace: { alpha: `0 0, ${PEAK_MS} 1 quad.in, 1600 1, 2000 0` },
    add_glow: { alpha: '0 0, 700 1, 1600 1, 2000 0' },
    add_rays: { alpha: '0 0, 700 .9, 1600 .9, 2000 0', scale: `0 .4, ${PEAK_MS} 2.2 quad.in`, turn: '0 0, 2000 120' },
  },
});

const shining = (height: number): Motion => ({
  length: 3200,
  moves: {
    body: { y: float(height, 3200) },
    add_replace: { alpha: '0 0, 1600 .22 sine.inOut, 3200 0 sine.inOut' },
    add_glow: { alpha: '0 .25, 1600 .55 sine.inOut, 3200 .25 sine.inOut' },
    add_rays: { alpha: '0 .3', turn: '0 0, 3200 60' },
  },
});

const platform = (): SkeletonFile => skeleton(pieces(), { '1': summoning(), '2': shining(12) });

const crystal = (): SkeletonFile =>
  skeleton(pieces(), {
    '0': { length: 3200, moves: { body: { y: float(20, 3200) } } },
    '1': shining(20),
    '2': summoning(),
  });

/** A loop of sparks that rise from the ground. */
function motes(): SkeletonFile {
  const random = rng(21);
  const length = 6000;
  const parts: Parts = { pieces: {}, moves: {} };
  for (let i = 0; i < 24; i++) {
    const start = Math.round(random() * (length - 2600));
    const y = -random() * 200;
    const name = `add_mote${i}`;
    const scale = 0.2 + random() * 0.3;
    parts.pieces[name] = {
      picture: 'spark',
      colour: '#ffd98a',
      at: [Math.round(random() * 600 - 300), 0],
      scale,
      alpha: 0,
    };
    parts.moves[name] = {
      y: `${start} ${y}, ${start + 2600} ${y - 240}`,
      alpha: `${start} 0, ${start + 700} 1, ${start + 2600} 0`,
    };
  }
  return skeleton(parts.pieces, { '1': { length, moves: parts.moves } });
}

/** Flash and feathers for the appearance of a rare hero. */
function rareBurst(): SkeletonFile {
  const light = burst(0, 2.4);
  const falling = feathers(80);
  return skeleton(
    { ...light.pieces, ...falling.pieces },
    { '1': { length: 1440, moves: { ...light.moves, ...falling.moves } } },
  );
}

export default {
  'zhaohuan/platform': platform,
  'zhaohuan/motes': motes,
  'zhaohuan/rareBurst': rareBurst,
  'xukong/crystal': crystal,
};
