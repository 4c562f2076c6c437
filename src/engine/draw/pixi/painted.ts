import { RenderContainer, type Renderer, type WebGLRenderer } from 'pixi.js';
import type { Screen } from '../Drawing';
import { PixiShape } from './shapes';

/**
 * Lets another hand use the context. Pixi forgets what it knew of it afterwards and goes on where it was:
 * it may be in the middle of a drawing.
 */
export function lend(renderer: WebGLRenderer, work: (screen: Screen) => void): void {
  const { renderTarget } = renderer;
  const drawing = renderTarget.renderTarget ? renderTarget.getBindState() : null;
  work({ canvas: renderer.canvas as HTMLCanvasElement, context: renderer.gl as WebGL2RenderingContext });
  renderer.resetState();
  if (drawing) renderTarget.bind(drawing);
}

export class PaintedShape extends PixiShape<RenderContainer> {
  constructor(paint: (screen: Screen) => void) {
    super(new RenderContainer((renderer: Renderer) => lend(renderer as WebGLRenderer, paint)));
  }
}
