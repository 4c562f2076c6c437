import type { Outfit } from '../../../heroes/outfits';
import type { Clay } from '../../clay/Clay';
import { armour } from './armour';
import { BACKS, type Back } from './back';
import { fur } from './fur';
import { gown } from './gown';
import { leather } from './leather';
import { drawLimbs } from './limbs';
import { robe } from './robe';
import { type Limbs, Tailor, type Wearer } from './Tailor';

const OUTFITS: Record<Outfit, (tailor: Tailor) => Limbs> = { plate: armour, robe, leather, fur, gown };

export function dress(clay: Clay, outfit: Outfit, back: Back, wearer: Wearer): void {
  const tailor = new Tailor(clay, wearer);
  drawLimbs(tailor, OUTFITS[outfit](tailor));
  BACKS[back](tailor);
}
