import { type Adapter, DOMAdapter } from 'pixi.js';

/** PixiJS creates canvases through the DOM, which mini-game hosts lack. */
DOMAdapter.set({
  ...DOMAdapter.get(),
  createCanvas: (width = 1, height = 1) => new OffscreenCanvas(width, height),
} as unknown as Adapter);
