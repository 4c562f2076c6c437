import { type SoundIds, SoundType1, SoundTypes } from '#enums/sound';
import type { Seed } from './seeds';

/**
 * All sound files are equally loud. These volumes balance them, in percent. Taps and opening windows have a group of
 * their own: they must not silence what they set off.
 */
const KINDS = {
  tap: { type1: SoundType1.UI, volume: 45 },
  effect: { type1: SoundType1.背景, volume: 70 },
  fanfare: { type1: SoundType1.背景, volume: 100 },
};
export const MUSIC_VOLUME = 40;
export type SoundKind = keyof typeof KINDS;

/** The row of an interface sound. `res` is its name in `art/sounds/`. */
export const soundRow = (id: SoundIds, res: string, kind: SoundKind = 'effect'): Seed<'SoundCfg'> => ({
  id,
  res,
  type: SoundTypes.Sound,
  ...KINDS[kind],
});
