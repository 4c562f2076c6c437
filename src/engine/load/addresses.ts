import type { VersionTable } from '#formats/atlas';

const WHOLE = /^([a-z][a-z\d+.-]*:|\/\/)/i;

let names = new Map<string, string>();
let origins = new Map<string, string>();

/** Maps a file's plain address to its published URL. */
export const addresses = {
  /** The prefix of every file: a folder or a server, with a trailing slash. */
  base: '',
  /** Address prefixes of files that are packaged with the code; `base` does not apply to them. */
  packaged: [] as string[],

  /** Until this is called, every file is published under its own name. */
  useVersions(table: VersionTable): void {
    names = new Map(Object.entries(table));
    origins = new Map([...names].map(([plain, published]) => [published, plain]));
  },

  /** The name under which a file is published. One without a version keeps its own. */
  published: (plain: string): string => names.get(plain) ?? plain,
  /** The inverse of `published`. */
  plain: (published: string): string => origins.get(published) ?? published,

  url(plain: string): string {
    if (WHOLE.test(plain)) return plain;
    const isPackaged = addresses.packaged.some(start => plain.startsWith(start));
    return (isPackaged ? '' : addresses.base) + addresses.published(plain);
  },
};
