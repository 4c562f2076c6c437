import { showCopyButton } from '#client/native/copyButton';
import {
  addresses,
  clock,
  files,
  Image,
  Label,
  loadGroup,
  pictures,
  resources,
  sound,
  stage,
  TextInput,
} from '#engine';
import { log } from '#engine/base/log';
import { drawing } from '#engine/draw/index';
import { openPage } from '#engine/host/page';
import { Channel } from '#engine/sound/Channel';
import { speaker } from '#engine/sound/speaker';
import { type Tone, tones } from '#engine/sound/tones';
import type { PictureTable, VersionTable } from '#formats/atlas';
import { loseContext } from './loseContext';

let pane: Image;

/** What a test sees of the game and can do to it. */
const game = {
  stage,
  clock,
  events: [] as string[],
  resizes: 0,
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
  /** Draws a text, and returns its measured width and its real ink bounds. */
  write(text: string, fontSize: number, bold: boolean): { width: number; from: number; to: number } {
    const label = Object.assign(stage.addChild(new Label(text)), { x: 100, y: 900, fontSize, bold });
    const { textWidth: width, textHeight } = label;
    stage.render();
    const inked: number[] = [];
    drawing().lend(({ context: gl }) => {
      const scale = gl.drawingBufferWidth / stage.width;
      const columns = gl.drawingBufferWidth;
      const rows = Math.ceil(textHeight * scale);
      const pixels = new Uint8Array(columns * rows * 4);
      const foot = Math.floor(gl.drawingBufferHeight - (900 + textHeight) * scale);
      gl.readPixels(0, foot, columns, rows, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
      for (let i = 0; i < pixels.length; i += 4) if (pixels[i] > 128) inked.push(((i / 4) % columns) / scale);
    });
    label.destroy();
    return { width, from: Math.min(...inked) - 100, to: Math.max(...inked) - 100 };
  },
  /** Opens the keyboard for an input of 40 units. Enter sends its text. */
  type(x: number, y: number): void {
    const input = stage.addChild(new TextInput()).resize(300, 40).moveTo(x, y);
    input.on('enter', game, () => game.events.push(input.text));
    input.focus();
  },
  /** Lays a button that copies a code over the green square. */
  offerCode(): void {
    const area = { x: 200 / stage.width, y: 200 / stage.height, width: 200 / stage.width, height: 200 / stage.height };
    showCopyButton(
      area,
      () => 'code',
      () => game.events.push('copied'),
    );
  },
  loseContext,
  /** Shows a picture, then another in its place, and releases the first. */
  async exchange(first: string, second: string): Promise<boolean> {
    for (const src of [first, second]) {
      pane.src = src;
      await new Promise<void>(next => pane.once('loaded', null, () => next()));
      stage.render();
    }
    return resources.release(first);
  },
  /** Resolves at the end of the sound, with whether it was played. */
  play: (file: string): Promise<boolean> =>
    new Promise(ended => {
      const channel = sound.play(file, () => ended(channel !== null));
    }),
  /** The left samples of music, as the game plays it. */
  async record(file: string, seconds: number, rate: number): Promise<number[]> {
    speaker.open();
    // Otherwise music whose parts don't fit together would be decoded whole.
    log.warn = (...what) => {
      throw new Error(what.join(' '));
    };
    const tone = await new Promise<Tone | null>(next => tones.load(file, game, next));
    const recorder = new OfflineAudioContext(2, seconds * rate, rate);
    const { context } = speaker;
    speaker.context = recorder as unknown as AudioContext;
    new Channel(file, true, null).start(tone!);
    speaker.context = context;
    return [...(await recorder.startRendering()).getChannelData(0)];
  },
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
corner.on('click', game, () => game.events.push('click'));
stage.on('resize', game, () => game.resizes++);
// On top of each other, and more than PixiJS binds anew after a lost context.
const pile = Array.from({ length: 16 }, (_, i) => `pile${i}.png`);
for (const src of pile) show(src, 400, 50);

await new Promise<void>(done => loadGroup(['glass.png', 'gone.png', 'pack/kit/red.png', ...pile], game, { done }));
Object.assign(globalThis, { game });
