// Without this PixiJS generates code with `new Function`, which mini-game hosts and strict pages forbid.
import 'pixi.js/unsafe-eval';
// All of the renderer but what belongs to a page: PixiJS would choose by globals that mini-game hosts lack.
import 'pixi.js/webworker';
import { Container, extensions, GlProgram, WebGLRenderer } from 'pixi.js';
import type { Size } from '../../base/geometry';
import type { Drawing, Mark, Screen, Shape } from '../Drawing';
import { PixiBoardShape } from './board';
import { BoardPipe } from './boardPipe';
import { lendContext, PaintedShape } from './lendContext';
import { PixiShape, SheetShape, SlicedShape } from './shapes';
import { MISSING, PixiSurface } from './surfaces';
import { Uploads } from './uploads';

extensions.add(BoardPipe);
// Phones compute `mediump` with 16 bits, which can't address each pixel of a large texture.
GlProgram.defaultOptions.preferredFragmentPrecision = 'highp';

/** Opens the WebGL context in which everything is drawn, 2D and 3D. Rejects without WebGL 2, which three.js needs. */
export async function openPixi(
  canvas: HTMLCanvasElement | OffscreenCanvas,
  resolution: number,
  pixelRatio = devicePixelRatio,
): Promise<PixiDrawing> {
  const renderer = new WebGLRenderer();
  await renderer.init({
    canvas: canvas as HTMLCanvasElement,
    resolution,
    // Up to two device pixels per CSS pixel, the edges of 3D models show their steps.
    antialias: pixelRatio <= 2,
    backgroundAlpha: 1,
    background: 0x0a0d1c,
    preserveDrawingBuffer: false,
    skipExtensionImports: true,
  });
  if (renderer.context.webGLVersion < 2) throw new Error('no WebGL 2');
  return new PixiDrawing(renderer);
}

export class PixiDrawing implements Drawing {
  private readonly boards: BoardPipe;
  private readonly uploads: Uploads;

  constructor(readonly renderer: WebGLRenderer) {
    this.boards = (renderer.renderPipes as unknown as { board: BoardPipe }).board;
    this.uploads = new Uploads(renderer);
    const { canvas } = renderer;
    // Added only at the loss, to run last: PixiJS counts on textures that were bound in the lost context, and on state that
    // three.js changes when it sets up the restored one.
    canvas.addEventListener('webglcontextlost', () =>
      canvas.addEventListener('webglcontextrestored', () => renderer.resetState(), { once: true }),
    );
  }

  /** Sets the stage size, and the pixels per stage unit. */
  resize({ width, height }: Size, resolution: number): void {
    this.renderer.resize(width, height, resolution);
  }

  group(): Shape {
    return new PixiShape(new Container());
  }
  picture(): SheetShape {
    return new SheetShape();
  }
  sliced(): SlicedShape {
    return new SlicedShape();
  }
  painted(paint: (screen: Screen) => void): Shape {
    return new PaintedShape(paint);
  }
  lend(work: (screen: Screen) => void): void {
    lendContext(this.renderer, work);
  }
  surface(file: ArrayBuffer, scale: number): Promise<PixiSurface> {
    return PixiSurface.decode(file, scale, this.uploads);
  }
  readonly missing = MISSING;
  board(marks: () => readonly Mark[]): PixiBoardShape {
    return new PixiBoardShape(marks);
  }
  render(root: Shape): void {
    const { view } = root as PixiShape;
    this.boards.sharpen(this.renderer.resolution * view.scale.x);
    this.renderer.render(view);
  }
}
