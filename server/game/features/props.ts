import { PropType } from '#enums/ItemEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GProp, PropChange } from '#formats/messages/props';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { ActProp } from '../../tables/activityProps';
import { Refusal } from '../../tables/errors';
import { Item } from '../../tables/items';
import { SHOP_COINS } from '../../tables/shopCoins';
import type { Feature, Store } from '../feature';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';

const propsOf = keep('props', player => ({ list: begin(player) }));

const BEGINNER: [Item, number][] = [
  [Item.Spirit, 5000],
  [Item.CommonTicket, 10],
  [Item.HighTicket, 1],
];

/** The sample player has this much of each shop's currency. */
const SAMPLE_COINS = 1800;

/** Props of which the sample player has a fixed amount: plenty to raise heroes with, and few that limit a mode. */
const SAMPLE_NUMBERS: Partial<Record<number, number>> = {
  [Item.Spirit]: 4_000_000,
  [Item.BreakStone]: 40_000,
  [Item.SweepTicket]: 12,
  [Item.TrialToken]: 30,
  [Item.LotteryTicket]: 25,
  ...Object.fromEntries(Object.values(ActProp).map(id => [id, 24])),
};

const PIECES: ReadonlySet<PropType> = new Set([PropType.HeroPiece, PropType.SkinPiece, PropType.ShenqiPiece]);

/** The sample player's amount of a prop: many cheap ones, few precious ones, and incomplete sets of pieces. */
function sampleNumber({ id, type, quality }: Cfg<'PropCfg'>): number {
  if (type === PropType.Normal) return SAMPLE_NUMBERS[id] ?? 4 * 10 ** Math.max(1, 7 - quality);
  return PIECES.has(type) ? 1 + ((id * 37) % 70) : 3;
}

function begin(player: Player): GProp[] {
  if (player.isBeginner) return BEGINNER.flatMap(([id, num]) => make(player, id, num));
  const shown = [...tables.PropCfg.values()].filter(row => row.showInBag && row.type !== PropType.Coupon);
  const coins = Object.values(SHOP_COINS).filter(({ attr }) => attr === RoleAttrEnum.Prop);
  return [
    ...shown.flatMap(row => make(player, row.id, isSingle(row.id) ? 2 : sampleNumber(row))),
    ...coins.flatMap(({ id }) => make(player, id, SAMPLE_COINS)),
  ];
}

export const isSingle = (id: number): boolean => tables.PropCfg.get(id)?.numLimit === 1;

function make(player: Player, propId: number, num: number): GProp[] {
  const life = tables.PropCfg.get(propId)?.timeLimit;
  const overDueTime = life ? player.game.now + life : 0;
  const one = (amount: number): GProp => {
    const propCode = player.game.state.nextId();
    return { propCode, propId, num: amount, aptidude: [], overDueTime, isLock: 0, sendRname: '' };
  };
  return isSingle(propId) ? Array.from({ length: num }, () => one(1)) : [one(num)];
}

/** The unexpired stacks of a prop, the soonest to expire first. */
function usable(player: Player, id: number): GProp[] {
  const { now } = player.game;
  const end = ({ overDueTime }: GProp) => overDueTime || Number.POSITIVE_INFINITY;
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
    const gone: PropChange[] = [];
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

/** A stack by its code. Refuses one that is missing or expired. */
export function stackOf(player: Player, code: number): Readonly<GProp> {
  const prop = propsOf(player).list.find(({ propCode }) => propCode === code);
  const isFresh = !prop?.overDueTime || prop.overDueTime > player.game.now;
  return prop && isFresh ? prop : refuse(Refusal.NoItem);
}

/** Takes from this stack only. */
export function takeFrom(player: Player, stack: Readonly<GProp>, num: number): void {
  if (num < 1 || num > stack.num) refuse(Refusal.NoItem);
  drop(player, [{ ...stack, num }]);
}

/** Adds a prop that another player gave away. It keeps its expiry. */
export function addGivenProp(player: Player, propId: number, overDueTime: number, sendRname: string): void {
  if (!overDueTime && !isSingle(propId)) {
    store.add(player, [{ attr: RoleAttrEnum.Prop, id: propId, num: 1 }]);
    return;
  }
  const copy = { ...make(player, propId, 1)[0], overDueTime, sendRname };
  propsOf(player).list.push(copy);
  player.push(ProtoDef.onAddProp, { list: [copy] });
}

/** Deletes those of the stacks that have expired. */
export function clearExpired(player: Player, codes: readonly number[]): void {
  const { now } = player.game;
  const gone = propsOf(player).list.filter(
    ({ propCode, overDueTime }) => codes.includes(propCode) && overDueTime && overDueTime <= now,
  );
  if (gone.length) drop(player, gone);
}

function drop(player: Player, parts: readonly GProp[]): void {
  const own = propsOf(player);
  for (const { propCode, num } of parts) own.list.find(prop => prop.propCode === propCode)!.num -= num;
  own.list = own.list.filter(prop => prop.num);
  player.push(ProtoDef.onSubProp, { list: parts.map(({ propId, propCode, num }) => ({ propId, propCode, num })) });
}

export const props: Feature = {
  stores: { [RoleAttrEnum.Prop]: store },
  enter: player => player.pushPages(ProtoDef.onLoadProp, 'list', { list: propsOf(player).list }),
};

export default props;
