import { Container, WebGLRenderer } from 'pixi.js';
import type { Size } from '../../base/geometry';
import type { Drawing, Screen, Shape } from '../Drawing';
import { lend, PaintedShape } from './painted';
import { PixiShape, SheetShape, SlicedShape } from './shapes';
import { MISSING, PixiSurface } from './surfaces';

/** Opens the WebGL context in which everything is drawn, 2D and 3D. */
export async function openPixi(canvas: HTMLCanvasElement, resolution: number): Promise<PixiDrawing> {
  const renderer = new WebGLRenderer();
  await renderer.init({
    canvas,
    resolution,
    antialias: false,
    backgroundAlpha: 1,
    background: 0x0a0d1c,
    preserveDrawingBuffer: false,
  });
  return new PixiDrawing(renderer);
}

export class PixiDrawing implements Drawing {
  constructor(readonly renderer: WebGLRenderer) {}

  /** The size of the stage, and how many pixels are drawn for each of its units. */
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
    lend(this.renderer, work);
  }
  surface(file: ArrayBuffer, scale: number): Promise<PixiSurface> {
    return PixiSurface.decode(file, scale);
  }
  readonly missing = MISSING;
  render(root: Shape): void {
    this.renderer.render((root as PixiShape).view);
  }
}
