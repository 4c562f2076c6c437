import { RedPointMgr } from '#app/manager/RedPointMgr';
import { R } from '#core/R';
import { Handler, type Method } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { RedDotInfo } from '#formats/messages/hints';

/** What a red point tells of: a function's id, or a text of a feature's own. A number and its text are the same. */
export type RedKey = string | number;

/** A feature that says when its red points show. */
export interface RedPointOwner {
  /** It has no data yet by which to judge: until then the server's word counts too. */
  isUsePush?: boolean;
}

const also = (key: RedKey): string => `also ${key}`;

/** Knows for every key whether something waits there for the player. */
export class RedPointData {
  private static readonly handerMap = new Map<string, Handler>();
  /** What the server said last, by function. */
  private static readonly pushMap = new Map<string, boolean>();

  /** At the first game start, before any feature registers. */
  static init(): void {
    RedPointData.handerMap.clear();
    RedPointData.clear();
  }

  /** Forgets the player; the features' own rules stay. */
  static clear(): void {
    RedPointData.pushMap.clear();
  }

  /** A feature's rule for a key, in the place of any earlier one. */
  static register(key: RedKey, owner: object & RedPointOwner, isRed: Method, args?: readonly unknown[]): void {
    RedPointData.handerMap.set(String(key), new Handler(owner, isRed, args, false));
  }

  /** One more rule for a key, beside the one above: some places of the city serve two features. */
  static registerAlso(key: RedKey, owner: object, isRed: Method): void {
    RedPointData.register(also(key), owner, isRed);
  }

  static remove(key: RedKey): void {
    RedPointData.handerMap.delete(String(key));
  }

  /** 1 where something waits, else 0. Without a rule nothing ever does. */
  static check(key: RedKey): 0 | 1 {
    if (RedPointData.handerMap.get(also(key))?.run()) return 1;
    const rule = RedPointData.handerMap.get(String(key));
    if (!rule) return 0;
    return rule.run() || ((rule.owner as RedPointOwner).isUsePush && RedPointData.getLoginRedDot(key)) ? 1 : 0;
  }

  /** What the server said of a function, for features that have not loaded their own data. */
  static getLoginRedDot(key: RedKey): boolean {
    return RedPointData.pushMap.get(String(key)) ?? false;
  }

  static setData(infos: readonly RedDotInfo[] = []): void {
    for (const { type, hasRedPoint } of infos) RedPointData.pushMap.set(String(type), hasRedPoint);
    for (const { type, hasRedPoint } of infos) {
      const rule = RedPointData.handerMap.get(String(type));
      if (!rule) continue;
      (rule.owner as RedPointOwner).isUsePush = hasRedPoint;
      RedPointMgr.updateRedPoint(type);
      R.notifyView(EEvent.UpdateRedPointByFunID, type);
    }
  }
}
