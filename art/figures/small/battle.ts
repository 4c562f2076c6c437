import type { MaterialFile, ParticleExtras, ParticleSystem } from '#formats/show';
import { mix } from '../../draw/colour';
import { levelUp } from '../effects/levelUp';
import { RECIPES } from '../effects/recipes';
import { FOLDER, files } from '../files';
import type { Figure } from '../gltf/write';
import { LIVERIES } from '../livery';

export const inOnePlace = (particles: ParticleSystem): Figure => ({
  marks: [{ name: 'particle', extras: { particles } satisfies ParticleExtras }],
});

/** Every effect in every camp's colour: "slash_1" to "slash_6". */
const effects = Object.fromEntries(
  Object.entries(RECIPES).flatMap(([name, recipe]) =>
    LIVERIES.map(({ glow, main }, i) => [`${name}_${i + 1}`, () => inOnePlace(recipe(mix(glow, main, 0.4)))]),
  ),
);

const material = (file: MaterialFile) => () => new TextEncoder().encode(JSON.stringify(file));

export default {
  ...files('effect/battle/', '.lh', effects),
  ...files('effect/battle/', '.lh', { eff_ZhanDouLiTS: () => inOnePlace(levelUp()) }),
  [`${FOLDER}materials/bingdong.lmat`]: material({ state: 'ice' }),
  [`${FOLDER}materials/shihua.lmat`]: material({ state: 'stone' }),
};
