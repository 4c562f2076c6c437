import { HeroSkinData } from '#app/data/HeroSkinData';
import type { Openings } from '.';

export default {
  HeroSkinInfoView: () => ({ data: Object.values(HeroSkinData.skinData)[0], type: 2 }),
} satisfies Openings;
