import { MsgTips } from '#app/components/pop/MsgTips';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C, rowsOf } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MsgFrame, MsgLimitHead } from '#formats/messages/role';
import { ItemData } from './ItemData';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';
import { SetIndex, switches } from './RoleSetSwitches';

/** Whose portrait a head shows. */
export enum HeadType {
  Hero = 1,
  Skin = 2,
  /** Won with an item, for some days. */
  Limited = 3,
}

/** The end of what never ends. */
export const NEVER_EXPIRES = -1;

const LONGEST_NAME = 6;
/** CJK ideographs up to the compatibility forms, ASCII letters, digits and "_". */
const NAME = /^[\u4e00-\ufa29\w]{1,20}$/;

function checkRed(key: EFuncType): void {
  R.notifyView(EEvent.RedCheck, { key, isAll: false });
}

/** The player's heads, frames and settings. */
export class RoleSetData {
  static activeHeads: number[] = [];
  static activeSpHeads: MsgLimitHead[] = [];
  /** Known once the frames were requested; frame 0, which is none, is always among them. */
  static activeBorders: MsgFrame[] = [];

  /** Heads won since their list was last seen. */
  static newHead: number[] = [];
  static newSkin: number[] = [];
  static newShow: number[] = [];
  static newSp: number[] = [];
  static headRed = false;
  static skinRed = false;
  static spHeadRed = false;
  static showRed = false;

  /** The tab on which the head window opens next; set by whatever leads there. */
  static ItemTipsFuncType = 0;

  /** Whether mentions are blocked. */
  static canAt = true;

  static readonly clear = fresh(RoleSetData);

  static init(): void {
    const rules: [EFuncType, () => boolean][] = [
      [EFuncType.ChangeHead, RoleSetData.isChangeRed],
      [EFuncType.SpHead, RoleSetData.isSpHeadRed],
      [EFuncType.heroTabHead, RoleSetData.isHeadTabRed],
      [EFuncType.heroHead, RoleSetData.isHeadRed],
      [EFuncType.ShowHead, RoleSetData.isShowHeadRed],
      [EFuncType.SkinHead, RoleSetData.isSkinHeadRed],
      [EFuncType.HeadBorder, RoleSetData.isHeadBorderRed],
    ];
    for (const [key, isRed] of rules) RedPointData.register(key, RoleSetData, isRed);
  }

  // --- Server messages ---------------------------------------------------------------------

  static setData({ head, msgLimitHead }: Reply<ProtoDef.ActivationHeadResp>): void {
    RoleSetData.activeHeads = head;
    RoleSetData.activeSpHeads = msgLimitHead;
  }

  static setBorder({ msgFrame = [] }: { msgFrame?: MsgFrame[] }): void {
    const hasNone = msgFrame.some(({ id }) => id === 0);
    RoleSetData.activeBorders = hasNone ? msgFrame : [...msgFrame, { id: 0, endTime: NEVER_EXPIRES }];
    checkRed(EFuncType.HeadBorder);
  }

  /** A head that is won again replaces its expired entry. */
  static addSpHead(won?: MsgLimitHead): void {
    if (!won) return;
    RoleSetData.activeSpHeads = [...RoleSetData.activeSpHeads.filter(({ head }) => head !== won.head), won];
  }
  static addBorder(won: MsgFrame): void {
    RoleSetData.activeBorders = [...RoleSetData.activeBorders.filter(({ id }) => id !== won.id), won];
  }

  static setNewHead(won?: { type?: number; head?: number[] }): void {
    if (!won) return;
    const { type, head = [] } = won;
    if (type === HeadType.Hero) {
      RoleSetData.newHead = RoleSetData.mergeArray(RoleSetData.newHead, head);
      RoleSetData.headRed = true;
    } else if (type === HeadType.Skin) {
      RoleSetData.newSkin = RoleSetData.mergeArray(RoleSetData.newSkin, head);
      RoleSetData.skinRed = true;
    }
    RoleSetData.newShow = RoleSetData.mergeArray(RoleSetData.newShow, head);
    RoleSetData.showRed = false;
    checkRed(EFuncType.ChangeHead);
  }

  static setModelHead({ head }: { head: number }): void {
    RoleData.defaultHead = head;
  }

  static setCanAt(isBlocked: boolean): void {
    RoleSetData.canAt = isBlocked;
  }

