import { type Browser, chromium } from 'playwright-core';
import { findBrowser } from '../build/needs';

const FLAGS = ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--mute-audio'];

/** Without a graphics card, joining the page's layers in WebGL costs much, and only pays where every frame is drawn. */
const FEW_FRAMES = '--disable-gpu-compositing';

/** Chromium as it is installed, drawing without a graphics card. */
export const openBrowser = (drawsEveryFrame = false): Promise<Browser> =>
  chromium.launch({ executablePath: findBrowser(), args: drawsEveryFrame ? FLAGS : [...FLAGS, FEW_FRAMES] });
