import { type Browser, chromium } from 'playwright-core';
import { findBrowser } from '../build/needs';

/** Only against hangs: on a busy machine the game may take half of this to start. */
export const WAIT_LIMIT_MS = 120_000;

const FLAGS = ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--mute-audio'];

/** Without a graphics card, joining the page's layers in WebGL costs much, and only pays where every frame is drawn. */
const FEW_FRAMES = '--disable-gpu-compositing';

/** Chromium as it is installed, drawing without a graphics card. */
export async function openBrowser(drawsEveryFrame = false): Promise<Browser> {
  const args = drawsEveryFrame ? FLAGS : [...FLAGS, FEW_FRAMES];
  const browser = await chromium.launch({ executablePath: findBrowser(), args, timeout: WAIT_LIMIT_MS });
  browser.on('context', context => context.setDefaultTimeout(WAIT_LIMIT_MS));
  return browser;
}
