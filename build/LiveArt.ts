import { join } from 'node:path';
import { ATLASES } from '#formats/atlas';
import { Art } from '../art/Art';
import type { ArtFile, Undrawn } from '../art/make';
import { readReplacements } from '../art/replace';
import { MOST_WORKERS } from '../art/Workers';
import { pathsBelow } from './output';
import { isPackaged } from './packages';
import { type Listed, publishedName, writeOnce } from './publish';
import { listResources } from './resources';

/** Of the start screen. */
const isFirst = (file: ArtFile): boolean => isPackaged(file) || file.address.startsWith(`${ATLASES}a__launch.`);

/** Pictures, models and sounds of the game that `npm start` serves. They are drawn while it is played. */
export class LiveArt {
  private art!: Art;
  /** By their published names. */
  private readonly undrawn = new Map<string, Undrawn>();
  /** Those printed, by their stack traces: on a full disk, every file has the same. */
  private readonly faults = new Set<string | undefined>();

  constructor(private readonly site: string) {}

  /** All files. Those of the start screen are drawn, so that it is whole at once. */
  async list(): Promise<Listed[]> {
    this.art = await Art.open(await readReplacements());
    const listed = await listResources(this.art);
    const files = await Promise.all(
      listed.map(async file => (isFirst(file) ? { ...file, bytes: await this.art.draw(file) } : file)),
    );
    for (const file of files) if (!('bytes' in file)) this.undrawn.set(publishedName(file), file);
    return files;
  }

  /** Draws the file of that published name, if there is one. After a fault, it stays missing. */
  async draw(name: string): Promise<void> {
    const file = this.undrawn.get(name);
    if (!file) return;
    try {
      writeOnce(join(this.site, name), await this.art.draw(file));
    } catch (reason) {
      const { stack } = reason as Error;
      if (!this.faults.has(stack)) console.error(`${file.address} can't be drawn:`, reason);
      this.faults.add(stack);
    }
  }

  /** Draws what is missing, before the player comes to it. Half of the processes stay free for what a page asks for. */
  async drawAhead(): Promise<void> {
    const there = new Set(await pathsBelow(this.site));
    const missing = [...this.undrawn.keys()].filter(name => !there.has(name)).values();
    const drawNext = async () => {
      for (const name of missing) await this.draw(name);
    };
    await Promise.all(Array.from({ length: MOST_WORKERS / 2 }, drawNext));
  }
}
