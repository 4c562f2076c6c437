import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import type { Feature } from '../feature';
import { keep, type Player } from '../Player';

// Things that are owned one by one, because each can be worn by another hero.

export interface Skin {
  id: number;
  /** Its row in the table. */
  guiseId: number;
  /** Who wears it, 0 for nobody. */
  heroId: number;
  isNew: boolean;
}

export interface WarSpirit {
  id: number;
  /** Its row in the table. */
  tid: number;
  baptize: number;
  use: boolean;
  extraAttr: { id: number; num: number }[];
  restitution: number;
}

const makeSkin = (player: Player, guiseId: number): Skin => ({
  id: player.game.state.nextId(),
  guiseId,
  heroId: 0,
  isNew: true,
});

const makeSpirit = (player: Player, tid: number): WarSpirit => ({
  id: player.game.state.nextId(),
  tid,
  baptize: 0,
  use: false,
  extraAttr: [],
  restitution: 0,
});

/** One of each row, for those who do not begin anew. */
const sample = (player: Player, table: 'HeroSkinCfg' | 'WarSpiritEquipCfg'): number[] =>
  player.game.state.isNew ? [] : [...tables[table].keys()].map(Number);

export const skinsOf = keep('skins', player => sample(player, 'HeroSkinCfg').map(id => makeSkin(player, id)));
export const spiritsOf = keep('warSpirits', player => ({
  list: sample(player, 'WarSpiritEquipCfg').map(id => makeSpirit(player, id)),
}));

const oneByOne = (goods: readonly GItem[]): number[] =>
  goods.flatMap(({ id, num }) => Array.from({ length: num }, () => id));

export const skins: Feature = {
  stores: {
    [RoleAttrEnum.Skin]: {
      // Nothing is paid with skins.
      count: () => 0,
      take: () => {},
      add(player, goods) {
        const guiseData = oneByOne(goods).map(id => makeSkin(player, id));
        skinsOf(player).push(...guiseData);
        player.push(ProtoDef.onGetGuiseResp_1313050, { guiseData });
      },
    },
  },
  enter: player => player.push(ProtoDef.onGuiseDataReq_1313001, { guiseData: skinsOf(player) }),
};

const spare = (player: Player, id: number): WarSpirit[] =>
  spiritsOf(player).list.filter(spirit => spirit.tid === id && !spirit.use);

export const warSpirits: Feature = {
  stores: {
    [RoleAttrEnum.WarSpirit]: {
      count: (player, id) => spare(player, id).length,
      add(player, goods) {
        const warSpirit = oneByOne(goods).map(id => makeSpirit(player, id));
        spiritsOf(player).list.push(...warSpirit);
        player.push(ProtoDef.onGetWarSpiritResp_1362005, { warSpirit });
      },
      take(player, goods) {
        const gone = goods.flatMap(({ id, num }) => spare(player, id).slice(0, num));
        const own = spiritsOf(player);
        own.list = own.list.filter(spirit => !gone.includes(spirit));
        player.push(ProtoDef.onCostWarSpiritResp_1362006, { warSpirit: gone });
      },
    },
  },
  enter: player => player.pushPages(ProtoDef.onWarSpiritPackageReq_1362001, 'warSpirit', spiritsOf(player).list),
};
