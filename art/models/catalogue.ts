import { mergeDefaults } from '#formats/folder';
import type { ModelMakers } from './modelFiles';

export const MODEL_FILES = import.meta.glob('./cached/*.ts', { eager: true });

/** Models and scenes, slow to build and therefore cached: the default exports of `cached/`. */
export const CACHED_MODELS: ModelMakers = mergeDefaults('the model', MODEL_FILES);

/** Particle effects and materials, fast to build and never cached: the default exports of `uncached/`. */
export const UNCACHED_MODELS: ModelMakers = mergeDefaults(
  'the model',
  import.meta.glob('./uncached/*.ts', { eager: true }),
);
