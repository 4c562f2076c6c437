import { type Browser, chromium } from 'playwright-core';
import { findBrowser } from '../build/needs';

const FLAGS = ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--mute-audio'];

/** Chromium as it is installed, drawing without a graphics card. */
export const openBrowser = (): Promise<Browser> => chromium.launch({ executablePath: findBrowser(), args: FLAGS });
