import { expect, it, vi } from 'vitest';
import { GameConst } from '#client/GameConst';
import { WxUtils } from './WxUtils';

it.each([
  ['iOS 13', 'iPhone 6s', -1, 2, { level: 10, type: 1, low: true }],
  ['iOS 13', 'iPhone 11', -1, 2, { level: 20, type: 1, low: false }],
  ['Android 10', 'x', -1, 3, { level: 18, type: 2, low: false }],
  ['Android 10', 'x', 7, 3, { level: 7, type: 2, low: true }],
  ['Windows', 'x', -1, 1, { level: 10, type: 3, low: true }],
])(
  'rates a device with %s, model %s, benchmark %i',
  (system, model, benchmarkLevel, pixelRatio, { level, type, low }) => {
    vi.stubGlobal('miniGame', { systemInfo: () => ({ system, model, benchmarkLevel, pixelRatio, brand: 'b' }) });
    WxUtils.init();
    expect([GameConst.device_type, GameConst.isLow]).toEqual([type, low]);
    expect(GameConst.platformOther).toMatchObject({ brand: 'b', system, benchmarkLevel: level });
  },
);
