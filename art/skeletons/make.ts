import { mergeDefaults } from '#formats/folder';
import type { SkeletonFile } from '#formats/skeleton';
import type { Made } from '../make';

const FOLDER = 'res/assets/a__dragonbone/';

const FILES = import.meta.glob(['./**/*.ts', '!./**/*.test.ts'], { eager: true });

/** Bakes all skeletons of the interface: the default exports of this folder, by their paths below `FOLDER`. */
export const makeSkeletons = (): Made[] =>
  Object.entries(mergeDefaults<() => SkeletonFile>('the skeleton', FILES)).map(([name, make]) => ({
    address: `${FOLDER}${name}.sk`,
    bytes: Buffer.from(JSON.stringify(make())),
  }));
