import { GameConst } from '#client/GameConst';
import { miniGame, type SystemInfo } from './miniGame';

/** Devices below this benchmark level run with fewer effects. */
const LOW = 15;

/** Reports the device of a mini-game host to the platform server. */
export class WxUtils {
  static benchmarkLevel = 20;
  static os = '';
  static device_type = 3;

  static init(): void {
    const info = miniGame()?.systemInfo();
    if (!info) return;
    readDevice(info);
    const { benchmarkLevel, os, device_type } = WxUtils;
    GameConst.os = os;
    GameConst.device_type = device_type;
    GameConst.isLow = WxUtils.isLowPhone();
    const { brand, model, system, version: wxversion, SDKVersion } = info;
    GameConst.platformOther = {
      ...GameConst.platformOther,
      brand,
      model,
      wxversion,
      system,
      benchmarkLevel,
      SDKVersion,
    };
  }

  static isLowPhone(): boolean {
    return WxUtils.benchmarkLevel < LOW;
  }
}

function readDevice({ system, model, benchmarkLevel, pixelRatio }: SystemInfo): void {
  WxUtils.os = '';
  if (system.includes('iOS')) {
    WxUtils.os = 'ios';
    WxUtils.device_type = 1;
    // The iPhone 6 family.
    WxUtils.benchmarkLevel = model.indexOf('6') > 0 ? 10 : 20;
  } else if (system.includes('Android')) {
    WxUtils.os = 'android';
    WxUtils.device_type = 2;
    if (benchmarkLevel !== -1) WxUtils.benchmarkLevel = benchmarkLevel;
    else WxUtils.benchmarkLevel = pixelRatio > 2.5 ? 18 : 20;
  } else {
    WxUtils.device_type = 3;
    WxUtils.benchmarkLevel = 10;
  }
}
