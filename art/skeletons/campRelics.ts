import { RELIC_ANIMATIONS, RELIC_CLIP } from '#formats/campRelics';
import type { SkeletonFile } from '#formats/skeleton';
import { light } from '../draw/colour';
import { CAMPS } from '../draw/palette';
import type { Parts } from './burst';
import { skeleton, swing } from './skeleton';

const LENGTH = 3600;
const SPARKS = 8;
const SPARK_MS = 1500;

function sparks(colour: string): Parts {
  const parts: Parts = { pieces: {}, moves: {} };
  for (let i = 0; i < SPARKS; i++) {
    const start = 1 + Math.round((i / SPARKS) * (LENGTH - SPARK_MS));
    parts.pieces[`add_spark${i}`] = { picture: 'spark', colour, at: [((i * 97) % 280) - 140, 0], scale: 0.4, alpha: 0 };
    parts.moves[`add_spark${i}`] = {
      y: `${start} 120, ${start + SPARK_MS} -90`,
      alpha: `${start} 0, ${start + 400} 1, ${start + SPARK_MS} 0`,
    };
  }
  return parts;
}

/** Idle animation of a camp's relic. */
function floating(camp: number): SkeletonFile {
  const colour = light(CAMPS[camp].colour, 0.3);
  const rising = sparks(colour);
  return skeleton(
    {
      add_rays: { picture: 'rays', colour, alpha: 0.4 },
      add_glow: { picture: 'glow', colour, scale: 3 },
      relic: { picture: `res/assets/shengWu/relic_${camp}.png`, scale: 0.92 },
      ...rising.pieces,
    },
    {
      [RELIC_CLIP]: {
        length: LENGTH,
        moves: {
          relic: { y: swing(6, -8, LENGTH) },
          add_glow: { alpha: swing(0.35, 0.7, LENGTH) },
          add_rays: { turn: `0 0, ${LENGTH} 60` },
          ...rising.moves,
        },
      },
    },
  );
}

export default Object.fromEntries(RELIC_ANIMATIONS.map((name, i) => [name, () => floating(i + 1)]));
