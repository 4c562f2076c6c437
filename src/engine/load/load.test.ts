import { beforeEach, expect, test, vi } from 'vitest';
import {
  addresses,
  buildNode,
  classes,
  clock,
  files,
  Image,
  isWhole,
  loadGroup,
  Node,
  pictures,
  resources,
  STEP,
  Stage,
} from '#engine';
import type { AtlasFile } from '#formats/atlas';
import { log } from '../base/log';
import { drawing } from '../draw';
import { pass } from '../net/fixture';
import { type TransportCallbacks, transports } from '../net/transports';
import { downloads } from './downloads';
import { pngHead } from './fixture';

/** What the server has; everything else is missing. */
const published = new Map<string, ArrayBuffer>();
/** Asked for and not yet answered, by address. */
const asked = new Map<string, TransportCallbacks>();
const requests: string[] = [];
const logError = vi.spyOn(log, 'error').mockImplementation(() => {});

const bytes = (value: unknown) => new TextEncoder().encode(JSON.stringify(value)).buffer as ArrayBuffer;

beforeEach(() => {
  published.clear();
  asked.clear();
  requests.length = 0;
  logError.mockClear();
  transports.request = ({ url, cache }, outcome) => {
    requests.push(cache === 'reload' ? `${url} anew` : url);
    asked.set(url, outcome);
    return () => asked.delete(url);
  };
});

/** Flushes pending promises. */
const settle = () => new Promise<void>(next => setTimeout(next));

/** Answers one request, or all pending ones. */
async function serve(url?: string): Promise<void> {
  for (const [each, outcome] of url ? [[url, asked.get(url)!] as const] : [...asked]) {
    asked.delete(each);
    const file = published.get(each);
    if (file) outcome.end(file);
    else outcome.fail('404');
  }
  await settle();
}

/** Serves until all retries are over. */
async function serveAll(): Promise<void> {
  do {
    await serve();
    pass(downloads.retryDelay + STEP);
  } while (asked.size);
}

test('a load answers once, after the call, and two share one download', async () => {
  published.set('a.json', bytes({ a: 1 }));
  const done = vi.fn();
  files.loadJson('a.json', {}, done);
  files.loadJson('a.json', {}, done);
  await serveAll();
  expect([requests, done.mock.calls]).toEqual([['a.json'], [[{ a: 1 }], [{ a: 1 }]]]);

  files.loadJson('a.json', {}, done);
  expect(done).toHaveBeenCalledTimes(2);
  clock.tick(STEP);
  expect(done).toHaveBeenCalledTimes(3);
  expect([requests.length, files.json('a.json')]).toEqual([1, { a: 1 }]);
});

test.each([
  ['missing', () => {}],
  ['garbled', () => void published.set('bad.json', new TextEncoder().encode('{"a":').buffer as ArrayBuffer)],
])('a %s file answers with null, is logged once and can be asked for again', async (_, prepare) => {
  prepare();
  const done = vi.fn();
  for (let i = 1; i <= 2; i++) {
    files.loadJson('bad.json', {}, done);
    await serveAll();
    expect(done.mock.calls).toEqual(Array(i).fill([null]));
  }
  published.set('bad.json', bytes('found'));
  files.loadJson('bad.json', {}, done);
  await serveAll();
  expect(done).toHaveBeenLastCalledWith('found');
  expect(logError).toHaveBeenCalledOnce();
  resources.release('bad.json');
});

test('the picture of an atlas is asked for with the atlas, before all that is asked for later', async () => {
  publishAtlas();
  published.set('later.txt', bytes(1));
  pictures.load('pack/kit/btn.png', {}, () => {});
  files.loadText('later.txt', {}, () => {});
  await serveAll();
  expect(requests).toEqual(['res/atlas/pack/kit.atlas', 'res/atlas/pack/kit.png', 'later.txt']);
  resources.release('res/atlas/pack/kit.atlas');
});

