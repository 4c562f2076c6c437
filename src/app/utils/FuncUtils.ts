import { MsgTips } from '#app/components/pop/MsgTips';
import { ATree } from '#app/components/tree/ATree';
import { ATreeNode } from '#app/components/tree/ATreeNode';
import { getStarByCardId } from '#app/data/hero/cards';
import { RoleData } from '#app/data/RoleData';
import { GameConst } from '#client/GameConst';
import { sayError } from '#core/common/log';
import { C, rowsOf } from '#core/config/C';
import { Derived } from '#core/config/Derived';
import { setting } from '#core/config/setting';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { Setting } from '#enums/settings';
import type { Cfg } from '#formats/records';
import type { Condition } from '#formats/records/forms';

const TEXT_CHAT_LEVEL = 90111836;

type Row = Cfg<'FunctionOpenCfg'>;

/** The hero that a question is about. */
interface Asked {
  level: number;
  star: number;
  cardId: number;
}

/** The platform's own switches by function; of several the first row holds. */
const switches = new Derived('FunOpenBtnCfg', rows => {
  const own = rows.filter(({ type, plat }) => type === 1 && plat === GameConst.platform);
  return new Map(own.sort((a, b) => b.id - a.id).map(row => [row.functionId, row]));
});

/** The function tree, along which red points propagate to their parents. */
const tree = new Derived('FunctionOpenCfg', buildTree);

function buildTree(rows: readonly Row[]): ATree<number> | null {
  if (!rows.length) return null;
  const functions = new ATree<number>();
  functions.insert(new ATreeNode(), '0');
  for (const { functionId, parentFunId } of rows)
    functions.insertAndParent(new ATreeNode(functionId), functionId, parentFunId);
  return functions;
}

const JUMP_TO_CARDS = 180001;

const NAMES: Partial<Record<number, string>> = {
  [EFuncType.ThresHold]: '战役',
  [EFuncType.Tower]: '无尽之塔',
  [EFuncType.EMengDiGong]: '噩梦地宫',
  [EFuncType.JJC_ARENA]: '竞技场',
  [EFuncType.Hero]: '英雄',
  [EFuncType.RoleLevel]: '角色等级',
  [EFuncType.TeamTask]: '阵营试炼',
  [EFuncType.jobTask]: '职业试炼',
  [EFuncType.EternityTower]: '永恒之塔',
  [EFuncType.WarSpiritRisk]: '战灵试炼',
};

/** Function unlock checks, button visibility, and jumps to screens. */
export class FuncUtils {
  static getFunc(id: number): Row | undefined {
    return C.FunctionOpenCfg[id];
  }

  /** The platform's own switch of a function. */
  static getPlatFuncCfg(id: number): Cfg<'FunOpenBtnCfg'> | undefined {
    return switches.value.get(id);
  }

  /** The functions, each below the one that leads to it. Nothing while the tables are not there. */
  static get tree(): ATree<number> | null {
    return tree.value;
  }

  // --- Open or closed ----------------------------------------------------------------------

  /** Whether the player may use a function. With tips a refusal is explained. */
  static FuncOpen(id: number, showTips = false): boolean {
    return FuncUtils.checkDefaultOpen(id, showTips) && FuncUtils.checkFuncOpen(id, showTips);
  }

  /** Whether a function's button shows, be it locked. A hero's own functions ask with the hero. */
  static FuncBtnShow(id: number, showTips = false, hero?: Asked): boolean {
    if (!FuncUtils.checkDefaultOpen(id, showTips)) return false;
    const row = C.FunctionOpenCfg[id]!;
    if (row.isPurFun && !GameConst.isPay()) return false;
    const open =
      id === EFuncType.FriendChat ? FuncUtils.checkChatPrivateOpen() : FuncUtils.checkFuncOpen(id, showTips, hero);
    return open || Boolean(row.showBtn);
  }

  /** The platform's own switch decides, else the function's. */
  private static checkDefaultOpen(id: number, showTips: boolean): boolean {
    const row = C.FunctionOpenCfg[id];
    if (!row) {
      MsgTips.tipsError(`${id}功能配置不存在!`);
      return false;
    }
    const own = FuncUtils.getPlatFuncCfg(id);
    if (own) return Boolean(GameConst.IsTrial ? own.btn1 : own.btn);
    if (!row.defaultBtn && showTips) MsgTips.tipsError('功能未开启');
    return Boolean(row.defaultBtn);
  }

