import { Container, Sprite, Text, type Texture } from 'pixi.js';
import { ItemIcon } from '#app/components/extend/ItemIcon';
import { Image, Label, Node, pictures } from '#engine';
import { arrived, drawing, stage } from '../../build/look/page';
import { compare } from './row';

// A page of 30 rewards, opened with the kit's icons and with bare Pixi objects that show the same.

const COUNT = 30;
const GOODS = [
  { attr: 2, id: 11007 },
  { attr: 3, id: 5010 },
  { attr: 1, id: 1160105 },
  { attr: 2, id: 2460105 },
  { attr: 17, id: 303 },
];
const place = (i: number): [x: number, y: number] => [(i % 5) * 140, Math.floor(i / 5) * 140];

/** Every opening shows other amounts, as another page does. */
let amount = 0;

function makeIcons(): Node {
  const page = new Node();
  for (let i = 0; i < COUNT; i++) {
    const icon = new ItemIcon();
    icon.setItemJSON({ ...GOODS[i % GOODS.length], num: ++amount });
    page.addChild(icon).moveTo(...place(i));
  }
  return stage.addChild(page);
}

/** The bare Pixi object for a node's picture or text; null for a node that draws nothing. */
function bare(node: Node): Container | null {
  const picture = node instanceof Image ? pictures.get(node.src) : null;
  if (!node.visible || (node instanceof Image && !picture)) return null;
  let made = new Container();
  if (picture) {
    made = new Sprite(picture.texture as Texture);
    made.setSize(node.width, node.height);
  } else if (node instanceof Label) {
    const { fontSize, color: fill, strokeColor, stroke } = node;
    const style = { fontFamily: 'Noto Sans CJK SC', fontWeight: 'bold', fontSize, fill } as const;
    made = new Text({ text: ++amount, style: { ...style, stroke: { color: strokeColor, width: 2 * stroke } } });
  }
  made.position.set(node.x, node.y);
  const outside = picture ? new Container() : made;
  if (picture) outside.addChild(made);
  for (const child of node.children) {
    const inside = bare(child);
    if (inside) outside.addChild(inside);
  }
  return outside;
}

async function measureIcons(): Promise<[ours: number, reference: number]> {
  const { renderer } = drawing;
  const gl = renderer.gl as WebGL2RenderingContext;
  // Chromium's gl.finish() does not wait, and later turns would pay for what is still to be drawn.
  const waitForDrawing = () => gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
  const model = makeIcons();
  // Both sides find the pictures in memory.
  await arrived(model);
  model.removeSelf();
  const openOurs = () => {
    const page = makeIcons();
    stage.render();
    waitForDrawing();
    page.destroy();
  };
  const bareStage = new Container();
  const openBare = () => {
    const page = bareStage.addChild(bare(model)!);
    renderer.render(bareStage);
    waitForDrawing();
    page.destroy({ children: true });
  };
  return compare(99, openOurs, openBare);
}

Object.assign(globalThis, { measureIcons });