test('a file that came damaged is fetched anew, past the cache that holds it', async () => {
  publishAtlas();
  const whole = published.get('res/atlas/pack/kit.png')!;
  published.set('res/atlas/pack/kit.png', new ArrayBuffer(8));
  const done = vi.fn();
  pictures.load('pack/kit/btn.png', {}, done);
  for (let i = 0; i < 3; i++) await serve();
  published.set('res/atlas/pack/kit.png', whole);
  await serveAll();
  const files = ['res/atlas/pack/kit.atlas', 'res/atlas/pack/kit.png'];
  expect(requests).toEqual([...files, ...files.map(file => `${file} anew`)]);
  expect(done).toHaveBeenCalledExactlyOnceWith(pictures.get('pack/kit/btn.png'));
  resources.release(files[0]);
});

test('a file that did not arrive is not fetched anew', async () => {
  publishAtlas();
  published.delete('res/atlas/pack/kit.png');
  const done = vi.fn();
  pictures.load('pack/kit/btn.png', {}, done);
  await serveAll();
  expect(done.mock.calls).toEqual([[null]]);
  expect(requests.filter(request => request.endsWith('anew'))).toEqual([]);
});

test('when one of its files does not arrive, an atlas no longer waits for the other', async () => {
  const done = vi.fn();
  pictures.loadAtlas('res/atlas/pack/lost.atlas', {}, done);
  for (let tries = 0; tries <= downloads.retries; tries++) {
    await serve('res/atlas/pack/lost.png');
    pass(downloads.retryDelay + STEP);
  }
  expect([done.mock.calls, asked.size, downloads.count]).toEqual([[[null]], 0, 0]);
});

test('a failed download is tried five times more, a silent one after 15 seconds', async () => {
  const done = vi.fn();
  files.loadText('silent.txt', {}, done);
  pass(10_000);
  asked.get('silent.txt')!.progress();
  pass(14_000);
  expect(requests.length).toBe(1);
  pass(1500);
  expect(requests.length).toBe(2);
  pass(5 * 16_000);
  await settle();
  expect([requests.length, done.mock.calls]).toEqual([6, [[null]]]);
});

test('a file that waits behind others on a slow line is not given up, but one that never comes is', async () => {
  const done = vi.fn();
  for (const name of ['patient.txt', 'long.txt']) files.loadText(name, {}, done);
  const load = (seconds: number) => {
    for (let second = 0; second < seconds; second += 10) {
      pass(10_000);
      asked.get('long.txt')!.progress();
    }
    return requests.length;
  };
  expect([load(80), load(40)]).toEqual([2, 3]);
  for (const name of ['patient.txt', 'long.txt']) published.set(name, bytes(name));
  await serveAll();
  expect(done).toHaveBeenCalledTimes(2);
});

test('leaving the game costs a download one attempt at most', async () => {
  const done = vi.fn();
  files.loadText('home.txt', {}, done);
  for (let i = 0; i < 4; i++) {
    // The clock catches up before any data can arrive.
    vi.setSystemTime(Date.now() + 60_000);
    clock.tick(60_000);
  }
  expect(requests.length).toBe(5);
  published.set('home.txt', bytes('home'));
  await serveAll();
  expect(done.mock.calls).toEqual([['"home"']]);
});

test("a silent download is given up, even if the device's date was set back", () => {
  const owner = {};
  files.loadText('silent.txt', owner, () => {});
  vi.setSystemTime(0);
  pass(15_500);
  expect(requests.length).toBe(2);
  resources.withdraw(owner);
});

test('six files load in parallel, urgent ones first; cancelled loads free their place and never answer', async () => {
  const impatient = {};
  const patient = {};
  const answered: string[] = [];
  const load = (name: string, owner: object, urgent: boolean) => {
    published.set(name, bytes(name));
    files.loadText(name, owner, () => answered.push(name), urgent);
  };
  for (let i = 0; i < 8; i++) load(`ahead ${i}`, patient, false);
  load('now', impatient, true);
  load('never', impatient, true);
  files.loadText('ahead 7', patient, () => answered.push('ahead 7, hurried'));
  expect(requests.length).toBe(6);

  await serve('ahead 3');
  expect(requests.slice(6)).toEqual(['ahead 7']);
  resources.withdraw(impatient);
  await serveAll();
  expect(requests.slice(7)).toEqual(['ahead 6']);
  expect(answered.length).toBe(9);
});

