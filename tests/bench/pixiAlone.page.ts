import * as pixi from 'pixi.js';

Object.assign(globalThis, { pixi });
