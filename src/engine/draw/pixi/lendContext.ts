import { RenderContainer, type Renderer, type WebGLRenderer } from 'pixi.js';
import type { Screen } from '../Drawing';
import { PixiShape } from './shapes';

/**
 * Lends the WebGL context to another renderer, and resets Pixi's cached state afterwards. May run in the middle of a
 * frame.
 */
export function lendContext(renderer: WebGLRenderer, work: (screen: Screen) => void): void {
  const { renderTarget } = renderer;
  const drawing = renderTarget.renderTarget ? renderTarget.getBindState() : null;
  work({ canvas: renderer.canvas as HTMLCanvasElement, context: renderer.gl as WebGL2RenderingContext });
  renderer.resetState();
  if (drawing) renderTarget.bind(drawing);
}

export class PaintedShape extends PixiShape<RenderContainer> {
  constructor(paint: (screen: Screen) => void) {
    super(new RenderContainer((renderer: Renderer) => lendContext(renderer as WebGLRenderer, paint)));
  }
}
