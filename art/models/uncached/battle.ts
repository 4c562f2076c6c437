import type { MaterialFile, ParticleExtras, ParticleSystem } from '#formats/show';
import { mix } from '../../draw/colour';
import { CAMP_STYLES } from '../campStyles';
import { BATTLE_EFFECTS } from '../effects/battleEffects';
import { HERO_SKILLS } from '../effects/heroSkills';
import { levelUp } from '../effects/levelUp';
import type { Model } from '../gltf/write';
import { FOLDER, modelFiles } from '../modelFiles';

export const particleModel = (particles: ParticleSystem): Model => ({
  nodes: [{ name: 'particle', extras: { particles } satisfies ParticleExtras }],
});

/** Every effect in every camp's colour: "slash_1" to "slash_6". */
const effects = Object.fromEntries(
  Object.entries(BATTLE_EFFECTS).flatMap(([name, recipe]) =>
    CAMP_STYLES.map(({ glow, main }, i) => [`${name}_${i + 1}`, () => particleModel(recipe(mix(glow, main, 0.4)))]),
  ),
);

const heroSkills = Object.fromEntries(
  Object.entries(HERO_SKILLS).map(([name, make]) => [name, () => particleModel(make())]),
);

const material = (file: MaterialFile) => () => new TextEncoder().encode(JSON.stringify(file));

export default {
  ...modelFiles('effect/battle/', '.lh', { ...effects, ...heroSkills }),
  ...modelFiles('effect/battle/', '.lh', { eff_ZhanDouLiTS: () => particleModel(levelUp()) }),
  [`${FOLDER}materials/bingdong.lmat`]: material({ state: 'ice' }),
  [`${FOLDER}materials/shihua.lmat`]: material({ state: 'stone' }),
};
