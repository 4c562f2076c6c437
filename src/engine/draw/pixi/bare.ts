import 'pixi.js/unsafe-eval';
import { type Adapter, DOMAdapter } from 'pixi.js';

/** PixiJS asks a page for canvases, and makes code from texts. A host that has no page forbids that, too. */
DOMAdapter.set({
  ...DOMAdapter.get(),
  createCanvas: (width = 1, height = 1) => new OffscreenCanvas(width, height),
} as unknown as Adapter);
