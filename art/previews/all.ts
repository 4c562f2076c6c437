import { basename } from 'node:path';
import { defaultsByFile } from '#formats/folder';
import type { Preview } from './preview';

/** The default exports of this folder, by the names of their files. */
export const PREVIEWS: Record<string, Preview> = Object.fromEntries(
  defaultsByFile<Preview>(import.meta.glob('./*.ts', { eager: true })).map(([file, preview]) => [
    basename(file, '.ts'),
    preview,
  ]),
);
