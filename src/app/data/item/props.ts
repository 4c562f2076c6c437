import { C } from '#core/config/C';
import type { GProp, PropChange } from '#formats/messages/props';

/** What the player holds, by the prop's id: one record, or a list where copies differ. */
export type Props = Record<number, GProp | GProp[] | undefined>;

const isSingle = (id: number): boolean => C.PropCfg[id]?.numLimit === 1;

export function addProps(props: Props, gained: readonly GProp[]): void {
  for (const prop of gained) {
    const held = props[prop.propId];
    const list = heldOf(props, prop.propId);
    const isSame = (one: GProp) =>
      one.propCode === prop.propCode && (held === one || one.overDueTime === prop.overDueTime);
    const stack = isSingle(prop.propId) ? undefined : list.find(isSame);
    if (stack) stack.num += prop.num;
    else if (!held && !isSingle(prop.propId)) props[prop.propId] = { ...prop };
    else props[prop.propId] = [...list, { ...prop }];
  }
}

export function subProps(props: Props, gone: readonly PropChange[]): void {
  for (const { propId, propCode, num } of gone) {
    const held = props[propId];
    if (!held) continue;
    const stack = Array.isArray(held) ? held.find(one => one.propCode === propCode) : held;
    if (!stack) continue;
    stack.num -= isSingle(propId) ? stack.num : num;
    if (stack.num > 0) continue;
    const rest = heldOf(props, propId).filter(one => one !== stack);
    if (rest.length) props[propId] = rest;
    else delete props[propId];
  }
}

export function heldOf(props: Props, id: number): readonly GProp[] {
  const held = props[id] ?? [];
  return Array.isArray(held) ? held : [held];
}
