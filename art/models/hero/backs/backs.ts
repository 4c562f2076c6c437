import type { BackName } from '../../../heroes/backs';
import type { OutfitBuilder } from '../outfits/OutfitBuilder';
import * as carried from './carried';
import { cape, feathers, scarf, shawl, tatters, train } from './cloth';
import * as grown from './grown';

/** What heroes wear on the back. Players see their own side from behind, so no back should be bare. */
export const BACKS: Record<BackName, (builder: OutfitBuilder) => void> = {
  cape,
  feathers,
  tatters,
  train,
  scarf,
  shawl,
  ...carried,
  ...grown,
};
