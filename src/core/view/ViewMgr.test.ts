import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameConst } from '#client/GameConst';
import { classes, clock, files, Handler, Stage, TextInput, Touch } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { PopEnum } from '#enums/view';
import { click } from '../../../tests/click';
import { AView } from '../base/AView';
import { GKernel } from '../GKernel';
import { _R } from '../observer/_R';
import { ports } from '../ports';
import { R } from '../R';
import { ViewInfo } from './ViewInfo';
import { ViewMgr } from './ViewMgr';

const stage = new Stage();
_R.startup(stage);

const posts: string[] = [];
class Ears extends GKernel {
  override registerListens(): string[] {
    return [EEvent.MenuVisible, EEvent.MainTopUpVisible, EEvent.AddNewView];
  }
  override execute(name: string, on: unknown): void {
    posts.push(`${name}${on ?? ''}`);
  }
}
new Ears().register();

/** The hook that throws. */
let faulty = '';

class Screen extends AView {
  readonly hooks: string[] = [];
  override onShow(record: ViewInfo): void {
    this.call(`show ${record.data ?? ''}`);
  }
  override onRefresh(): void {
    this.call('refresh');
  }
  override onResizeAfter(): void {
    if (faulty === 'resize') this.call('resize');
  }
  private call(hook: string): void {
    this.hooks.push(hook);
    if (hook === faulty) throw new Error('a fault of the view');
  }
}
classes.add('Screen', Screen);
files.addScenes({
  screen: { type: 'Screen', props: { width: 600, height: 1300 } },
  other: { type: 'Screen', props: { width: 600, height: 500 } },
  whole: { type: 'Screen' },
});

const { Full, FullNoTop, Comm, Tips, Small, FULLMAP } = PopEnum;
function open(mode: PopEnum, url = 'other', data?: unknown, name?: string): Screen {
  ViewMgr.popView(Object.assign(new ViewInfo(url, data, mode, 0), { name }));
  clock.tick(50);
  return ViewMgr.view as Screen;
}

beforeEach(() => {
  posts.length = 0;
});
afterEach(() => {
  faulty = '';
  vi.restoreAllMocks();
  ViewMgr.close(true);
  ViewMgr.clear();
  Object.assign(GameConst, { sizeRatio: 1334 / 750 });
  stage.resize(750, 1334);
});

test.each([
  [Comm, Comm, false],
  [Comm, Tips, true],
  [Comm, Small, true],
  [Full, Comm, true],
  [Full, FullNoTop, true],
  [Full, Full, false],
  [FullNoTop, Full, false],
])('below mode %d a view of mode %d leaves it visible: %s', (below, above, visible) => {
  const first = open(below);
  open(above);
  expect(first.visible).toBe(visible);
  ViewMgr.history();
  expect([ViewMgr.view, first.visible, first.hooks]).toEqual([first, true, ['show ', 'refresh']]);
});

test('behind windows, a screen that closes leaves no empty stage, whether it lay below or above them', () => {
  const [below, map] = [open(Full), open(Full)];
  open(Tips);
  map.close();
  expect(below.visible).toBe(true);
  below.close();
  expect(posts.at(-1)).toBe('menu.3true');
  open(Tips);
  open(Full).close();
  expect(posts.at(-1)).toBe('menu.3true');
});

test('a screen that fills the stage appears together with its first page', () => {
  const isSeen = () => stage.isNoticed(stage, Number.POSITIVE_INFINITY);
  const addPage = () => ViewMgr.popView(new ViewInfo('other', undefined, PopEnum.Null, 0));
  ViewMgr.popView(new ViewInfo('whole', undefined, Full, 0), new Handler(null, addPage));
  while (!ViewMgr.view) clock.tick(17);
  expect(isSeen()).toBe(false);
  clock.tick(17);
  expect(isSeen()).toBe(true);
});

test('a loading scene is requested once, and reopening an open window brings it to the top', () => {
  const record = new ViewInfo('other', undefined, Comm, 0);
  for (let i = 0; i < 2; i++) ViewMgr.popView(record);
  expect(ViewMgr.isNoPopView).toBe(false);
  clock.tick(50);
  expect(ViewMgr.panels.length).toBe(0);
  const bag = open(Comm, 'screen', 1, 'bag');
  const other = open(Comm);
  expect([open(Comm, 'screen', 2, 'bag'), bag.hooks]).toEqual([bag, ['show 1', 'show 2', 'refresh']]);
  expect([other.visible, ViewMgr.panels.length]).toEqual([false, 2]);
});

test('the mask is placed under the top view, and a small view does not move it', () => {
  const { popLayer } = R.app;
  const { mask } = ViewMgr;
  open(Small);
  expect(mask.isLive && mask.visible).toBe(false);
  const comm = open(Comm);
  open(Small);
  expect([mask.visible, popLayer.childIndex(mask)]).toEqual([true, popLayer.childIndex(comm) - 1]);
  stage.resize(750, 1900);
  expect(mask.toStage(0, mask.height).y).toBeGreaterThan(1900);
  stage.resize(750, 1334);
  click(mask);
  expect(ViewMgr.panels.length).toBe(2);
  open(Full);
  expect([mask.visible, posts.slice(-3)]).toEqual([false, ['menu.3false', 'menu.5false', EEvent.AddNewView]]);
});

test('it is as dark at once behind a window that takes the place of another one', () => {
  open(Tips);
  clock.tick(500);
  const { alpha } = ViewMgr.mask;
  ViewMgr.history();
  open(Tips);
  expect([ViewMgr.mask.visible, ViewMgr.mask.alpha]).toEqual([true, alpha]);
});