  private static checkFuncOpen(id: number, showTips: boolean, hero?: Asked): boolean {
    const row = C.FunctionOpenCfg[id]!;
    if (row.isPurFun && !GameConst.isPay()) return false;
    const open = FuncUtils.checkCondiList(row.con, hero);
    if (!open && showTips) MsgTips.tipsError2Tag(row.des);
    return open;
  }

  /** One condition of the list is enough, and none is needed where it is empty. */
  static checkCondiList(list: readonly Condition[], hero?: Asked): boolean {
    return !list.length || list.some(condition => FuncUtils.checkCondi(condition, hero));
  }

  static checkCondi(condition: Condition, hero?: Asked): boolean {
    const { lv = 0, vip = 0, server = 0, guild = 0, power = 0, tower = 0, cardLv, cardStar } = condition;
    if (RoleData.level < lv || RoleData.vipLv < vip || RoleData.openDay < server || RoleData.power < power)
      return false;
    if (guild && !RoleData.factionId) return false;
    if (ports.tower.curLevel < tower) return false;
    if (hero && cardLv) return hero.level >= cardLv;
    if (hero && cardStar) return (hero.star || getStarByCardId(hero.cardId)) >= cardStar;
    return true;
  }

  // --- Private chat ------------------------------------------------------------------------

  static checkChatPrivateOpen(partnerLevel = 0, showTips = false): boolean {
    const least = setting(Setting.PrivateChatLevel);
    const open = RoleData.level >= least && (!partnerLevel || partnerLevel >= least);
    if (!open && showTips) MsgTips.tipsError2Tag(TEXT_CHAT_LEVEL);
    return open;
  }

  /** Whether the entrance to private chats shows. It may show before they are open. */
  static checkChatPrivateBtnShow(): boolean {
    const { defaultBtn = 0, showBtn = 0, con = [] } = FuncUtils.getFunc(EFuncType.FriendChat) ?? {};
    return Boolean(defaultBtn && (RoleData.level >= (con[0]?.twoLv ?? 0) || showBtn));
  }

  // --- Jumps -------------------------------------------------------------------------------

  /** Opens the screen of a jump table row. Returns whether it did. */
  static funJump(id: number, params?: unknown): boolean {
    const row = C.InterfaceIdCfg[id];
    if (!row) {
      sayError('跳转ID配置错误,找不到相关配置', id);
      return false;
    }
    const { actType, activeId, functionId, interfaceId } = row;
    if (actType > 0) {
      return interfaceId
        ? ports.activities.openInterface(activeId, interfaceId, params)
        : ports.activities.openKind(activeId, actType, params);
    }
    const tab = tabOf(id, functionId);
    if (tab) return ports.activities.openFunction(tab, params);
    if (!FuncUtils.FuncOpen(functionId, true)) return false;
    // The pages of the main menu lie beneath all views.
    if (isPage(row)) ViewMgr.close();
    R.notifyView(String(interfaceId) as EEvent, { ...row.parameter, cusParams: params });
    return true;
  }

  static jumpByFunId(functionId: number, params?: unknown): boolean {
    const row = rowsOf(C.InterfaceIdCfg).find(jump => jump.functionId === functionId);
    return row !== undefined && FuncUtils.funJump(row.id, params);
  }

  /** Opens one screen after the other, each over the one before. */
  static funJump2Arr([first, ...others]: readonly number[], params?: unknown): boolean {
    if (!others.length) return FuncUtils.funJump(first, params);
    const next = ATools.handler(FuncUtils, FuncUtils.funJump2Arr, [others]);
    ViewMgr.addHandler = next;
    const opened = FuncUtils.funJump(first, params);
    // No view will be added after a refusal, or after a jump to a menu page.
    if (ViewMgr.addHandler === next && (!opened || isPage(C.InterfaceIdCfg[first]!))) {
      ViewMgr.addHandler = null;
      if (opened) next.run();
    }
    return opened;
  }

  static getFuncName(id: number): string {
    return NAMES[id] ?? `功能${id}`;
  }
}

/** Whether a jump leads to a page of the main menu. */
const isPage = ({ interfaceId }: Cfg<'InterfaceIdCfg'>): boolean => String(interfaceId) === EEvent.MeunSelect;

/** The functions that are tabs of the activity window. */
function tabOf(jump: number, functionId: number): number {
  if (functionId === EFuncType.MoonCard || functionId === EFuncType.Sign) return functionId;
  if (functionId !== EFuncType.Charge) return 0;
  return jump === JUMP_TO_CARDS && !ports.monthCards.isBuyAllMoon() ? EFuncType.MoonCard : EFuncType.Charge;
}
