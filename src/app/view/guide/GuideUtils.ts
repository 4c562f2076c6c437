import { BaseList } from '#app/components/base/BaseList';
import type { MainMenu } from '#app/view/main/MainMenu';
import type { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { R } from '#core/R';
import type { Node } from '#engine';

interface Named extends Node {
  $viewName?: string;
  /** A tabbed window returns its page of that name. */
  getGuideView?(name: string): AView | null;
}

type Fields = Record<string, unknown>;

/** Finds what guides name: views by their `$viewName`, nodes by a path of members from there. */
export const GuideUtils = {
  /** A view on the screen. Of the pop-ups only the top one counts. */
  getView(name: string | undefined): AView | null {
    if (!name) return null;
    const { menuLayer, popLayer, topLayer } = R.app;
    const shown: readonly Named[] = [...menuLayer.children, ...popLayer.children.slice(-1), ...topLayer.children];
    for (const node of shown) {
      if (node.$viewName === name) return node as AView;
      const page = node.$viewName === 'TabView' ? node.getGuideView?.(name) : null;
      if (page) return page;
    }
    return null;
  },

  /** The page of the main menu that is shown, if it has that name and, where a key is given, stands under it. */
  getMenuView(name: string | undefined, key?: number): AView | null {
    const pages = Object.entries((R.app.menu as MainMenu | null)?.viewMap ?? {});
    const found = pages.find(
      ([type, page]) => page.visible && page.$viewName === name && (key === undefined || Number(type) === key),
    );
    return found?.[1] ?? null;
  },

  /** Follows a path: "upView|upBtn" by members, "list|0" into a list, "layer|#buidingFunc:1020" to such a child. */
  getTarget(root: Node, path: string): Node | null {
    let node: Node | null = root;
    for (const segment of path.split('|')) {
      if (!segment) continue;
      if (segment.includes('#')) return findChild(node, segment);
      node = (node instanceof BaseList ? node.getCell(Number(segment)) : (node as unknown as Fields)[segment]) as Node;
      if (!node) return null;
    }
    return node;
  },
};

/** The first child whose members have the wanted values: "#kind:3#isOpen:true". */
function findChild(node: Node, filter: string): Node | null {
  const wanted = filter.split('#').filter(Boolean);
  for (const condition of wanted) if (!condition.includes(':')) sayError('子节点条件设置错误:', condition);
  const fits = (child: Node) =>
    wanted.every(condition => {
      const [member, value] = condition.split(':');
      return value !== undefined && String((child as unknown as Fields)[member]) === value;
    });
  return node.children.find(fits) ?? null;
}
