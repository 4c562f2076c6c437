import { type Adapter, DOMAdapter } from 'pixi.js';

/** Stands in for the class of WebGL 1 contexts: PixiJS asks whether its own is one. */
const OLD_CONTEXT = { [Symbol.hasInstance]: (context: object) => !('createVertexArray' in context) };

/** What PixiJS takes from a browser, and mini-game hosts lack. */
DOMAdapter.set({
  ...DOMAdapter.get(),
  createCanvas: (width = 1, height = 1) => new OffscreenCanvas(width, height),
  getWebGLRenderingContext: () => OLD_CONTEXT,
  getBaseUrl: () => '',
} as unknown as Adapter);
