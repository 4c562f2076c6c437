import type { MaterialFile, ParticleExtras, ParticleSystem } from '#formats/show';
import { mix } from '../draw/colour';
import { ROSTER } from '../heroes/roster';
import { BEASTS } from './beasts/beasts';
import { levelUp } from './effects/levelUp';
import { RECIPES } from './effects/recipes';
import { type Figure, writeGltf } from './gltf/write';
import { EXTRAS } from './hero/extras';
import { hero } from './hero/hero';
import { LIVERIES } from './livery';
import { battle, idleFight, worldBoss } from './scenes';

const FOLDER = 'res/assets/model3d/';

type Makers = Record<string, () => Uint8Array>;

/** The part of an address that names the file: its root bears it too. */
const baseName = (address: string): string => address.replace(/^.*\//, '').replace(/\..*$/, '');

const files = (folder: string, ending: string, makers: Record<string, () => Figure>): Makers =>
  Object.fromEntries(
    Object.entries(makers).map(([name, make]) => [
      `${FOLDER}${folder}${name}${ending}`,
      () => writeGltf(baseName(name), make()),
    ]),
  );

const heroes = Object.fromEntries(
  ROSTER.map((row, i) => {
    const id = `h${String(i + 1).padStart(2, '0')}`;
    return [id, () => hero(row, EXTRAS[id])];
  }),
);

const inOnePlace = (particles: ParticleSystem): Figure => ({
  marks: [{ name: 'particle', extras: { particles } satisfies ParticleExtras }],
});

/** Each effect in the light of each camp: "slash_1" to "slash_6". */
const effects = Object.fromEntries(
  Object.entries(RECIPES).flatMap(([name, recipe]) =>
    LIVERIES.map(({ glow, main }, i) => [`${name}_${i + 1}`, () => inOnePlace(recipe(mix(glow, main, 0.4)))]),
  ),
);

const material = (file: MaterialFile) => () => new TextEncoder().encode(JSON.stringify(file));

/** What takes time to make. */
export const FIGURES: Makers = {
  ...files('hero/', '.lh', heroes),
  ...files('hero/', '.lh', BEASTS),
  ...files('a__scene/', '.ls', { 'battle/battle': battle, 'battle/guaji': idleFight, 'battle/boss': worldBoss }),
};

/** What is written at once. */
export const SMALL: Makers = {
  ...files('effect/battle/', '.lh', effects),
  ...files('effect/battle/', '.lh', { eff_ZhanDouLiTS: () => inOnePlace(levelUp()) }),
  [`${FOLDER}materials/bingdong.lmat`]: material({ state: 'ice' }),
  [`${FOLDER}materials/shihua.lmat`]: material({ state: 'stone' }),
};
