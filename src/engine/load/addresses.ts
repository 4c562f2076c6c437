import type { VersionTable } from '#formats/atlas';

const WHOLE = /^([a-z][a-z\d+.-]*:|\/\/)/i;

let names = new Map<string, string>();
let origins = new Map<string, string>();

/** From the plain address by which the game knows a file to the place where it is published. */
export const addresses = {
  /** Stands before the name of every file: a folder or a server, with its closing slash. */
  base: '',
  /** Beginnings of plain addresses that came with the program and lie beside it: `base` is not for them. */
  packaged: [] as string[],

  /** Until then, every file is taken to be published under its own name. */
  useVersions(table: VersionTable): void {
    names = new Map(Object.entries(table));
    origins = new Map([...names].map(([plain, published]) => [published, plain]));
  },

  /** The name under which a file is published. One without a version keeps its own. */
  published: (plain: string): string => names.get(plain) ?? plain,
  /** The way back. */
  plain: (published: string): string => origins.get(published) ?? published,

  url(plain: string): string {
    if (WHOLE.test(plain)) return plain;
    const isPackaged = addresses.packaged.some(start => plain.startsWith(start));
    return (isPackaged ? '' : addresses.base) + addresses.published(plain);
  },
};
