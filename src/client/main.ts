import '../generated/launcher';
import { nativeRuntime } from '#adapter/nativeRuntime';
import { _R } from '#core/observer/_R';
import { CacheMgr } from './CacheMgr';
import { ClientMain } from './ClientMain';
import { GameConst } from './GameConst';
import { LoadCtrl } from './LoadCtrl';
import { debug, sayError } from './log';
import { NativeHelper } from './native/NativeHelper';
import { AdType, ReportType, SDKUtils } from './native/SDKUtils';
import { DotPlatformUtils, EDotTriggerType, EGuideDotType, ELoginDotType, EPayDotType } from './net/DotPlatformUtils';
import { PlatformCheck } from './net/PlatformCheck';
import { PlatformUtils } from './net/PlatformUtils';
import { ResMgr } from './ResMgr';
import { _ATools } from './tools/_ATools';
import { ALocalData } from './tools/ALocalData';

/** Globals for pages, shells, hosts, build configurations and the console. */
const published = {
  _ATools,
  _R,
  AdType,
  ALocalData,
  CacheMgr,
  ClientMain,
  debug,
  DotPlatformUtils,
  EDotTriggerType,
  EGuideDotType,
  ELoginDotType,
  EPayDotType,
  GameConst,
  LoadCtrl,
  NativeHelper,
  PlatformCheck,
  PlatformUtils,
  ReportType,
  ResMgr,
  sayError,
  SDKUtils,
};

export type Published = typeof published;

Object.assign(globalThis, published);

const native = nativeRuntime();
if (native) {
  native.alert = debug;
  new ClientMain();
}