test('a load callback that throws does not stop the other callbacks', async () => {
  published.set('shared.txt', bytes(1));
  const done = vi.fn();
  files.loadText('shared.txt', {}, () => {
    throw new Error('a fault of the game');
  });
  files.loadText('shared.txt', {}, done);
  await serveAll();
  expect(done).toHaveBeenCalledOnce();
});

test('the published tables map plain addresses to published files', async () => {
  addresses.base = 'https://files/';
  addresses.packaged = ['version.json'];
  addresses.useVersions({ 'res/a.scene': 'res/a_7f.scene' });
  published.set('https://files/res/a_7f.scene', bytes({ type: 'Node' }));
  const done = vi.fn();
  files.loadScene('res/a.scene', {}, done);
  await serveAll();
  expect(done.mock.calls).toEqual([[{ type: 'Node' }]]);
  expect(addresses.url('version.json')).toBe('version.json');
  expect(addresses.plain('res/a_7f.scene')).toBe('res/a.scene');
  expect(addresses.url('constructor')).toBe('https://files/constructor');
  expect(addresses.url('https://elsewhere/head.png')).toBe('https://elsewhere/head.png');
  addresses.base = '';
  addresses.packaged = [];
  addresses.useVersions({});
});

test('a scene pack keeps its scenes in memory', async () => {
  published.set('pack.json', bytes({ 'x.scene': { type: 'Box' }, 'y.scene': { type: 'Label' } }));
  files.loadScenes('pack.json', {}, () => {});
  await serveAll();
  expect(files.scene('y.scene')).toEqual({ type: 'Label' });
  expect(resources.release('y.scene')).toBe(false);
  const done = vi.fn();
  files.loadScene('x.scene', {}, done);
  clock.tick(STEP);
  expect([requests.length, done.mock.calls]).toEqual([1, [[{ type: 'Box' }]]]);
});

test('archives are downloaded again each time', async () => {
  published.set('https://data/tables?v=1', bytes(1));
  const done = vi.fn();
  for (let i = 0; i < 2; i++) {
    files.loadArchive('https://data/tables?v=1', {}, done);
    await serveAll();
  }
  expect([requests.length, done.mock.calls.length]).toEqual([2, 2]);
});

const atlas: AtlasFile = {
  scale: 2,
  frames: { 'btn.png': [0, 0, 100, 40], 'cut.png': [100, 0, 10, 20, 5, 6, 60, 80] },
};

function publishAtlas(): void {
  pictures.useTable({ atlases: { kit: ['btn.png', 'cut.png'] }, scales: { 'big.png': 0.5 } });
  published.set('res/atlas/pack/kit.atlas', bytes(atlas));
  published.set('res/atlas/pack/kit.png', pngHead(256, 64));
}

test('an image takes the size of its picture, from an atlas or a file; the last address set is shown', async () => {
  publishAtlas();
  published.set('big.png', pngHead(100, 50));
  const image = new Image('big.png');
  const loadedPictures: unknown[] = [];
  image.on('loaded', loadedPictures, picture => loadedPictures.push(picture?.address));
  image.src = 'pack/kit/cut.png';
  expect([image.width, image.isLoaded]).toEqual([0, false]);
  await serveAll();
  expect([image.width, image.height, loadedPictures]).toEqual([30, 40, ['pack/kit/cut.png']]);
  expect(requests).not.toContain('pack/kit/cut.png');

  image.src = 'pack/kit/btn.png';
  expect([image.width, image.height, loadedPictures.length]).toEqual([50, 20, 1]);
  clock.tick(STEP);
  expect(loadedPictures.length).toBe(2);
  image.src = 'big.png';
  await serveAll();
  expect([image.width, image.height]).toEqual([200, 100]);
  image.destroy();
});

test("a scene's anchor waits for the size of its picture", async () => {
  classes.add('Image', Image);
  published.set('turned.png', pngHead(100, 50));
  const image = buildNode({ type: 'Image', props: { src: 'turned.png', anchorX: 0.5, anchorY: 1 } }, new Node());
  await serveAll();
  expect([image.pivotX, image.pivotY]).toEqual([50, 50]);
  image.destroy();
});

