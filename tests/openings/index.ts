import { mergeDefaults } from '#formats/folder';

/** The data that screens need to open, by the name of their class. Each is called after the player has entered. */
export type Openings = Record<string, () => unknown>;

/** The default exports of this folder: one file for each feature. */
export const openings = (): Openings =>
  mergeDefaults<() => unknown>('the opening of', import.meta.glob('./*.ts', { eager: true }));
