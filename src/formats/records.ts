import { activities } from './records/activities';
import { arenas } from './records/arenas';
import { battle } from './records/battle';
import { gear } from './records/gear';
import { goods } from './records/goods';
import { guild } from './records/guild';
import { heroes } from './records/heroes';
import { mine } from './records/mine';
import { payments } from './records/payments';
import { player } from './records/player';
import { shared } from './records/shared';
import { social } from './records/social';
import { spare } from './records/spare';
import { stages } from './records/stages';
import { trials } from './records/trials';
import { welfare } from './records/welfare';

export type { Condition, DropItem, Gain, GItem, HeroNeed, Need, SkillGain } from './records/forms';

/** Every table of the game, by its empty record: the columns stand in the order of the cells. */
export const records = {
  ...shared,
  ...player,
  ...goods,
  ...heroes,
  ...battle,
  ...stages,
  ...gear,
  ...arenas,
  ...guild,
  ...trials,
  ...mine,
  ...activities,
  ...payments,
  ...welfare,
  ...social,
  ...spare,
};

// All records with an empty cell share its value.
for (const record of Object.values(records)) Object.values(record).forEach(Object.freeze);

export type TableName = keyof typeof records;

/** A record of a table: `Cfg<'HeroCfg'>`. */
export type Cfg<T extends TableName> = (typeof records)[T];

/** The columns of a table; the first one is its key. */
export const columns = (table: TableName): string[] => Object.keys(records[table]);
