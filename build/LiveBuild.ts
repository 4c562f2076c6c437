import { writeGame } from './build';
import { bundle, type Program } from './code/bundle';
import { LiveArt } from './LiveArt';
import { writeFiles } from './output';
import { type Listed, type Resource, removeEarlier } from './publish';
import { makeScreens } from './screens';
import { type Descriptions, readDescriptions } from './screens/read';

const DESCRIPTIONS = /^(screens|src\/(enums|formats))\//;
const CODE = /^src\//;

/**
 * The game as `npm start` plays it: readable, with source maps. After a change it builds again only what that touches.
 * The art is listed once.
 */
export class LiveBuild {
  readonly site = 'dist/live/page';
  readonly art = new LiveArt(this.site);
  private files?: Promise<Listed[]>;
  private descriptions?: Descriptions;
  private program?: Program;
  /** The generated modules in the program. Their files don't tell what is new: other commands write them, too. */
  private generated = '';

  /** `packages` is the folder for the mini-game packages, if they are wanted. */
  constructor(readonly packages?: string) {}

  /** Builds the game, and later again what the changed source files touch. */
  async update(changed: readonly string[] = []): Promise<void> {
    const touches = (sources: RegExp) => changed.some(path => sources.test(path));
    // Also after a fault below, the next build makes them anew.
    if (touches(DESCRIPTIONS)) this.descriptions = undefined;
    if (touches(CODE)) this.program = undefined;
    this.files ??= this.art.list();
    const [art, { program, scenes }] = await Promise.all([this.files, this.buildCode()]);
    const [{ files }] = await Promise.all([
      writeGame(this.site, this.packages, program, [...scenes, ...art]),
      writeFiles(this.site, program.maps),
    ]);
    // An open page reloads now.
    await removeEarlier(this.site, files);
  }

  private async buildCode(): Promise<{ program: Program; scenes: Resource[] }> {
    this.descriptions ??= await readDescriptions();
    const { resources, code } = await makeScreens(this.descriptions);
    const generated = JSON.stringify(code);
    if (generated !== this.generated) this.program = undefined;
    this.generated = generated;
    this.program ??= await bundle({ isReadable: true });
    return { program: this.program, scenes: resources };
  }
}
