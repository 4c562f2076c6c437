import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { TableName } from '#formats/records';
import { tables } from '../../tables';
import type { Feature, Store } from '../feature';
import { keep, type Player } from '../Player';

/** Gear that is counted by its row in a table. */
interface Counted {
  name: string;
  kind: RoleAttrEnum;
  table: TableName;
  /** The messages: the whole store, gained, gone. */
  messages: [load: ProtoDef, gained: ProtoDef, gone: ProtoDef];
  /** The field that bears the entries. */
  field: string;
  entry(code: number, id: number, num: number): object;
  /** Changes tell what is owned now, not by how much it changed. */
  tellsTotals?: boolean;
}

/** By the row's id: the entry's own code, and how many there are. */
type Counts = Record<number, { code: number; num: number }>;

/** Of each row, with which those begin who do not begin anew. */
const SAMPLE = 6;

function counted({ name, kind, table, messages, field, entry, tellsTotals }: Counted): Feature {
  const [load, gained, gone] = messages;
  const begin = (player: Player): Counts => {
    const ids = player.game.state.isNew ? [] : [...tables[table].keys()];
    return Object.fromEntries(ids.map(id => [id, { code: player.game.state.nextId(), num: SAMPLE }]));
  };
  const countsOf = keep(name, begin);

  /** Adds up, and says what is to be told. */
  const change = (player: Player, id: number, by: number): object => {
    const counts = countsOf(player);
    counts[id] ??= { code: player.game.state.nextId(), num: 0 };
    const { code, num } = counts[id];
    counts[id].num = num + by;
    if (!counts[id].num) delete counts[id];
    return entry(code, id, tellsTotals ? num + by : Math.abs(by));
  };

  const store: Store = {
    count: (player, id) => countsOf(player)[id]?.num ?? 0,
    add: (player, goods) => player.push(gained, { [field]: goods.map(({ id, num }) => change(player, id, num)) }),
    take: (player, goods) => player.push(gone, { [field]: goods.map(({ id, num }) => change(player, id, -num)) }),
  };
  const all = (player: Player) =>
    Object.entries(countsOf(player)).map(([id, { code, num }]) => entry(code, Number(id), num));
  return { stores: { [kind]: store }, enter: player => player.pushPages(load, field, all(player)) };
}

export const equipment = counted({
  name: 'equipment',
  kind: RoleAttrEnum.Equip,
  table: 'EquipCfg',
  messages: [ProtoDef.onLoadEquip, ProtoDef.onGetEquip, ProtoDef.onCostEquip],
  field: 'equip',
  entry: (id, equipId, num) => ({ id, equip: { equipId, num } }),
});

export const artifacts = counted({
  name: 'artifacts',
  kind: RoleAttrEnum.Shenqi,
  table: 'ChuringaCfg',
  messages: [ProtoDef.onLoadShenqi, ProtoDef.onGetShenqi, ProtoDef.onCostShenqi],
  field: 'churinga',
  entry: (id, churingaId, num) => ({ id, churinga: { churingaId, num } }),
});

export const inscriptions = counted({
  name: 'inscriptions',
  kind: RoleAttrEnum.Ming,
  table: 'MingCfg',
  messages: [
    ProtoDef.onEpigraphPackReq_1320000,
    ProtoDef.onEpigraphUpdateResp_1320050,
    ProtoDef.onEpigraphUpdateResp_1320050,
  ],
  field: 'epigraphData',
  entry: (id, temId, num) => ({ id, temId, num }),
  tellsTotals: true,
});

export default [equipment, artifacts, inscriptions];
