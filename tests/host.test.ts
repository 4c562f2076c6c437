import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type AtlasFile, atlasAddress } from '#formats/atlas';
import { encodeLoop } from '../art/sounds/mp3';
import { RATE } from '../art/sounds/Track';
import { closeBrowser, openPage } from './browser';
import type { Game } from './host.page';

declare const game: Game;

type Patch = [x: number, y: number, width: number, height: number, colour: string];

const png = (width: number, height: number, patches: Patch[]): Promise<Buffer> => {
  const parts = patches.map(([x, y, w, h, fill]) => `<path d="M${x} ${y}h${w}v${h}h${-w}z" fill="${fill}"/>`);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${parts.join('')}</svg>`;
  return sharp(Buffer.from(svg)).png().toBuffer();
};

/** Two pixels a unit: a red square, a green one with clear edges cut off, and a blue frame around yellow. */
const kit: AtlasFile = {
  scale: 2,
  frames: {
    'red.png': [0, 0, 200, 200],
    'cut.png': [200, 0, 100, 100, 50, 50, 200, 200],
    'frame.png': [300, 0, 100, 100],
  },
};

/** A tenth of a second of silence. */
function wav(): Buffer {
  const file = Buffer.alloc(44 + 800, 128);
  file.write('RIFF\0\0\0\0WAVEfmt ', 'latin1');
  file.writeUInt32LE(836, 4);
  for (const [i, value] of [16, 0x10001, 8000, 8000, 0x80001].entries()) file.writeUInt32LE(value, 16 + i * 4);
  file.write('data', 36);
  file.writeUInt32LE(800, 40);
  return file;
}

const HUM_HERTZ = 400;
/** Longer than the parts in which music is decoded. */
const HUM_SECONDS = 5;
/** A tone that fits into its time a whole number of times. */
const hum = () =>
  Float32Array.from({ length: HUM_SECONDS * RATE }, (_, i) => Math.sin((i / RATE) * HUM_HERTZ * 2 * Math.PI) / 2);

let page: Page;
beforeAll(async () => {
  const published: Record<string, string | Buffer> = {
    'version.json': JSON.stringify({ 'glass.png': 'glass.1.png' }),
    'fileconfig.json': JSON.stringify({ atlases: { kit: Object.keys(kit.frames) }, scales: {} }),
    'pane.png': await png(100, 100, [[0, 0, 100, 100, 'white']]),
    'gone.png': '<html>moved</html>',
    'tone.wav': wav(),
    'loop.mp3': Buffer.from(await encodeLoop([hum(), hum()])),
    'glass.1.png': await png(100, 100, [[0, 0, 100, 100, 'rgba(255,255,255,0.5)']]),
    // Larger than what goes to graphics memory at once.
    'large.png': await png(500, 600, [
      [0, 0, 500, 100, 'rgba(255,255,255,0.5)'],
      [0, 500, 500, 100, 'red'],
    ]),
    'haze.png': await png(100, 100, [[0, 0, 100, 100, 'rgba(255,255,255,0.5)']]),
    [atlasAddress('kit')]: JSON.stringify(kit),
    'res/atlas/pack/kit.png': await png(400, 200, [
      [0, 0, 200, 200, 'red'],
      [200, 0, 100, 100, 'lime'],
      [300, 0, 100, 100, 'blue'],
      [320, 20, 60, 60, 'yellow'],
    ]),
  };
  const serve = (address: string) => published[address.replace(/^pile\d+/, 'pane')] ?? null;
  page = await openPage('tests/host.page.ts', { serve });
});
afterAll(closeBrowser);

const BACK = '10,13,28';
const LOOK: [what: string, x: number, y: number, colour: string][] = [
  ['half clear glass', 100, 100, '133,134,142'],
  ['a packed picture in stage units', 148, 298, '255,0,0'],
  ['beside it', 152, 298, BACK],
  ['the cut edge of a packed picture', 210, 210, BACK],
  ['what is left of it', 230, 230, '0,255,0'],
  ['the border of a sliced one', 345, 405, '0,0,255'],
  ['its border is not stretched', 345, 415, '255,255,0'],
  ['and stands at the far end', 645, 500, '0,0,255'],
  ['a missing picture', 100, 750, '33,36,49'],
  ['the last of many pictures', 450, 100, '255,255,255'],
];

const seen = (points: [number, number][]) => page.evaluate(at => game.colours(at), points);
const look = async () => {
  const colours = await seen(LOOK.map(([, x, y]) => [x, y]));
  return LOOK.map(([what], i) => [what, colours[i]]);
};
const expected = LOOK.map(([what, , , colour]) => [what, colour]);

test.each([
  [375, 812, 1624],
  [1200, 900, 1334],
  [750, 1334, 1334],
])('pictures stand where they should at %i x %i', async (width, height, high) => {
  await page.setViewportSize({ width, height });
  await page.waitForFunction(h => Math.round(game.stage.height) === h, high);
  expect(await look()).toEqual(expected);
  expect(await seen([[745, high - 5]])).toEqual(['255,0,0']);
});

test('the stage receives presses at their position', async () => {
  await page.setViewportSize({ width: 1200, height: 900 });
  await page.waitForFunction(() => game.stage.clientScale < 0.7);
  expect(await page.evaluate(() => game.resizes)).toBeGreaterThan(0);
  // The stage is shown whole: its right edge is 253 pixels right of the middle.
  await page.mouse.click(600 + 253 - 20, 880);
  await page.mouse.click(600 + 253 + 20, 880);
  expect(await page.evaluate(() => game.events)).toEqual(['click']);
});

test('a swipe over a trackpad does not lead back to the page before the game, but moves a zoomed page', async () => {
  const session = await page.context().newCDPSession(page);
  const swipe = async (pageScaleFactor: number) => {
    await session.send('Emulation.setPageScaleFactor', { pageScaleFactor });
    await page.waitForFunction(scale => visualViewport!.scale === scale, pageScaleFactor);
    await page.mouse.wheel(50, 0);
  };
  await page.mouse.move(500, 200);
  await page.evaluate(() => {
    game.events.splice(0);
    addEventListener('wheel', event => game.events.push(event.defaultPrevented ? 'taken' : 'left'));
  });
  await swipe(1);
  await swipe(2);
  await session.send('Emulation.setPageScaleFactor', { pageScaleFactor: 1 });
  await expect.poll(() => page.evaluate(() => game.events)).toEqual(['taken', 'left']);
});

test('the stage ends above the home bar, and knows how much a camera covers', async () => {
  const session = await page.context().newCDPSession(page);
  const cover = (top: number, bottom: number) =>
    session.send('Emulation.setSafeAreaInsetsOverride', { insets: { top, topMax: top, bottom, bottomMax: bottom } });
  await cover(52, 34);
  await page.setViewportSize({ width: 375, height: 812 });
  await page.waitForFunction(() => game.stage.topInset > 0);
  expect(await page.evaluate(() => [game.stage.topInset, game.stage.height])).toEqual([104, 1556]);
  await cover(0, 0);
  await page.setViewportSize({ width: 750, height: 1334 });
  await page.waitForFunction(() => game.stage.topInset === 0);
});

test('a released picture leaves the drawing of the others alone', async () => {
  expect(await page.evaluate(() => game.exchange('pane.png', 'glass.png'))).toBe(true);
  expect(await look()).toEqual(expected);
  expect(await seen([[250, 750]])).toEqual([LOOK[0][3]]);
});

test('Firefox before version 93, which decodes no picture with options, shows the same', async () => {
  await page.evaluate(() => {
    const decode = createImageBitmap;
    globalThis.createImageBitmap = async (image: ImageBitmapSource, ...options: unknown[]) => {
      if (options.length) throw new TypeError('2 is not a valid argument count for any overload');
      return decode(image);
    };
  });
  await page.evaluate(() => game.exchange('pane.png', 'large.png'));
  const points: [number, number][] = [
    [250, 750],
    [250, 1290],
  ];
  expect(await seen(points)).toEqual([LOOK[0][3], '255,0,0']);
  await page.evaluate(() => game.exchange('pane.png', 'glass.png'));
});

test('half clear pictures look the same where a host decodes them to an image, and has no blobs', async () => {
  await page.evaluate(async () => {
    const { Blob, createImageBitmap } = globalThis;
    const decode = async (file: ArrayBuffer) => {
      const image = Object.assign(new Image(), { src: URL.createObjectURL(new Blob([file])) });
      await image.decode();
      return image;
    };
    Object.assign(globalThis, { Blob: undefined, createImageBitmap: decode });
    await game.exchange('pane.png', 'haze.png');
    Object.assign(globalThis, { Blob, createImageBitmap });
  });
  expect(await seen([[250, 750]])).toEqual([LOOK[0][3]]);
});

test.each([
  ['战力12800田', 40, true],
  ['HeroMainMenuH', 31, false],
])('%s is drawn as wide as it is measured', async (text, size, bold) => {
  const { width, from, to } = await page.evaluate(([t, s, b]) => game.write(t, s, b), [text, size, bold] as const);
  // Letters keep a little distance from each other.
  expect(Math.abs(from)).toBeLessThan(size / 5);
  expect(Math.abs(to - width)).toBeLessThan(size / 5);
});

test('a sound plays and reports its end', async () => {
  expect(await page.evaluate(() => game.play('tone.wav'))).toBe(true);
});

test('music repeats without a gap, a click or a jump', async () => {
  const rate = 48_000;
  const heard = await page.evaluate(
    ([seconds, hertz]) => game.record('loop.mp3', seconds, hertz),
    [2.5 * HUM_SECONDS, rate],
  );
  // A steady tone is the same again after each period.
  const period = rate / HUM_HERTZ;
  const unlike = heard.slice(period).map((value, i) => Math.abs(value - heard[i]));
  expect(unlike.reduce((a, b) => Math.max(a, b))).toBeLessThan(0.03);
  expect(heard.reduce((a, b) => Math.max(a, b))).toBeCloseTo(0.5, 1);
});

test('an input stays in sight when the keyboard shrinks the window', async () => {
  await page.setViewportSize({ width: 375, height: 667 });
  await page.waitForFunction(() => game.stage.clientScale === 0.5);
  await page.evaluate(() => {
    Object.defineProperty(navigator, 'maxTouchPoints', { value: 1, configurable: true });
    game.type(100, 1250);
  });
  const bottom = () => page.locator('input').evaluate(field => field.getBoundingClientRect().bottom);
  expect(await bottom()).toBeCloseTo(645, -1);
  await page.setViewportSize({ width: 375, height: 367 });
  await expect.poll(bottom).toBeCloseTo(355, -1);
  // Selecting text may end beside the field.
  await page.mouse.move(60, 345);
  await page.mouse.down();
  await page.mouse.move(60, 200);
  await page.mouse.up();
  expect(await page.locator('input').count()).toBe(1);
  // A tap beside the input closes the keyboard, and still reaches what it hits.
  await page.evaluate(() => game.events.splice(0));
  await page.mouse.click(365, 357);
  expect(await page.evaluate(() => game.events)).toEqual(['click']);
  await page.setViewportSize({ width: 375, height: 667 });
  const top = () => page.locator('canvas').evaluate(canvas => canvas.getBoundingClientRect().top);
  await expect.poll(top).toBe(0);
});

test.each([
  ['keeps its height', 667],
  ['shrinks, as since iOS 26', 367],
])('when the page moves up and %s, the field covers its input, and the first tap hits', async (_, height) => {
  await page.evaluate(() => {
    // As iOS does, also with what is fixed.
    const moveTo = (y: number) =>
      setTimeout(() => {
        document.body.style.transform = `translateY(${y}px)`;
        Object.defineProperty(visualViewport, 'pageTop', { value: -y, configurable: true });
      });
    addEventListener('focus', () => moveTo(-300), { capture: true, once: true });
    addEventListener('blur', () => moveTo(0), { capture: true, once: true });
    game.type(100, 1000);
    game.events.splice(0);
  });
  await page.setViewportSize({ width: 375, height });
  const top = (what: string) => page.locator(what).evaluate(element => element.getBoundingClientRect().top);
  await expect.poll(() => top('canvas')).toBe(-300);
  await page.evaluate(() => new Promise(requestAnimationFrame));
  expect(await top('input')).toBeCloseTo(200, -1);
  await page.mouse.move(365, 357);
  await page.mouse.down();
  await new Promise(next => setTimeout(next, 100));
  await page.mouse.up();
  expect(await page.evaluate(() => game.events)).toEqual(['click']);
  await page.setViewportSize({ width: 375, height: 667 });
  await expect.poll(() => top('canvas')).toBe(0);
});

test('a code is copied where the page has moved and the clipboard refuses, as in the web views of some apps', async () => {
  await page.evaluate(() => {
    document.body.style.transform = 'translateY(-50px)';
    const clipboard = { writeText: () => Promise.reject(new DOMException('', 'NotAllowedError')) };
    Object.defineProperty(navigator, 'clipboard', { value: clipboard });
    const selected = () => (document.activeElement as HTMLTextAreaElement).value;
    addEventListener('copy', () => game.events.push(selected()), { once: true });
    game.offerCode();
    game.events.splice(0);
  });
  await page.mouse.click(105, 55);
  await expect.poll(() => page.evaluate(() => game.events)).toEqual(['code', 'copied']);
  await page.evaluate(() => {
    document.body.style.transform = '';
    document.querySelector('button')!.remove();
  });
});

test('a page that stays moved up after the keyboard has closed is moved back', async () => {
  const scrolled = (state: 'typing' | 'zoomed' | 'copied') =>
    page.evaluate(now => {
      document.body.style.height = '2000px';
      if (now === 'typing') game.type(100, 100);
      if (now === 'copied') {
        game.offerCode();
        document.querySelector('button')!.focus();
      }
      Object.defineProperty(visualViewport, 'scale', { value: now === 'zoomed' ? 1.5 : 1, configurable: true });
      scrollTo(0, 200);
      visualViewport!.dispatchEvent(new Event('resize'));
      document.querySelector('input')?.blur();
      document.querySelector('button')?.remove();
      return scrollY;
    }, state);
  expect([await scrolled('typing'), await scrolled('zoomed'), await scrolled('copied')]).toEqual([200, 200, 0]);
});

test('on a laptop with a touch screen, Enter does not end typing, and the game fits into a lower window', async () => {
  await page.evaluate(() => {
    const userAgent = 'Mozilla/5.0 (Windows NT 10.0; Win64; x64) Chrome/91';
    Object.defineProperty(navigator, 'userAgent', { value: userAgent, configurable: true });
    game.type(100, 100);
  });
  await page.keyboard.press('Enter');
  expect(await page.locator('input').count()).toBe(1);
  const bottom = () => page.locator('canvas').evaluate(canvas => canvas.getBoundingClientRect().bottom);
  await page.setViewportSize({ width: 375, height: 500 });
  await expect.poll(bottom).toBeLessThanOrEqual(500);
  await page.setViewportSize({ width: 375, height: 667 });
  await expect.poll(bottom).toBe(667);
  await page.locator('input').blur();
});

test('Enter on an Android phone sends the word that its keyboard is still composing', async () => {
  const session = await page.context().newCDPSession(page);
  const compose = async () => {
    await page.evaluate(() => {
      game.type(100, 100);
      game.events.splice(0);
    });
    await session.send('Input.imeSetComposition', { text: 'gg', selectionStart: 2, selectionEnd: 2 });
    await page.keyboard.press('Enter');
    return page.evaluate(() => game.events);
  };
  // Elsewhere the first Enter only takes the letters.
  expect(await compose()).toEqual([]);
  await page.locator('input').blur();
  await page.evaluate(() => {
    const userAgent = 'Mozilla/5.0 (Linux; Android 13) Chrome/91';
    Object.defineProperty(navigator, 'userAgent', { value: userAgent, configurable: true });
  });
  expect(await compose()).toEqual(['gg']);
  expect(await page.locator('input').count()).toBe(0);
});

test('a phone that is turned while its keyboard is open gets the whole window back', async () => {
  await page.evaluate(() => game.type(100, 1250));
  const scale = (height: number) => page.waitForFunction(h => game.stage.clientScale === h / game.stage.height, height);
  await page.setViewportSize({ width: 667, height: 175 });
  await scale(175);
  // The player closes the keyboard, but the input keeps the focus.
  await page.setViewportSize({ width: 667, height: 375 });
  await scale(375);
  await page.locator('input').blur();
  await page.setViewportSize({ width: 750, height: 1334 });
  await scale(1334);
});

test('pictures are restored after a lost graphics context', async () => {
  await page.evaluate(() => game.loseContext(false));
  expect(await look()).toEqual(expected);
});

test('the game runs at 60 steps a second', async () => {
  // Counted from drawing to drawing: between two of them the clock is behind by the time that has not been drawn yet.
  const { steps, frames } = await page.evaluate(async () => {
    const nextDrawing = () => new Promise(requestAnimationFrame);
    const start = await nextDrawing();
    const before = game.clock.steps;
    const frames: number[] = [];
    for (let last = start; last < start + 1000; ) {
      const now = await nextDrawing();
      frames.push(now - last);
      last = now;
    }
    return { steps: game.clock.steps - before, frames };
  });
  const stepsIn = (times: number[]) => times.reduce((sum, ms) => sum + ms, 0) * 0.06;
  // On a busy machine a late drawing makes up a quarter of a second at most.
  expect(steps).toBeGreaterThan(stepsIn(frames.map(ms => Math.min(ms, 250))) - 3);
  expect(steps).toBeLessThan(stepsIn(frames) + 3);
});

test('a page whose graphics context is not restored reloads', async () => {
  const anew = page.waitForEvent('framenavigated');
  await page.evaluate(() => void game.loseContext(true).then(() => game.clock.tick(5100)));
  await anew;
});
