import type { BackName } from '../../../heroes/backs';
import type { Outfit } from '../../../heroes/outfits';
import type { MeshBuilder } from '../../mesh/MeshBuilder';
import { BACKS } from '../backs/backs';
import { armour } from './armour';
import { fur } from './fur';
import { gown } from './gown';
import { leather } from './leather';
import { drawLimbs } from './limbs';
import { type LimbStyle, OutfitBuilder, type Wearer } from './OutfitBuilder';
import { robe } from './robe';

const OUTFITS: Record<Outfit, (builder: OutfitBuilder) => LimbStyle> = { plate: armour, robe, leather, fur, gown };

export function addOutfit(mesh: MeshBuilder, outfit: Outfit, back: readonly BackName[], wearer: Wearer): void {
  const builder = new OutfitBuilder(mesh, wearer);
  drawLimbs(builder, OUTFITS[outfit](builder));
  for (const name of back) BACKS[name](builder);
}
