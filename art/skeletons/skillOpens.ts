import type { SkeletonFile } from '#formats/skeleton';
import { burst } from './burst';
import { skeleton } from './skeleton';

/** Burst of light over the icon of a newly unlocked skill. */
function skillOpens(): SkeletonFile {
  const { pieces, moves } = burst(0, 0.45);
  return skeleton(pieces, { '1': { length: 560, moves } });
}

export default { 'ShuiJinShengJi/ShuiJinShengJi': skillOpens };
