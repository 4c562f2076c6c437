import type { SkeletonFile } from '#formats/skeleton';
import { burst } from './burst';
import { skeleton } from './skeleton';

/** A skill has opened: light breaks out of its icon. */
export function skillOpens(): SkeletonFile {
  const { pieces, moves } = burst(0, 0.45);
  return skeleton(pieces, { '1': { length: 560, moves } });
}

export default { 'ShuiJinShengJi/ShuiJinShengJi': skillOpens };