test('a missing picture is not requested again at once by other cells', async () => {
  const image = new Image('gone.png').resize(80, 80);
  const loaded = vi.fn();
  image.on('loaded', null, loaded);
  await serveAll();
  const tries = requests.length;
  image.src = '';
  image.src = 'gone.png';
  clock.tick(STEP);
  expect([requests.length, loaded.mock.calls, image.width]).toEqual([tries, [[null], [null]], 80]);
  image.destroy();
});

// Counted from one of these three steps, ten seconds come out a little too short.
test.each([600, 601, 602])(
  'a picture missing from step %i on appears in the open screen once it is there',
  async step => {
    clock.steps = step;
    const address = `late${step}.png`;
    const image = new Image(address);
    await serveAll();
    published.set(address, pngHead(100, 50));
    clock.tick(11_000);
    await serveAll();
    expect([image.isLoaded, image.width]).toEqual([true, 100]);
    image.destroy();
  },
);

test('shown pictures are counted, and an atlas is freed when none of its pictures is shown', async () => {
  publishAtlas();
  const first = new Image('pack/kit/btn.png');
  const second = new Image('pack/kit/btn.png');
  await serveAll();
  const picture = pictures.get('pack/kit/btn.png')!;
  expect([picture.count, picture.sheet.count, picture.sheet.graphics]).toEqual([2, 2, 256 * 64 * 4]);
  expect(resources.find('pack/kit/btn.png')).toBe(picture);

  first.src = 'pack/kit/cut.png';
  second.destroy();
  second.destroy();
  expect([picture.count, picture.sheet.count]).toEqual([0, 1]);
  expect(resources.release('pack/kit/btn.png')).toBe(false);
  first.src = '';
  picture.lock = true;
  expect(resources.release('pack/kit/btn.png')).toBe(false);
  picture.lock = false;
  const late = new Image('pack/kit/cut.png');
  late.destroy();
  expect(resources.release('res/atlas/pack/kit.atlas')).toBe(true);
  expect(pictures.get('pack/kit/cut.png')).toBeNull();
});

test('a load group reports its progress, counts missing files as loaded, and ends once', async () => {
  publishAtlas();
  published.set('one.scene', bytes({ type: 'Node' }));
  const log: unknown[] = [];
  const events = {
    progress: (part: number) => log.push(part),
    arrived: (address: string, item: unknown) => log.push(`${address} ${item !== null}`),
    done: () => log.push('done'),
  };
  const skeleton = { bones: [], slots: [{ name: 'slot', picture: 'pack/kit/btn.png' }, { name: 'empty' }], clips: [] };
  published.set('dance.sk', bytes(skeleton));
  loadGroup(['one.scene', 'dance.sk', 'none.bin', 'one.scene'], {}, events);
  await serveAll();
  expect(pictures.get('pack/kit/btn.png')).not.toBeNull();
  expect(log.filter(entry => typeof entry === 'number')).toEqual([expect.closeTo(1 / 3), expect.closeTo(2 / 3), 1]);
  expect(log).toContain('none.bin false');
  expect(log.filter(entry => entry === 'done').length).toBe(1);

  log.length = 0;
  loadGroup([], {}, events);
  expect(log).toEqual([]);
  clock.tick(STEP);
  expect(log).toEqual([1, 'done']);
});

test('the screen keeps its picture until those of a new view are there, but not for long', async () => {
  const stage = new Stage();
  const render = vi.spyOn(drawing(), 'render');
  const drawn = () => {
    render.mockClear();
    stage.render();
    return render.mock.calls.length;
  };
  published.set('climb.png', pngHead(8, 8));
  const view = stage.addChild(new Node());
  view.addChild(new Image('climb.png'));
  stage.addChild(new Image('elsewhere.png'));
  stage.await(() => isWhole(view), 400);
  expect(drawn()).toBe(0);
  await serve('climb.png');
  expect(drawn()).toBe(1);

  view.addChild(new Image('slow.png'));
  stage.await(() => isWhole(view), 400);
  clock.tick(300);
  expect(drawn()).toBe(0);
  clock.tick(200);
  expect([drawn(), isWhole(view)]).toEqual([1, false]);
  // What can't be seen is not waited for.
  view.childAt(1)!.visible = false;
  expect(isWhole(view)).toBe(true);
  stage.destroy();
  render.mockRestore();
  await serveAll();
});