test('typing ends when another window opens over the input', () => {
  const input = open(Tips).addChild(new TextInput());
  input.focus();
  open(Tips);
  expect(input.focused).toBe(false);
});

test('a double tap beside a window closes only that one, not the one below it', () => {
  const touch = new Touch(stage);
  const tapBeside = (afterMs: number) => {
    clock.tick(afterMs);
    touch.down(5, 5);
    touch.up(5, 5);
  };
  const below = open(Tips);
  open(Tips);
  tapBeside(500);
  tapBeside(100);
  expect(ViewMgr.view).toBe(below);
  tapBeside(333);
  expect(ViewMgr.view).toBeNull();
});

test.each<[string, (view: Screen) => unknown]>([
  ['has closed', () => ViewMgr.history()],
  ['makes way for it', view => ViewMgr.setViewTop(view)],
])('a tap beside the parts of a view closes it, also after a tip above it %s', (_, comeBack) => {
  const touch = new Touch(stage);
  const prizes = open(PopEnum.FullTips, 'whole');
  open(Tips);
  comeBack(prizes);
  clock.tick(1000);
  touch.down(5, 5);
  touch.up(5, 5);
  expect(prizes.destroyed).toBe(true);
});

test("what a tap beside a window does is that window's own matter", () => {
  const tapBeside = () => {
    clock.tick(500);
    click(ViewMgr.mask);
  };
  const asks = vi.fn();
  const firm = open(Tips);
  firm.closesBeside = false;
  const asking = open(Tips);
  ViewMgr.setCallback(asks, asking);
  const plain = open(Tips);
  expect(ViewMgr.IsClickMaskClose).toBe(true);
  tapBeside();
  expect([plain.destroyed, ViewMgr.view]).toEqual([true, asking]);
  tapBeside();
  expect([asks.mock.calls.length, ViewMgr.view]).toEqual([1, asking]);
  ViewMgr.removeCallback();
  tapBeside();
  expect([ViewMgr.view, ViewMgr.IsClickMaskClose]).toEqual([firm, false]);
  tapBeside();
  expect(ViewMgr.view).toBe(firm);
});

test.each([
  [1334, 'screen', Comm, 1214 / 1300, 1300],
  [1334, 'screen', Full, 1, 1300],
  [1000, 'screen', Comm, 1000 / 1334, 1300],
  [1624, 'whole', Full, 1, 1624],
  [1000, 'whole', Full, 1000 / 1334, 1334],
])('on a stage %d high "%s" in mode %d is scaled by %d', (height, url, mode, scale, own) => {
  stage.resize(750, height);
  Object.assign(GameConst, { sizeRatio: height / 750 });
  const view = open(mode, url);
  expect([view.scaleX, view.height, view.y]).toEqual([scale, own, height / 2]);
});

test('closing all views keeps a full-screen map, unless forced', () => {
  const map = open(FULLMAP);
  const views = [open(Comm), open(Tips)];
  ViewMgr.close();
  expect([ViewMgr.view, map.visible, views.map(view => view.destroyed)]).toEqual([map, true, [true, true]]);
  ViewMgr.close(true);
  expect([ViewMgr.isNoPopView, map.destroyed, ViewMgr.mask.visible]).toEqual([true, true, false]);
});

test.each([
  ['as it is created', 'show bad'],
  ['as it is placed', 'resize'],
])('a view that fails %s is closed again, and the one below works', (_, hook) => {
  const logError = vi.spyOn(console, 'error').mockImplementation(() => {});
  const toast = vi.spyOn(ports.toasts, 'tipsError').mockImplementation(() => {});
  const below = open(Comm);
  const opened = vi.fn();
  faulty = hook;
  ViewMgr.popView(new ViewInfo('screen', 'bad', Full, 0), new Handler(null, opened));
  clock.tick(50);
  expect([ViewMgr.view, below.visible, ViewMgr.mask.visible, ViewMgr.panels]).toEqual([below, true, true, []]);
  expect([opened.mock.calls, toast.mock.calls.length, logError.mock.calls.length]).toEqual([[[null]], 1, 1]);
  expect(posts.at(-1), 'the menus are back').toBe('menu.3true');
  faulty = '';
  expect(open(Full, 'screen', 'bad')).not.toBe(below);
});

test.each([
  ['does not load', 'lost'],
  ['fails', 'screen'],
])('if a screen %s, the next one of its chain opens at once, and not over a later one', (_, url) => {
  vi.spyOn(ports.toasts, 'tipsError').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  if (url === 'lost') vi.spyOn(files, 'loadScene').mockImplementationOnce((_address, _owner, done) => done(null));
  faulty = 'show bad';
  const next = vi.fn();
  ViewMgr.addHandler = new Handler(null, next);
  ViewMgr.popView(new ViewInfo(url, 'bad', Full, 0));
  clock.tick(50);
  expect(next).toHaveBeenCalledOnce();
  open(Comm);
  expect(next).toHaveBeenCalledOnce();
});

test('a view that fails as it comes to the top again can be left', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const below = open(Comm);
  open(Comm);
  faulty = 'refresh';
  ViewMgr.history();
  const { popLayer } = R.app;
  expect([ViewMgr.view, popLayer.childIndex(ViewMgr.mask)]).toEqual([below, popLayer.childIndex(below) - 1]);
});

test('a view that throws while closing is removed anyway, and the one below is shown', () => {
  const logError = vi.spyOn(console, 'error').mockImplementation(() => {});
  const below = open(Comm);
  const top = open(Comm);
  top.toDestroy = () => {
    throw new Error('a fault of the view');
  };
  ViewMgr.history();
  expect([top.destroyed, ViewMgr.view, below.visible, logError.mock.calls.length]).toEqual([true, below, true, 1]);
});
