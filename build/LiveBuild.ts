import { writeGame } from './build';
import { bundle, type Program } from './code/bundle';
import { writeFiles } from './output';
import { removeEarlier } from './publish';
import { type Made, makeArt } from './resources';
import { makeScreens } from './screens';
import { readScreens, type Screen } from './screens/read';

/** What screens are made of, beside their own folder. */
const SCREEN_SOURCES = /^(screens|src\/(enums|formats))\//;
const CODE = /^src\//;

/**
 * The game as `npm start` plays it: readable, with source maps. After a change it builds again only what that touches.
 * Pictures, models and sounds are made once.
 */
export class LiveBuild {
  readonly site = 'dist/live/page';
  private art?: Promise<Made[]>;
  private screens: Screen[] = [];
  private program?: Program;

  /** `packages` is the folder for the mini-game packages, if they are wanted. */
  constructor(readonly packages?: string) {}

  async start(): Promise<void> {
    this.art = makeArt();
    // `update` awaits it, after building the code.
    this.art.catch(() => {});
    this.screens = await readScreens();
    await this.update([]);
  }

  /** Builds again what these source files touch. */
  async update(changed: readonly string[]): Promise<void> {
    // Also after a fault below, the next build makes it anew.
    if (changed.some(path => CODE.test(path))) this.program = undefined;
    if (changed.some(path => SCREEN_SOURCES.test(path))) this.screens = await readScreens();
    const { resources, hasNewCode } = await makeScreens(this.screens);
    if (hasNewCode) this.program = undefined;
    if (!this.program) {
      this.program = await bundle({ isReadable: true });
      await writeFiles(this.site, this.program.maps);
    }
    const { files } = await writeGame(this.site, this.packages, this.program, [...resources, ...(await this.art!)]);
    // An open page reloads now.
    await removeEarlier(this.site, files);
  }
}
