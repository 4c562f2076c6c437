import { defaultsByFile } from '#formats/folder';
import type { Drawing, Made } from '../make';
import { CACHED_MODELS, MODEL_FILES, UNCACHED_MODELS } from './catalogue';
import { GROUND_PICTURES, paintGround } from './groundPicture';
import type { ModelMakers } from './modelFiles';

/** The 3D files that take long: heroes, beasts, scenes. With a battle's scene comes the picture of its ground. */
export const modelDrawings = (): Drawing[] =>
  defaultsByFile<ModelMakers>(MODEL_FILES).flatMap(([file, makers]) =>
    Object.keys(makers).map(address => ({
      files: [{ address }, GROUND_PICTURES[address]].filter(Boolean),
      job: 'buildModel',
      args: [address],
      sources: [`models/${file}`, 'models/groundPicture.ts'],
    })),
  );

export async function buildModel(address: string): Promise<Uint8Array[]> {
  const model = CACHED_MODELS[address]();
  return address in GROUND_PICTURES ? [model, await paintGround(model)] : [model];
}

/** Effects and materials. */
export const makeEffects = (): Made[] =>
  Object.entries(UNCACHED_MODELS).map(([address, make]) => ({ address, bytes: make() }));
