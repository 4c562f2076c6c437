import type { SceneNode, SceneScript, SceneValue } from '#formats/scene';
import { log } from '../base/log';
import { Image } from '../controls/Image';
import { Node } from '../tree/Node';
import { classes } from './classes';
import { Timeline } from './Timeline';
import { View } from './View';

type Fields = Record<string, unknown>;

/** Builds a node and its descendants. Named nodes become fields of `root`. */
export function buildNode(data: SceneNode, root: Node): Node {
  const type = classes.node(data.type);
  if (!type) log.error('a scene names an unknown class', data.type);
  const node = type ? new type() : new Node();
  // A component builds its own scene first, so that the enclosing scene can override it.
  if (node instanceof View) node.build();
  fillNode(node, data, root);
  if (data.name) (root as unknown as Fields)[data.name] = node;
  return node;
}

/** Applies a scene's properties, children and scripts to a node. */
export function fillNode(node: Node, data: SceneNode, root: Node): void {
  if (data.name) node.name = data.name;
  const { anchorX, anchorY, ...props } = data.props ?? {};
  assign(node, props);
  for (const child of data.children ?? []) node.addChild(buildNode(child, root));
  if (anchorX !== undefined || anchorY !== undefined) {
    // An anchor is a pivot computed from the final size, which a picture may bring only when it has loaded.
    const anchor = () => node.anchor(Number(anchorX ?? 0), Number(anchorY ?? 0));
    anchor();
    if (node instanceof Image && !node.isLoaded) node.once('loaded', node, anchor);
  }
  for (const name in data.timelines) {
    const timeline = new Timeline(node, data.timelines[name]);
    for (const holder of [node, root]) (holder as unknown as Fields)[name] = timeline;
  }
  for (const script of data.scripts ?? []) attach(node, script);
}

function attach(node: Node, { type, props }: SceneScript): void {
  const script = classes.script(type);
  if (!script) {
    log.error('a scene names an unknown script', type);
    return;
  }
  const made = new script();
  assign(made, props ?? {});
  node.addScript(made);
}

function assign(target: object, props: Record<string, SceneValue>): void {
  for (const key in props) (target as Fields)[key] = props[key];
}
