import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { tables } from '../../tables';
import { Item } from '../../tables/items';
import type { Feature, Store } from '../feature';
import { keep, type Player } from '../Player';

/** A stack of props, or a single one that cannot be stacked. */
interface Prop {
  propCode: number;
  propId: number;
  num: number;
  aptidude: object[];
  /** In seconds; 0 for ever. */
  overDueTime: number;
  isLock: number;
  sendRname: string;
}

const propsOf = keep('props', player => ({ list: begin(player) }));

const BEGINNER: [Item, number][] = [
  [Item.Spirit, 5000],
  [Item.CommonTicket, 10],
  [Item.HighTicket, 1],
];

/** Much of the cheap things, little of the precious ones. */
const sampleNumber = (quality: number): number => 4 * 10 ** Math.max(1, 7 - quality);

function begin(player: Player): Prop[] {
  if (player.game.state.isNew) return BEGINNER.flatMap(([id, num]) => make(player, id, num));
  const shown = [...tables.PropCfg.values()].filter(row => row.showInBag);
  return shown.flatMap(({ id, quality }) => make(player, id, isSingle(id) ? 2 : sampleNumber(quality)));
}

export const isSingle = (id: number): boolean => tables.PropCfg.get(id)?.numLimit === 1;

function make(player: Player, propId: number, num: number): Prop[] {
  const one = (amount: number): Prop => {
    const propCode = player.game.state.nextId();
    return { propCode, propId, num: amount, aptidude: [], overDueTime: 0, isLock: 0, sendRname: '' };
  };
  return isSingle(propId) ? Array.from({ length: num }, () => one(1)) : [one(num)];
}

/** What can be spent, what expires first coming first. */
function usable(player: Player, id: number): Prop[] {
  const now = Date.now() / 1000;
  const end = ({ overDueTime }: Prop) => overDueTime || Number.POSITIVE_INFINITY;
  const found = propsOf(player).list.filter(prop => prop.propId === id && end(prop) > now);
  return found.sort((a, b) => (end(a) < end(b) ? -1 : 1));
}

const store: Store = {
  count: (player, id) => usable(player, id).reduce((sum, { num }) => sum + num, 0),
  add(player, goods) {
    const { list } = propsOf(player);
    const gained = goods.flatMap(({ id, num }) => {
      const stack = isSingle(id) ? undefined : list.find(prop => prop.propId === id && !prop.overDueTime);
      if (!stack) {
        const made = make(player, id, num);
        list.push(...made);
        return made;
      }
      stack.num += num;
      return [{ ...stack, num }];
    });
    player.push(ProtoDef.onAddProp, { list: gained });
  },
  take(player, goods) {
    const gone: Pick<Prop, 'propId' | 'propCode' | 'num'>[] = [];
    for (const { id, num } of goods) {
      let left = num;
      for (const prop of usable(player, id)) {
        const taken = Math.min(left, prop.num);
        if (!taken) break;
        prop.num -= taken;
        left -= taken;
        gone.push({ propId: id, propCode: prop.propCode, num: taken });
      }
    }
    const kept = propsOf(player);
    kept.list = kept.list.filter(prop => prop.num);
    player.push(ProtoDef.onSubProp, { list: gone });
  },
};

export const props: Feature = {
  stores: { [RoleAttrEnum.Prop]: store },
  enter: player => player.pushPages(ProtoDef.onLoadProp, 'list', propsOf(player).list),
};
