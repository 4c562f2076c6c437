import 'pixi.js/unsafe-eval';
import { type Adapter, DOMAdapter } from 'pixi.js';

/** PixiJS creates canvases through the DOM and generates code with `new Function`. Mini-game hosts allow neither. */
DOMAdapter.set({
  ...DOMAdapter.get(),
  createCanvas: (width = 1, height = 1) => new OffscreenCanvas(width, height),
} as unknown as Adapter);
