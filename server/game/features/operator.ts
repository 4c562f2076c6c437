import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { TableName } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { give } from '../../tables/give';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import { reward } from '../goods';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { isSingle } from './props';

/** The table of each kind of goods that has rows. The other kinds are plain amounts. */
const ROWS: Partial<Record<number, TableName>> = {
  [Kind.Hero]: 'HeroCfg',
  [Kind.Prop]: 'PropCfg',
  [Kind.Equip]: 'EquipCfg',
  [Kind.Shenqi]: 'ChuringaCfg',
  [Kind.Skin]: 'HeroSkinCfg',
  [Kind.Ming]: 'MingCfg',
  [Kind.WarSpirit]: 'WarSpiritEquipCfg',
};

/** Kinds that have one record per piece. One command grants at most `MAX_PIECES` of them. */
const ONE_BY_ONE: ReadonlySet<number> = new Set([Kind.Hero, Kind.Skin, Kind.WarSpirit]);
const MAX_PIECES = 50;

function grant(player: Player, kind: number, id: number, count: number): void {
  const table = ROWS[kind];
  if (!(kind in Kind) || (table && !tables[table].has(id))) refuse(Refusal.BadRequest);
  const isOne = ONE_BY_ONE.has(kind) || (kind === Kind.Prop && isSingle(id));
  reward(player, RewardType.GET_ITEM, [give(kind, isOne ? Math.min(count, MAX_PIECES) : count, id)]);
}

/** The console commands that belong to no single feature. */
const operator: Feature = {
  commands: {
    addItem: withNumbers(grant),
    addGuise: withNumbers((player, id, count = 1) => grant(player, Kind.Skin, id, count)),
    // The console has buttons for these. Unknown commands would appear in the world chat.
    HeroAttr: () => refuse(Refusal.NotOpen),
    arenarole: () => refuse(Refusal.NotOpen),
    time({ game }, ...words) {
      if (!game.moveClock(words.join(' '))) refuse(Refusal.BadRequest);
    },
  },
};

export default operator;
