import { defaultsByFile, mergeDefaults } from '#formats/folder';
import type { Makers } from './files';

const MODEL_FILES = import.meta.glob('./models/*.ts', { eager: true });

/** Models and scenes, slow to build and therefore cached: the default exports of `models/`. */
export const FIGURES: Makers = mergeDefaults('the model', MODEL_FILES);

/** Particle effects and materials, fast to build and never cached: the default exports of `small/`. */
export const SMALL: Makers = mergeDefaults('the model', import.meta.glob('./small/*.ts', { eager: true }));

/** The file of `models/` that makes a figure, relative to this folder. */
export const fileOf = (address: string): string =>
  defaultsByFile<Makers>(MODEL_FILES).find(([, makers]) => address in makers)![0];
