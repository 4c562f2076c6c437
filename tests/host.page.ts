import { addresses, clock, files, Image, loadGroup, pictures, resources, sound, stage } from '#engine';
import { drawing } from '#engine/draw/index';
import { openPage } from '#engine/host/page';
import type { PictureTable, VersionTable } from '#formats/atlas';

let pane: Image;

/** What a test sees of the game and can do to it. */
const game = {
  stage,
  clock,
  heard: [] as string[],
  /** The colours of the screen at points of the stage, as "r,g,b", right after a drawing. */
  colours(points: [x: number, y: number][]): string[] {
    stage.render();
    const found: string[] = [];
    drawing().lend(({ context: gl }) => {
      const scale = gl.drawingBufferWidth / stage.width;
      for (const [x, y] of points) {
        const pixel = new Uint8Array(4);
        const row = Math.floor(gl.drawingBufferHeight - y * scale);
        gl.readPixels(Math.floor(x * scale), row, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
        found.push(pixel.slice(0, 3).join());
      }
    });
    return found;
  },
  async loseContext(forEver: boolean): Promise<void> {
    let loss!: WEBGL_lose_context;
    drawing().lend(({ context }) => {
      loss = context.getExtension('WEBGL_lose_context')!;
    });
    loss.loseContext();
    await new Promise(next => setTimeout(next, 100));
    if (forEver) return;
    loss.restoreContext();
    await new Promise(next => setTimeout(next, 100));
  },
  /** Shows a picture, then another in its place, and releases the first. */
  async exchange(first: string, second: string): Promise<boolean> {
    for (const src of [first, second]) {
      pane.src = src;
      await new Promise<void>(next => pane.once('loaded', null, next));
      stage.render();
    }
    return resources.release(first);
  },
  /** Resolves at the end of the sound, with whether it was let out. */
  play: (file: string): Promise<boolean> =>
    new Promise(ended => {
      const channel = sound.play(file, () => ended(channel !== null));
    }),
};
export type Game = typeof game;

await openPage();
const table = <T>(address: string) => new Promise<T | null>(next => files.loadJson<T>(address, game, next));
addresses.useVersions((await table<VersionTable>('version.json'))!);
pictures.useTable((await table<PictureTable>('fileconfig.json'))!);

function show(src: string, x: number, y: number, width = 0, height = 0): Image {
  const image = stage.addChild(new Image(src).moveTo(x, y));
  if (width) image.resize(width, height);
  return image;
}
show('glass.png', 50, 50);
show('pack/kit/red.png', 50, 200);
show('pack/kit/cut.png', 200, 200);
show('pack/kit/frame.png', 50, 400, 600, 200).slice = '10,10,10,10';
show('gone.png', 50, 700, 100, 100);
pane = show('', 200, 700);
const corner = show('pack/kit/red.png', 0, 0, 80, 80);
corner.right = 0;
corner.bottom = 0;
corner.on('click', game, () => game.heard.push('click'));
stage.on('resize', game, () => game.heard.push('resize'));

await new Promise<void>(done => loadGroup(['glass.png', 'gone.png', 'pack/kit/red.png'], game, { done }));
Object.assign(globalThis, { game });
