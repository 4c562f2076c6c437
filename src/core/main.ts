import '../generated/core';
import '../generated/features';
import { log } from '#engine';
import { GameMain } from './common/GameMain';
import { alog, sayError, setWindow } from './common/log';
import { C } from './config/C';
import { GameRulesConfig, GameRuleType } from './config/GameRulesConfig';
import { L } from './config/L';
import { ServiceBuilder } from './net/ServiceBuilder';
import { R } from './R';
import { SoundUtils } from './utils/SoundUtils';
import { TimeUtils } from './utils/TimeUtils';
import { ViewMgr } from './view/ViewMgr';

/** The core's entry for the launcher: constructed when its code is loaded, entered when all loading steps are done. */
class Main {
  constructor() {
    GameMain.onGameBean();
  }

  onEnter(): void {
    GameMain.onEnter();
  }
}

// Engine errors go to the shell's log too.
log.error = sayError;
log.debug = alog;

/** Globals for hosts, the console and the operator. */
const published = {
  alog,
  C,
  GameMain,
  GameRulesConfig,
  GameRuleType,
  L,
  Main,
  R,
  sayError,
  ServiceBuilder,
  setWindow,
  SoundUtils,
  TimeUtils,
  ViewMgr,
};
Object.assign(globalThis, published);
