import { type SoundIds, SoundType1, SoundTypes } from '#enums/sound';
import type { Seed } from './seeds';

/** The row of an interface sound. `res` is its name in `art/sounds/`. */
export const soundRow = (id: SoundIds, res: string): Seed<'SoundCfg'> => ({
  id,
  res,
  type: SoundTypes.Sound,
  type1: SoundType1.UI,
  volume: 100,
});
