import '../generated/views';
import { alog, setWindow } from '#core/common/log';
import { callAll, VIEW_CONTROLLERS } from '#core/features';
import { ShareDotEvent, ShareDotType } from '#enums/share';
import { AdvData } from './data/AdvData';
import { MsgPushData, MsgPushId } from './data/MsgPushData';
import { MemoryMgr } from './manager/MemoryMgr';
import { AdvModel } from './model/AdvModel';
import { RealNameModel } from './model/RealNameModel';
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

callAll(VIEW_CONTROLLERS, 'register');

/** The launcher checks this global to know that all code is loaded. */
setWindow('ViewMain', class ViewMain {});
alog('ViewMain onEnter');