  static mergeArray<T>(list: readonly T[], more: readonly T[]): T[] {
    return [...list, ...more.filter(one => !list.includes(one))];
  }

  /** Looks among gained props for the first copy of one that brings a limited head. */
  static findSpHeads(gained: readonly { propId: number }[]): void {
    const rows = ConfigUtils.getPkeyList('CharIconCfg', HeadType.Limited).map(id => C.CharIconCfg[id]!);
    const isActive = (id: number) => RoleSetData.activeSpHeads.some(({ head }) => head === id);
    const candidates = rows.filter(({ headId, value }) => !isActive(headId) && ItemData.getPropNum(value.id) <= 1);
    for (const { propId } of gained) {
      for (const { headId } of candidates.filter(({ value }) => value.id === propId)) {
        RoleSetData.spHeadRed = true;
        RoleSetData.newSp.push(headId);
        checkRed(EFuncType.ChangeHead);
      }
    }
  }

  // --- Red points --------------------------------------------------------------------------

  static isChangeRed(): boolean {
    const { showRed, headRed } = RoleSetData;
    return showRed || headRed || RoleSetData.hasRedListTab() || RoleSetData.isHeadBorderRed();
  }

  static isHeadRed(): boolean {
    return RoleSetData.headRed || RoleSetData.newHead.length > 0 || RoleSetData.hasRedListTab();
  }

  /** The lists of skins' and limited portraits have tabs only while their functions are open. */
  private static hasRedListTab(): boolean {
    const { skinRed, spHeadRed } = RoleSetData;
    return (skinRed && FuncUtils.FuncOpen(EFuncType.SkinHead)) || (spHeadRed && FuncUtils.FuncOpen(EFuncType.SpHead));
  }

  static isHeadTabRed(): boolean {
    return RoleSetData.headRed;
  }
  static isSkinHeadRed(): boolean {
    return RoleSetData.skinRed;
  }
  static isSpHeadRed(): boolean {
    return RoleSetData.spHeadRed;
  }
  static isShowHeadRed(): boolean {
    return RoleSetData.showRed;
  }

  /** A frame waits for its activation. Once seen, it does not ask again that day. */
  static isHeadBorderRed(): boolean {
    const owned = new Set(RoleSetData.activeBorders.map(({ id }) => id));
    const waits = rowsOf(C.HeadBoxCfg).some(({ id, propId }) => !owned.has(id) && ItemData.getPropNum(propId) > 0);
    return waits && !LocalSaveData.getDayLimit(EFuncType.HeadBorder);
  }

  // --- What others see ---------------------------------------------------------------------

  static getHead(): number {
    const { head, defaultHead, msgLimitHead } = RoleData;
    const isOver = msgLimitHead?.head === head && msgLimitHead.endTime <= TimeUtils.getServerTime();
    return isOver ? defaultHead : head;
  }

  static getFrame(): number {
    const { showFrame, defaultFrame, msgFrame } = RoleData;
    const isLimited = (C.HeadBoxCfg[showFrame]?.time ?? NEVER_EXPIRES) !== NEVER_EXPIRES;
    const endTime = msgFrame?.endTime ?? NEVER_EXPIRES;
    const isOver = isLimited && endTime !== NEVER_EXPIRES && endTime < TimeUtils.getServerTime();
    return isOver ? defaultFrame : showFrame;
  }

  // --- The name ----------------------------------------------------------------------------

  /** Validates a name, and shows the reason if it is refused. */
  static checkName(name: string): boolean {
    const refusal = refusalOf(name);
    if (refusal) MsgTips.tipsError2Tag(refusal);
    return !refusal;
  }

  // --- Switches ----------------------------------------------------------------------------

  static get closeSound(): boolean {
    return switches.isOff(SetIndex.Sound);
  }
  static set closeSound(off: boolean) {
    switches.turn(SetIndex.Sound, off);
  }
  static get closeMusic(): boolean {
    return switches.isOff(SetIndex.Music);
  }
  static set closeMusic(off: boolean) {
    switches.turn(SetIndex.Music, off);
  }
}

/** The text that says why a name is refused; 0 for one that is not. */
function refusalOf(name: string): number {
  if (name.length > LONGEST_NAME) return 1880031;
  if (!name.trim()) return 1880036;
  return NAME.test(name) ? 0 : 1880033;
}

ports.settings = RoleSetData;
