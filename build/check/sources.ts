import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export interface Source {
  file: string;
  text: string;
}

/** The TypeScript files below the folders, without their tests. */
export const readSources = (...folders: string[]): Source[] =>
  folders.flatMap(folder =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'))
      .sort()
      .map(file => ({ file: join(folder, file), text: readFileSync(join(folder, file), 'utf8') })),
  );

/** The space before a comment tells it from a path such as './*.ts'. */
const COMMENT = /(?:^|\s)(?:\/\*[\s\S]*?\*\/|\/\/.*)/g;

export const withoutComments = ({ file, text }: Source): Source => ({ file, text: text.replace(COMMENT, '') });
