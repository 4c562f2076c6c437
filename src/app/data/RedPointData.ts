import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import type { Handler, Method } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { RedDotInfo } from '#formats/messages/hints';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.UpdateRedPointByFunID]: number;
  }
}

/** A red point's key: a function id, or a feature's own string. A number and its string are the same key. */
export type RedKey = string | number;

/** A feature that supplies red point rules. */
export interface RedPointOwner {
  /** True while it has no data of its own; the server's flag counts until then. */
  isUsePush?: boolean;
}

const also = (key: RedKey): string => `also ${key}`;

/** The red point rules by key. */
export class RedPointData {
  private static readonly handerMap = new Map<string, Handler>();
  /** The server's latest flags, by function. */
  private static readonly pushMap = new Map<string, boolean>();

  /** At the first game start, before any feature registers. */
  static init(): void {
    RedPointData.handerMap.clear();
    RedPointData.clear();
  }

  /** Clears the server's flags; the rules stay. */
  static clear(): void {
    RedPointData.pushMap.clear();
  }

  /** Sets the rule for a key, replacing any earlier one. */
  static register(key: RedKey, owner: object & RedPointOwner, isRed: Method, args?: readonly unknown[]): void {
    RedPointData.handerMap.set(String(key), ATools.handler2(owner, isRed, args));
  }

  /** One more rule for a key, beside the one above: some buildings and buttons lead to two features. */
  static registerAlso(key: RedKey, owner: object, isRed: Method): void {
    RedPointData.register(also(key), owner, isRed);
  }

  static remove(key: RedKey): void {
    RedPointData.handerMap.delete(String(key));
  }

  /** 1 if the red point shows, else 0. A key without a rule is 0, and so is a function that is still locked. */
  static check(key: RedKey): 0 | 1 {
    if (C.FunctionOpenCfg[Number(key)] && !FuncUtils.FuncOpen(Number(key))) return 0;
    if (RedPointData.handerMap.get(also(key))?.run()) return 1;
    const rule = RedPointData.handerMap.get(String(key));
    if (!rule) return 0;
    return rule.run() || ((rule.owner as RedPointOwner).isUsePush && RedPointData.getLoginRedDot(key)) ? 1 : 0;
  }

  /** The server's flag for a function, for features that have not loaded their data. */
  static getLoginRedDot(key: RedKey): boolean {
    return RedPointData.pushMap.get(String(key)) ?? false;
  }

  static saveLoginRedDot(infos: readonly RedDotInfo[]): void {
    for (const { type, hasRedPoint } of infos) RedPointData.pushMap.set(String(type), hasRedPoint);
  }

  /** Has the rules of these functions use the flags that were saved. */
  static setData(infos: readonly RedDotInfo[]): void {
    for (const { type, hasRedPoint } of infos) {
      const rule = RedPointData.handerMap.get(String(type));
      if (!rule) continue;
      (rule.owner as RedPointOwner).isUsePush = hasRedPoint;
      RedPointMgr.updateRedPoint(type);
      // The rule of a feature's main function includes those of its parts.
      const parent = FuncUtils.tree?.getNode(type)?.parent?.data;
      if (parent && RedPointData.handerMap.get(String(parent))?.owner === rule.owner)
        RedPointMgr.updateRedPoint(parent);
      R.notifyView(EEvent.UpdateRedPointByFunID, type);
    }
  }
}
