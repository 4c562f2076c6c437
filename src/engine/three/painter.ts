import { type Camera, type Object3D, type Scene, WebGLRenderer } from 'three';
import type { Screen } from '../draw/Drawing';

let joined: WebGLRenderer | null = null;

/** three.js shares the 2D renderer's context, and never creates its own. */
function join({ canvas, context }: Screen): WebGLRenderer {
  // The 2D renderer leaves these set for its last texture; three.js expects the defaults.
  context.pixelStorei(context.UNPACK_FLIP_Y_WEBGL, false);
  context.pixelStorei(context.UNPACK_PREMULTIPLY_ALPHA_WEBGL, false);
  if (joined?.getContext() !== context) {
    joined = new WebGLRenderer({ canvas, context });
    joined.autoClear = false;
    // The check would stop the game until the driver has compiled each shader.
    joined.debug.checkShaderErrors = false;
  }
  joined.resetState();
  return joined;
}

/** Draws a scene over what is already on the screen. */
export function paint(screen: Screen, scene: Scene, camera: Camera): void {
  const painter = join(screen);
  const { drawingBufferWidth, drawingBufferHeight } = screen.context;
  painter.setViewport(0, 0, drawingBufferWidth, drawingBufferHeight);
  painter.clear(false, true, true);
  painter.render(scene, camera);
  // Shadows use the stencil, and so do the masks of the nodes that are drawn next.
  painter.clear(false, false, true);
  painter.resetState();
}

/** Compiles the shaders of an object before it is first seen. They stay, also when nothing uses them for a while. */
export function compile(screen: Screen, object: Object3D, camera: Camera): void {
  const painter = join(screen);
  painter.compile(object, camera);
  for (const program of painter.info.programs ?? []) program.usedTimes = Number.POSITIVE_INFINITY;
  painter.resetState();
}
