import { defaultsByFile } from '#formats/folder';
import type { Feature } from '../feature';
import { orderFeatures } from '../orderFeatures';
import { heroes } from './heroes';
import { props } from './props';
import { purse } from './purse';

const files = import.meta.glob(['./**/*.ts', '!./**/*.test.ts'], { eager: true });

/**
 * Every feature of the game server: the default exports of this folder, in the order in which their `enter` runs.
 */
export const FEATURES: readonly Feature[] = orderFeatures(defaultsByFile(files), [purse, heroes, props]);
