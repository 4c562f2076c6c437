import '../generated/views';
import { alog, setWindow } from '#core/common/log';
import * as enumerations from '#enums/published';
import { ShareDotEvent, ShareDotType } from '#enums/ShareEnums';
import { AHeadComp } from './components/extend/HeadComp';
import { AHeadFrame } from './components/extend/HeadFrame';
import { HeroSkillIconView } from './components/extend/HeroSkillIconView';
import { RewardCtrl } from './controllers/RewardCtrl';
import { AdvData } from './data/AdvData';
import { ItemData } from './data/ItemData';
import { MsgPushData, MsgPushId } from './data/MsgPushData';
import { RewardShowData } from './data/RewardShowData';
import { RoleData } from './data/RoleData';
import { SetIndex, SetType } from './data/RoleSetSwitches';
import { MemoryMgr } from './manager/MemoryMgr';
import { AdvModel } from './model/AdvModel';
import { ItemModel } from './model/ItemModel';
import { RealNameModel } from './model/RealNameModel';
import { RewardModel } from './model/RewardModel';
import { installFeatures } from './session';
import { PayUtils } from './utils/PayUtils';
import { ShareUtils } from './utils/ShareUtils';
import { HeroSkillTipsView } from './view/hero/skill/HeroSkillTipsView';
import { CallRareHeroShow } from './view/reward/CallRareHeroShow';
import { AwardMsgTips } from './view/tips/AwardMsgTips';
import { AwardTips } from './view/tips/AwardTips';

/** Globals for shells, hosts and the console. */
Object.assign(globalThis, {
  ...enumerations,
  AdvData,
  AdvModel,
  AHeadComp,
  AHeadFrame,
  AwardMsgTips,
  AwardTips,
  CallRareHeroShow,
  HeroSkillIconView,
  HeroSkillTipsView,
  ItemData,
  ItemModel,
  MemoryMgr,
  MsgPushData,
  MsgPushId,
  PayUtils,
  RealNameModel,
  RewardCtrl,
  RewardModel,
  RewardShowData,
  RoleData,
  SetIndex,
  SetType,
  ShareDotEvent,
  ShareDotType,
  ShareUtils,
});

installFeatures();

/** The launcher checks this global to know that all code is loaded. */
setWindow('ViewMain', class ViewMain {});
alog('ViewMain onEnter');
