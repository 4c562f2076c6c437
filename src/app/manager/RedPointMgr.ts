import type { ARedPoint } from '#app/components/redPoint/RedPoint';
import { RedQueue } from '#app/components/redPoint/RedQueue';
import type { ATreeNode } from '#app/components/tree/ATreeNode';
import { MainMoreData } from '#app/data/MainMoreData';
import { type RedKey, RedPointData } from '#app/data/RedPointData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ports } from '#core/ports';
import { EFuncType } from '#enums/EFuncType';

/** Shows the red point markers of each key, from its own rule or from its children in the function tree. */
export class RedPointMgr {
  private static readonly nodeMaps = new Map<string, ARedPoint[]>();

  /** At the first game start, before any feature registers. */
  static init(): void {
    RedPointMgr.clear();
    RedPointData.init();
  }

  /** At logout. */
  static clear(): void {
    RedPointMgr.nodeMaps.clear();
    RedQueue.clear();
  }

  // --- Markers -----------------------------------------------------------------------------

  static setNode(key: RedKey, marker: ARedPoint): void {
    RedPointMgr.nodeMaps.set(String(key), [...RedPointMgr.markersOf(key), marker]);
    RedPointMgr.updateRedPoint(key);
  }

  static remove2Key(key: RedKey, marker: ARedPoint): void {
    const others = RedPointMgr.markersOf(key).filter(one => one !== marker);
    if (others.length) RedPointMgr.nodeMaps.set(String(key), others);
    else RedPointMgr.nodeMaps.delete(String(key));
  }

  static remove2Node(marker: ARedPoint): void {
    if (marker.key !== null) RedPointMgr.remove2Key(marker.key, marker);
  }

  private static markersOf(key: RedKey): readonly ARedPoint[] {
    return RedPointMgr.nodeMaps.get(String(key)) ?? [];
  }

  private static setNodeRed(key: RedKey, count: number): void {
    for (const marker of RedPointMgr.markersOf(key)) marker.setVisible(count > 0);
  }

  // --- Checks ------------------------------------------------------------------------------

  /** Asks for a check in one of the next frames: of the key alone, or of everything below it too. */
  static updateRedPoint(key: RedKey, isAll = false): void {
    // Ignored until the function table is loaded; features ask again when they have data.
    if (!FuncUtils.tree) return;
    RedQueue.pushTask(key, isAll);
    if (MainMoreData.holds(key)) RedQueue.pushTask(EFuncType.More, false);
  }

  /** At midnight: what was seen yesterday counts anew. */
  static updateAll(): void {
    for (const key of RedPointMgr.nodeMaps.keys()) RedPointMgr.updateRedPoint(key);
  }

  static doRunRedPoint(key: RedKey, isAll: boolean): void {
    if (!isAll) {
      RedPointMgr.setNodeRed(key, RedPointData.check(key));
      return;
    }
    const node = FuncUtils.tree?.getNode(key);
    if (node) RedPointMgr.checkChild(node);
  }

  /** Counts the red points below a function. Its own rule counts only if it has no children. */
  private static checkChild({ data, children }: ATreeNode<number>): number {
    const count = children.length
      ? children.reduce((sum, child) => sum + RedPointMgr.checkChild(child), 0)
      : RedPointData.check(data!);
    if (data !== undefined) RedPointMgr.setNodeRed(data, count);
    return count;
  }

  /** Checks at once what stands right below a key, each by its own rule. */
  static updateChildRed(key: RedKey): void {
    for (const { data } of FuncUtils.tree?.getNode(key)?.children ?? []) {
      if (RedPointMgr.markersOf(data!).length) RedPointMgr.setNodeRed(data!, RedPointData.check(data!));
    }
  }
}

ports.redPoints = RedPointMgr;
