/** Records that the messages of many features hold. */
import { record, type Shape } from './describe';

/** A reward entry or a cost. */
export const GItem = record('GItem', {
  /** The kind of goods (`RoleAttrEnum`). */
  attr: [1, 'int32'],
  id: [2, 'int32'],
  num: [3, 'int64'],
});
export type GItem = Shape<typeof GItem>;

export const Data = record('Data', { id: [1, 'int32'], num: [2, 'int64'] });
export type Data = Shape<typeof Data>;

/** A player in short, as rankings and member lists show one. */
export const RoleBase = record('RoleBase', {
  rid: [1, 'int64'],
  name: [2, 'string'],
  head: [3, 'int32'],
  level: [4, 'int32'],
  showModelId: [5, 'int32'],
  headFrame: [6, 'int32'],
});
export type RoleBase = Shape<typeof RoleBase>;

export const ArenaHeroEntityInfo = record('ArenaHeroEntityInfo', {
  /** The slot, 0 to 5. */
  pos: [1, 'int32'],
  cardId: [2, 'int32'],
  level: [3, 'int32'],
  heroId: [4, 'int64'],
  guiseTemId: [5, 'int32'],
});
export type ArenaHeroEntityInfo = Shape<typeof ArenaHeroEntityInfo>;

/** Another player's formation, as it is shown. */
export const ArenaFormationInfo = record('ArenaFormationInfo', {
  entities: [1, ArenaHeroEntityInfo, 'list'],
  totemId: [2, 'int32'],
});
export type ArenaFormationInfo = Shape<typeof ArenaFormationInfo>;

export const ArenaHeroProperty = record('ArenaHeroProperty', { attr: [1, 'int32'], value: [2, 'int64'] });
export type ArenaHeroProperty = Shape<typeof ArenaHeroProperty>;
