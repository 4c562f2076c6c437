import { type Browser, chromium } from 'playwright-core';
import { findBrowser } from '../build/needs';

/** This list replaces Playwright's own, so it repeats what Playwright turns off in Chromium. */
const DISABLED_FEATURES = [
  // The address bar's pop-ups: two pages that each window loads.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
  'TcpPortRandomizationWin',
  'ThirdPartyStoragePartitioning',
];

const FLAGS = [
  '--use-gl=angle',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  // Without a graphics card, joining the page's layers in WebGL costs much more than in plain code.
  '--disable-gpu-compositing',
  '--mute-audio',
  `--disable-features=${DISABLED_FEATURES}`,
];

/** Chromium as it is installed, drawing without a graphics card. */
export const openBrowser = (): Promise<Browser> => chromium.launch({ executablePath: findBrowser(), args: FLAGS });
