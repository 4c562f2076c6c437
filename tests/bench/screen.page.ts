import { Container, Sprite, Text, Texture } from 'pixi.js';
import { Image, Label, Node, Stage } from '#engine';
import type { PictureShape } from '#engine/draw/Drawing';
import { setDrawing } from '#engine/draw/index';
import { openPixi } from '#engine/draw/pixi/index';
import { compare } from './row';

// A screen of 300 nodes, 100 of them texts, opened in the client's own layer and with the same Pixi objects.

const GROUPS = 20;
const IN_GROUP = 14;
const TEXTS_IN_GROUP = 5;

const canvas = document.body.appendChild(document.createElement('canvas'));
const pixi = await openPixi(canvas, 2);
setDrawing(pixi);
const { renderer } = pixi;
renderer.resize(750, 1334, 2);
const stage = new Stage();
const gl = renderer.gl as WebGL2RenderingContext;

/** Every opening shows other words, as another screen does. */
let words = 0;
const text = (): string => `沼地的旅人 ${words++}`;

const place = (i: number): [x: number, y: number] => [(i % 5) * 140, Math.floor(i / 5) * 20];

/** A picture that is in memory. */
class Square extends Image {
  constructor() {
    super();
    (this.shape as PictureShape).draw({ address: '', width: 1, height: 1, texture: Texture.WHITE }, 40, 12, null);
  }
}

function openOurs(): void {
  const screen = new Node();
  for (let g = 0; g < GROUPS; g++) {
    const group = screen.addChild(new Node().moveTo(10, g * 64));
    for (let i = 0; i < IN_GROUP; i++) {
      let node: Node = new Square();
      if (i < TEXTS_IN_GROUP) {
        const label = new Label();
        label.fontSize = 20;
        label.text = text();
        node = label;
      }
      group.addChild(node).moveTo(...place(i));
    }
  }
  stage.addChild(screen);
  stage.render();
  gl.finish();
  screen.destroy();
}

const bareStage = new Container();
function openBare(): void {
  const screen = new Container();
  for (let g = 0; g < GROUPS; g++) {
    const group = screen.addChild(new Container());
    group.position.set(10, g * 64);
    for (let i = 0; i < IN_GROUP; i++) {
      let node: Container;
      if (i < TEXTS_IN_GROUP) {
        const style = {
          fontFamily: 'Noto Sans CJK SC, sans-serif',
          fontSize: 20,
          fontWeight: 'bold',
          fill: '#ffffff',
        } as const;
        node = new Text({ text: text(), style, resolution: 2 });
      } else {
        node = new Sprite(Texture.WHITE);
        node.setSize(40, 12);
      }
      group.addChild(node).position.set(...place(i));
    }
  }
  bareStage.addChild(screen);
  renderer.render(bareStage);
  gl.finish();
  screen.destroy({ children: true });
}

Object.assign(globalThis, { result: compare(49, openOurs, openBare) });
