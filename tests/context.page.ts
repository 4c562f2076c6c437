import { Texture } from 'pixi.js';
import { AlwaysStencilFunc, Mesh, MeshBasicMaterial, PlaneGeometry, ReplaceStencilOp } from 'three';
import { clock, Label, Node, resources, Stage } from '#engine';
import type { PictureShape, Shape } from '#engine/draw/Drawing';
import { drawing, setDrawing } from '#engine/draw/index';
import { openPixi } from '#engine/draw/pixi/index';
import { compileShader, Node3D, Quad, Scene3D } from '#engine/three';
import { loseContext } from './loseContext';

/** The float precisions that the shaders ask for. */
const precisions = new Set<string>();
const { linkProgram } = WebGL2RenderingContext.prototype;
WebGL2RenderingContext.prototype.linkProgram = function (program) {
  for (const shader of this.getAttachedShaders(program)!)
    precisions.add(/precision (\w+) float/.exec(this.getShaderSource(shader)!)![1]);
  linkProgram.call(this, program);
};

const canvas = document.body.appendChild(document.createElement('canvas'));
const pixi = await openPixi(canvas, 1);
setDrawing(pixi);
const stage = new Stage();

class Box extends Node {
  constructor(colour: number, x: number, y: number, width: number, height: number) {
    super();
    this.moveTo(x, y).resize(width, height);
    const shape = this.shape as PictureShape;
    shape.draw({ address: '', width: 1, height: 1, texture: Texture.WHITE }, width, height, null);
    shape.tint(colour);
  }
  protected override makeShape(): Shape {
    return drawing().picture();
  }
}

/** A scene with one square, which writes into the stencil as ground shadows do. */
class Square extends Scene3D {
  private readonly square: Node3D;

  constructor(
    colour: number,
    private readonly at: [x: number, y: number],
    size: number,
  ) {
    super();
    const stencil = {
      stencilWrite: true,
      stencilFunc: AlwaysStencilFunc,
      stencilRef: 1,
      stencilZPass: ReplaceStencilOp,
    };
    const look = new MeshBasicMaterial({ color: colour, ...stencil });
    this.camera.position = { x: 3, y: 4, z: 5 };
    this.camera.rotation = { x: -10, y: 0, z: 0 };
    this.square = this.root.addChild(new Node3D(new Mesh(new PlaneGeometry(size, size), look)));
  }

  place(): void {
    this.camera.verticalSize = stage.height / 100;
    this.square.position = this.camera.fromStage(...this.at);
  }
}

/** Writes a letter that is one block of colour, larger than 100 x 100. */
function write(colour: string, x: number, y: number): void {
  const label = new Label('\u2588');
  Object.assign(label, { fontSize: 200, bold: false, color: colour }).moveTo(x, y - 60);
  stage.addChild(label);
}

/** Each next thing covers a part of the one before. */
function fill(): Square[] {
  const scenes = [new Square(0x00ff00, [200, 200], 2), new Square(0xffff00, [300, 300], 1)];
  stage.addChild(new Box(0xff0000, 50, 50, 400, 400));
  stage.addChild(scenes[0]);
  const clipped = stage.addChild(new Node().moveTo(200, 100));
  clipped.clipRect = { x: 0, y: 0, width: 200, height: 200 };
  clipped.addChild(new Box(0x0000ff, -200, 50, 750, 100));
  const grey = stage.addChild(new Box(0x00ffff, 220, 220, 20, 60));
  grey.gray = true;
  write('#ffffff', 150, 320);
  stage.addChild(scenes[1]);
  write('#000000', 330, 320);
  const again = stage.addChild(new Node().moveTo(320, 250));
  again.clipRect = { x: 0, y: 0, width: 100, height: 100 };
  again.addChild(new Box(0xff00ff, -300, 0, 750, 20));
  return scenes;
}

/** Draws at a window size and gives the colours at points of the stage, as "r,g,b". */
function colours(width: number, height: number, points: [x: number, y: number][]): string[] {
  const scale = width / stage.width;
  pixi.renderer.resize(width, height);
  stage.resize(stage.width, height / scale);
  stage.setScale(scale);
  for (const scene of scenes) scene.place();
  stage.render();
  const { gl } = pixi.renderer;
  return points.map(([x, y]) => {
    const pixel = new Uint8Array(4);
    gl.readPixels(Math.floor(x * scale), Math.floor(height - y * scale), 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
    return pixel.slice(0, 3).join();
  });
}

/** Shows a picture in space, a unit wide and high in the middle of the stage, once it has come. */
async function hang(picture: string): Promise<void> {
  const scene = stage.addChild(new Scene3D());
  const quad = scene.root.addChild(new Quad(2, 2, picture));
  compileShader(quad);
  scene.camera.verticalSize = 4;
  quad.position = scene.camera.fromStage(stage.width / 2, stage.height / 2);
  while (!resources.find(picture)) {
    clock.tick(100);
    await new Promise(done => setTimeout(done, 10));
  }
}

/** Loses the graphics context after 3D was shown, and gets it back when none is. */
function loseAfter3D(): Promise<void> {
  for (const scene of scenes) scene.visible = false;
  return loseContext();
}

const scenes = fill();
export type Colours = typeof colours;
export type Hang = typeof hang;
export type LoseAfter3D = typeof loseAfter3D;
Object.assign(globalThis, { colours, hang, loseAfter3D, precisions });
