import type { SkeletonFile } from '#formats/skeleton';
import { burst } from './burst';
import { skeleton } from './skeleton';

/** Hammer blow in the furnace. */
function forged(): SkeletonFile {
  const { pieces, moves } = burst(100, 1);
  return skeleton(pieces, { newAnimation: { length: 700, moves } });
}

/** Light that contracts to the middle and bursts. At the label, the game shows the result. */
function fused(): SkeletonFile {
  const { pieces, moves } = burst(600, 1.1);
  return skeleton(
    { add_gather: { picture: 'ring', colour: '#b9a0ff', alpha: 0 }, ...pieces },
    {
      '1': {
        length: 1200,
        labels: [[700, 'compose']],
        moves: { add_gather: { scale: '0 5, 600 0.3 quad.in', alpha: '0 0, 150 1, 560 1, 620 0' }, ...moves },
      },
    },
  );
}

export default { 'HeCheng/HeCheng': forged, 'mingCompose/mingCompose': fused };
