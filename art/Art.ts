import { cached, cacheKey, hashOf } from './bake/cache';
import type { Drawing, Listing, Made, Undrawn } from './make';
import type { Replacements } from './replace';
import { Workers } from './Workers';

/** The game's art for those who use it. Other processes list and draw it, so that nobody else loads the code of it all. */
export class Art {
  private listing?: Promise<Listing>;
  /** What is being drawn, by key: files by their addresses. */
  private readonly drawn = new Map<string, Promise<Record<string, Uint8Array>>>();

  private constructor(
    private readonly workers: Workers,
    readonly replacements: Replacements,
  ) {}

  /** With replacements for pictures in atlases. Those of whole files are the caller's business. */
  static async open(replacements: Replacements = new Map()): Promise<Art> {
    return new Art(await Workers.open(), replacements);
  }

  /** All files. Listing them takes seconds, so the list of the last build serves until something changes. */
  files(): Promise<(Made | Undrawn)[]> {
    const { workers, replacements } = this;
    const sources = [workers.sourceHash('make.ts'), hashOf(...[...replacements].flat())];
    const list = async () => {
      const { made, drawings } = await this.list();
      return [...made, ...drawings.flatMap(each => this.undrawn(each))];
    };
    return cached(cacheKey(sources.join(' '), true), list);
  }

  /** The content of a file: from the cache, if it was drawn before. */
  async draw(file: Made | Undrawn): Promise<Uint8Array> {
    if ('bytes' in file) return file.bytes;
    const { address, key } = file;
    const drawn =
      this.drawn.get(key) ?? cached(key, () => this.drawAnew(address)).finally(() => this.drawn.delete(key));
    this.drawn.set(key, drawn);
    return (await drawn)[address];
  }

  /** Also returns the files that are drawn with this one. */
  private async drawAnew(wanted: string): Promise<Record<string, Uint8Array>> {
    const { drawings } = await this.list();
    const drawing = drawings.find(({ files }) => files.some(({ address }) => address === wanted))!;
    const drawn = (await this.workers.do(drawing)) as Uint8Array[];
    return Object.fromEntries(drawing.files.map(({ address }, i) => [address, drawn[i]]));
  }

  private list(): Promise<Listing> {
    this.listing ??= this.workers.do({ job: 'listArt', args: [this.replacements] }) as Promise<Listing>;
    // Memory may have been short.
    this.listing.catch(() => {
      this.listing = undefined;
    });
    return this.listing;
  }

  private undrawn({ job, args, sources = [], files }: Drawing): Undrawn[] {
    const code = sources.map(file => this.workers.sourceHash(file));
    const key = cacheKey(JSON.stringify([files, job, args, code]));
    return files.map(file => ({ ...file, key }));
  }
}
