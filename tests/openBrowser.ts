import { type Browser, chromium } from 'playwright-core';
import { findBrowser } from '../build/needs';

const FLAGS = [
  '--use-gl=angle',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  // Without a graphics card, joining the page's layers in WebGL costs much more than in plain code.
  '--disable-gpu-compositing',
  '--mute-audio',
];

/** Chromium as it is installed, drawing without a graphics card. */
export const openBrowser = (): Promise<Browser> => chromium.launch({ executablePath: findBrowser(), args: FLAGS });
