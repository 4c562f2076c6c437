import { Rectangle, Texture } from 'pixi.js';
import { MaskFrame } from '#app/view/guide/MaskFrame';
import { Label, Node, Stage } from '#engine';
import type { PictureShape, Shape } from '#engine/draw/Drawing';
import { drawing, setDrawing } from '#engine/draw/index';
import { openPixi } from '#engine/draw/pixi/index';
import { pictures } from '#engine/load/pictures';

const canvas = document.body.appendChild(document.createElement('canvas'));
const pixi = await openPixi(canvas, 1);
setDrawing(pixi);
pixi.renderer.resize(400, 400);

let draws = 0;
const { gl } = pixi.renderer;
const drawElements = gl.drawElements.bind(gl);
gl.drawElements = (...args) => {
  draws++;
  drawElements(...args);
};

/** Only the left half has anything to show. */
function half(): Texture {
  const paper = new OffscreenCanvas(32, 32);
  paper.getContext('2d')!.fillRect(0, 0, 16, 32);
  return Texture.from(paper);
}

/** A frame of an atlas, with its edge repeated around it once, and other pictures beyond. */
function framed(): Texture {
  const paper = new OffscreenCanvas(40, 40);
  const pen = paper.getContext('2d')!;
  pen.fillStyle = '#ff0000';
  pen.fillRect(3, 3, 34, 34);
  return new Texture({ source: Texture.from(paper).source, frame: new Rectangle(4, 4, 32, 32) });
}
const picture = { address: '', width: 32, height: 32, texture: framed(), hold() {}, drop() {} };
Object.assign(pictures, { get: () => picture, load() {} });

class Box extends Node {
  constructor(colour: number, x: number, y: number, width: number, height: number, texture: Texture = Texture.WHITE) {
    super();
    this.moveTo(x, y).resize(width, height);
    const shape = this.shape as PictureShape;
    shape.draw({ address: '', width: 1, height: 1, texture }, width, height, null);
    shape.tint(colour);
  }
  protected override makeShape(): Shape {
    return drawing().picture();
  }
}

/** A red window 200 x 100 at (100, 100) over a larger box. */
function window(stage: Stage): Node {
  const frame = stage.addChild(new Node().moveTo(100, 100));
  frame.clipRect = { x: 0, y: 0, width: 200, height: 100 };
  frame.addChild(new Box(0xff0000, -100, -100, 400, 400));
  return frame;
}

const SCENES: Record<string, (stage: Stage) => void> = {
  plain: window,
  nested: stage => {
    const inner = window(stage).addChild(new Node().moveTo(150, 20));
    inner.clipRect = { x: 0, y: 0, width: 100, height: 50 };
    inner.addChild(new Box(0x00ff00, -300, -300, 900, 900));
  },
  moved: stage => {
    const frame = window(stage);
    stage.render();
    frame.moveTo(200, 150);
    frame.clipRect = { x: 0, y: 0, width: 100, height: 50 };
  },
  turned: stage => {
    const frame = window(stage);
    frame.rotation = 45;
    stage.render();
  },
  'turned and changed': stage => {
    const frame = window(stage);
    frame.rotation = 45;
    stage.render();
    stage.render();
    frame.clipRect = { x: 0, y: 0, width: 100, height: 100 };
  },
  'too many': stage => {
    for (let i = 0; i < 210; i++) window(stage);
  },
  grey: stage => {
    window(stage).gray = true;
  },
  masked: stage => {
    window(stage).mask = stage.addChild(new Box(0x0000ff, 100, 150, 200, 100, half()));
  },
  'mask gone': stage => {
    SCENES.masked(stage);
    stage.render();
    stage.childAt(1)!.destroy();
  },
  'masked and gone': stage => {
    SCENES.masked(stage);
    stage.render();
    for (const node of [...stage.children]) {
      node.destroy();
      // Late callbacks may still use destroyed nodes.
      node.moveTo(5, 5).resize(10, 10).clipRect = { x: 0, y: 0, width: 5, height: 5 };
    }
  },
  darkness: stage => {
    // As on a small screen, where the edges cut pixels.
    const dark = stage.addChild(new MaskFrame());
    dark.setScale(0.4);
    dark.frame({ x: 300, y: 252, width: 200, height: 100 }, { width: 750, height: 750 });
  },
  'text after text': stage => {
    // They fill a page of texts, whose space the next text needs.
    const old = stage.addChild(new Node());
    for (const fontSize of [440, 439, 135])
      Object.assign(old.addChild(new Label()), { text: '██', fontSize, color: '#ff0000' });
    stage.render();
    old.destroy();
    for (const y of [100, 130.5, 160.2]) {
      const small = stage.addChild(new Node().moveTo(100.5, y));
      small.setScale(0.7);
      Object.assign(small.addChild(new Label()), { text: `${y}`, fontSize: 30, color: '#00ff00' });
    }
  },
  many: stage => {
    for (let i = 0; i < 24; i++) {
      const bar = stage.addChild(new Node().moveTo(10, i * 16));
      bar.clipRect = { x: 0, y: 0, width: 10 * i, height: 10 };
      bar.addChild(new Box(0x00ff00, 0, 0, 380, 10)).gray = i % 2 === 0;
    }
  },
};

/** Draws one scene, and returns the colours at some points and the number of draw calls. */
function look(name: string, points: [x: number, y: number][]): { colours: string[]; draws: number } {
  const stage = new Stage();
  SCENES[name](stage);
  stage.render();
  draws = 0;
  stage.render();
  const colours = points.map(([x, y]) => {
    const pixel = new Uint8Array(4);
    gl.readPixels(x, 400 - y, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
    return pixel.slice(0, 3).join();
  });
  return { colours, draws };
}

export type Look = typeof look;
Object.assign(globalThis, { look });
