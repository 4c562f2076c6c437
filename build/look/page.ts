import { clock, downloads, Image, type Node, pictures, type Rect, Stage, View } from '#engine';
import { drawWith } from '#engine/draw/index';
import { openPixi, type PixiDrawing } from '#engine/draw/pixi/index';
import type { PictureTable } from '#formats/atlas';
import type { SceneNode } from '#formats/scene';
import type { Sample } from '../../screens/kit/sample';
import { fill } from './fill';
import { type Look, usePlainClasses } from './plain';

/** Shows screens one after the other in a page, driven from outside. */
export interface Viewer {
  open(looks: readonly Look[], table: PictureTable): Promise<void>;
  /** Answers with the part of the page that is worth a picture. */
  show(scene: SceneNode, sample: Sample, height: number): Promise<Rect>;
}

/** What is shown around a part of a screen. */
const AROUND = 20;

let drawing: PixiDrawing;
let stage: Stage;

async function open(looks: readonly Look[], table: PictureTable): Promise<void> {
  drawing = await openPixi(document.querySelector('canvas')!, 1);
  drawWith(drawing);
  stage = new Stage();
  usePlainClasses(looks);
  pictures.useTable(table);
  // Everything lies at hand: what does not come is not there.
  downloads.retries = 0;
}

async function show(scene: SceneNode, sample: Sample, height: number): Promise<Rect> {
  for (const old of [...stage.children]) old.destroy();
  stage.resize(stage.width, height);
  drawing.renderer.resize(stage.width, height);
  const view = new View();
  view.createView(scene);
  stage.addChild(view);
  if (!scene.props?.width) view.resize(stage.width, stage.height);
  else Object.assign(view, { centerX: 0, centerY: 0 });
  fill(view, sample);
  clock.tick(500);
  await arrived(view);
  clock.tick(100);
  stage.render();
  const { x, y, width } = view;
  const edge = width < stage.width ? AROUND : 0;
  return { x: x - edge, y: y - edge, width: width + 2 * edge, height: view.height + 2 * edge };
}

/** Waits until every picture is there, or is known to be missing. */
async function arrived(view: Node): Promise<void> {
  let waiting = 0;
  for (const address of addresses(view)) {
    waiting++;
    pictures.load(address, view, () => waiting--);
  }
  while (waiting) {
    clock.tick(20);
    await new Promise(resolve => setTimeout(resolve));
  }
}

function addresses(node: Node, found = new Set<string>()): Set<string> {
  if (node instanceof Image && node.src) found.add(node.src);
  for (const child of node.children) addresses(child, found);
  return found;
}

(globalThis as unknown as { viewer: Viewer }).viewer = { open, show };
