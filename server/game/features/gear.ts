import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { tables } from '../../tables';
import type { Feature, Store } from '../feature';
import { keep, type Player } from '../Player';

/** Gear that is counted by its row in a table. */
interface Counted<Entry> {
  name: string;
  kind: RoleAttrEnum;
  /** The rows that the sample player starts with. */
  sampleIds(): number[];
  entry(code: number, id: number, num: number): Entry;
  /** The pushes: the whole store, what was gained, what is gone. */
  pushAll(player: Player, entries: Entry[]): void;
  pushGained(player: Player, entries: Entry[]): void;
  pushGone(player: Player, entries: Entry[]): void;
  /** Whether pushes carry the new total instead of the difference. */
  pushesTotals?: boolean;
}

/** By the row's id: the entry's own code, and how many there are. */
type Counts = Record<number, { code: number; num: number }>;

/** How many of each row the sample player starts with. */
const SAMPLE_COUNT = 6;

function counted<Entry>(gear: Counted<Entry>): Feature {
  const { name, kind, sampleIds, entry, pushAll, pushGained, pushGone, pushesTotals } = gear;
  const begin = (player: Player): Counts => {
    const ids = player.isBeginner ? [] : sampleIds();
    return Object.fromEntries(ids.map(id => [id, { code: player.game.state.nextId(), num: SAMPLE_COUNT }]));
  };
  const countsOf = keep(name, begin);

  /** Changes a count, and returns the entry to push. */
  const change = (player: Player, id: number, by: number): Entry => {
    const counts = countsOf(player);
    counts[id] ??= { code: player.game.state.nextId(), num: 0 };
    const { code, num } = counts[id];
    counts[id].num = num + by;
    if (!counts[id].num) delete counts[id];
    return entry(code, id, pushesTotals ? num + by : Math.abs(by));
  };

  const store: Store = {
    count: (player, id) => countsOf(player)[id]?.num ?? 0,
    add: (player, goods) =>
      pushGained(
        player,
        goods.map(({ id, num }) => change(player, id, num)),
      ),
    take: (player, goods) =>
      pushGone(
        player,
        goods.map(({ id, num }) => change(player, id, -num)),
      ),
  };
  const all = (player: Player) =>
    Object.entries(countsOf(player)).map(([id, { code, num }]) => entry(code, Number(id), num));
  return { stores: { [kind]: store }, enter: player => pushAll(player, all(player)) };
}

const equipment = counted({
  name: 'equipment',
  kind: RoleAttrEnum.Equip,
  // Pieces without a way to get them come only from activities.
  sampleIds: () => [...tables.EquipCfg.values()].filter(({ getPath }) => getPath).map(({ equipId }) => equipId),
  entry: (id, equipId, num) => ({ id, equip: { equipId, num } }),
  pushAll: (player, equip) => player.pushPages(ProtoDef.onLoadEquip, 'equip', { equip }),
  pushGained: (player, equip) => player.push(ProtoDef.onGetEquip, { equip }),
  pushGone: (player, equip) => player.push(ProtoDef.onCostEquip, { equip }),
});

const artifacts = counted({
  name: 'artifacts',
  kind: RoleAttrEnum.Shenqi,
  sampleIds: () => [...tables.ChuringaCfg.values()].filter(({ starLv }) => starLv === 1).map(({ churId }) => churId),
  entry: (id, churingaId, num) => ({ id, churinga: { churingaId, num } }),
  pushAll: (player, churinga) => player.pushPages(ProtoDef.onLoadShenqi, 'churinga', { churinga }),
  pushGained: (player, churinga) => player.push(ProtoDef.onGetShenqi, { churinga }),
  pushGone: (player, churinga) => player.push(ProtoDef.onCostShenqi, { churinga }),
});

const inscriptions = counted({
  name: 'inscriptions',
  kind: RoleAttrEnum.Ming,
  sampleIds: () => [...tables.MingCfg.values()].filter(({ lv }) => lv === 1).map(({ mingId }) => mingId),
  entry: (id, temId, num) => ({ id, temId, num }),
  pushAll: (player, epigraphData) =>
    player.pushPages(ProtoDef.onEpigraphPackReq_1320000, 'epigraphData', { epigraphData }),
  pushGained: (player, epigraphData) => player.push(ProtoDef.onEpigraphUpdateResp_1320050, { epigraphData }),
  pushGone: (player, epigraphData) => player.push(ProtoDef.onEpigraphUpdateResp_1320050, { epigraphData }),
  pushesTotals: true,
});

export default [equipment, artifacts, inscriptions];
