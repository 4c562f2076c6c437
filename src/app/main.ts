import '../generated/views';
import { alog, setWindow } from '#core/common/log';
import { ShareDotEvent, ShareDotType } from '#enums/share';
import { AdvData } from './data/AdvData';
import { MsgPushData, MsgPushId } from './data/MsgPushData';
import { MemoryMgr } from './manager/MemoryMgr';
import { AdvModel } from './model/AdvModel';
import { RealNameModel } from './model/RealNameModel';
import { installFeatures } from './session';
import { PayUtils } from './utils/PayUtils';
import { ShareUtils } from './utils/ShareUtils';

/** Globals for shells, hosts and the console. */
Object.assign(globalThis, {
  AdvData,
  AdvModel,
  MemoryMgr,
  MsgPushData,
  MsgPushId,
  PayUtils,
  RealNameModel,
  ShareDotEvent,
  ShareDotType,
  ShareUtils,
});

installFeatures();

/** The launcher checks this global to know that all code is loaded. */
setWindow('ViewMain', class ViewMain {});
alog('ViewMain onEnter');
