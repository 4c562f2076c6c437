import { ServiceBuilder } from '#core/net/ServiceBuilder';
import type { HandlerObserver } from '#core/observer/HandlerObserver';
import { R } from '#core/R';
import { Events, type Node, resources, stage, timeouts, timers, tweens } from '#engine';
import { stageListeners } from '#engine/input/stageListeners';
import { animations, updates } from '#engine/time/index';

function* allOf(node: Node): Generator<Node> {
  yield node;
  for (const child of node.children) yield* allOf(child);
}
const sum = (numbers: readonly number[]): number => numbers.reduce((all, number) => all + number, 0);
const entries = (lists: Map<unknown, readonly unknown[]>): number => sum([...lists.values()].map(list => list.length));

/** Counts everything that lives until it is released: timers, listeners, nodes and the like. */
export function countLiveObjects(): Record<string, number> {
  const nodes = [...allOf(stage)];
  const { m_pObserver: callbacks } = ServiceBuilder as unknown as { m_pObserver: HandlerObserver };
  return {
    timers: timers.count + timeouts.count,
    tweens: tweens.count,
    scripts: updates.count,
    animations: animations.count,
    nodes: nodes.length,
    listeners: sum(nodes.map(node => Events.count(node))) + stageListeners.size,
    observers: entries(R.router.m_pObserverMap),
    callbacks: entries(callbacks.m_pObserverMap),
    pictures: sum(resources.all.map(({ count }) => count)),
  };
}
