import { App } from '#core/observer/App';
import { classes, clock, DESIGN, downloads, Image, type Node, pictures, type Rect, Skeleton, Stage } from '#engine';
import { setDrawing } from '#engine/draw/index';
import { openPixi, type PixiDrawing } from '#engine/draw/pixi/index';
import type { PictureTable } from '#formats/atlas';
import type { SceneNode, ScenePack } from '#formats/scene';
import type { Ground } from '../../screens/kit/node';
import type { Sample } from '../../screens/kit/sample';
import { Figure } from './Figure';
import { useComponents } from './game';
import { usePlainClasses } from './plain';
import { isPart, show as open } from './show';
import { Toast } from './Toast';
import { loadSampleWorld } from './world';

/** The gallery page's interface: shows one screen at a time. */
export interface Viewer {
  start(scenes: ScenePack, table: PictureTable): Promise<void>;
  /** Returns the rectangle of the page to photograph. */
  show(scene: SceneNode, sample: Sample, height: number, ground: Ground): Promise<Rect>;
}

/** The least number of clock ticks before a picture is taken. */
const LEAST_TURNS = 10;
/** Margins around a component, in stage units. A window's title rises above it. */
const MARGIN = 20;
const TOP_MARGIN = 70;
/** Behind a component, as in its window. */
const GROUNDS: Record<Ground, string> = { paper: '#f0ddb0', night: '#0a0d1c' };

export let drawing: PixiDrawing;
export let stage: Stage;

async function start(scenes: ScenePack, table: PictureTable): Promise<void> {
  drawing = await openPixi(document.querySelector('canvas')!, 1);
  setDrawing(drawing);
  stage = new Stage();
  pictures.useTable(table);
  // All files are local, so a retry can't help. Those that no run has drawn yet take their time.
  downloads.retries = 0;
  downloads.timeoutMs = 600_000;
  const [tables, texts] = await Promise.all(['tables', 'texts'].map(bytesOf));
  useComponents(stage, tables, texts);
  loadSampleWorld();
  usePlainClasses(scenes);
  classes.add('Figure', Figure);
  classes.add('Toast', Toast);
}

const bytesOf = async (address: string): Promise<Uint8Array> =>
  new Uint8Array(await (await fetch(address)).arrayBuffer());

async function show(scene: SceneNode, sample: Sample, height: number, ground: Ground): Promise<Rect> {
  drawing.renderer.background.color = GROUNDS[ground];
  const { width = 0, height: own = 0 } = (scene.props ?? {}) as Partial<Rect>;
  stage.resize(Math.max(DESIGN.width, width), Math.max(height, own));
  drawing.renderer.resize(stage.width, stage.height);
  // Shown twice: with everything cached, animations reach the same frame on every run.
  await put(scene, sample);
  const view = await put(scene, sample);
  stage.render();
  const { x, y } = view;
  const [edge, top] = view.width < stage.width ? [MARGIN, Math.min(y, TOP_MARGIN)] : [0, 0];
  return { x: x - edge, y: y - top, width: view.width + 2 * edge, height: view.height + top + edge };
}

async function put(scene: SceneNode, sample: Sample): Promise<Node> {
  for (const layer of App.ins.layers) for (const old of [...layer.children]) old.destroy();
  const view = open(scene, sample, App.ins.popLayer);
  if (isPart(scene)) Object.assign(view, { centerX: 0, centerY: 0 });
  clock.tick(500);
  await arrived(view);
  clock.tick(100);
  return view;
}

/** Waits until every picture has loaded or failed, also those of digits. Animations request theirs late. */
export async function arrived(view: Node): Promise<void> {
  const asked = new Set<string>();
  let waiting = 0;
  // Always the same number of ticks where possible, so that animations show the same frame.
  for (let [turn, settled] = [0, false]; !settled || turn < LEAST_TURNS; turn++) {
    const found = lookThrough(view);
    const fresh = [...found.addresses].filter(address => !asked.has(address));
    for (const address of fresh) {
      asked.add(address);
      waiting++;
      pictures.load(address, view, () => waiting--);
    }
    settled = found.isReady && !fresh.length && !waiting && !downloads.count;
    clock.tick(20);
    await new Promise(resolve => setTimeout(resolve));
  }
}

function lookThrough(node: Node, found = { addresses: new Set<string>(), isReady: true }) {
  if (node instanceof Image && node.src) found.addresses.add(node.src);
  if ((node instanceof Skeleton && !node.isLoaded) || (node instanceof Figure && !node.isReady)) found.isReady = false;
  for (const child of node.children) lookThrough(child, found);
  return found;
}

(globalThis as unknown as { viewer: Viewer }).viewer = { start, show };
