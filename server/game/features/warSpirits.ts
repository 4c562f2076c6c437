import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { WarSpiritInfo } from '#formats/messages/warSpirits';
import { tables } from '../../tables';
import type { Feature } from '../feature';
import { oneByOne } from '../goods';
import { keep, type Player } from '../Player';

const make = (player: Player, tid: number): WarSpiritInfo => ({
  id: player.game.state.nextId(),
  tid,
  baptize: 0,
  use: false,
  extraAttr: [],
  restitution: 0,
});

/** One of each to begin with, for those who do not begin anew. */
const ownOf = keep('warSpirits', player => ({
  list: player.isBeginner ? [] : [...tables.WarSpiritEquipCfg.keys()].map(id => make(player, Number(id))),
}));

const spare = (player: Player, id: number): WarSpiritInfo[] =>
  ownOf(player).list.filter(spirit => spirit.tid === id && !spirit.use);

export const warSpirits: Feature = {
  stores: {
    [RoleAttrEnum.WarSpirit]: {
      count: (player, id) => spare(player, id).length,
      add(player, goods) {
        const warSpirit = oneByOne(goods).map(id => make(player, id));
        ownOf(player).list.push(...warSpirit);
        player.push(ProtoDef.onGetWarSpiritResp_1362005, { warSpirit });
      },
      take(player, goods) {
        const gone = goods.flatMap(({ id, num }) => spare(player, id).slice(0, num));
        const own = ownOf(player);
        own.list = own.list.filter(spirit => !gone.includes(spirit));
        player.push(ProtoDef.onCostWarSpiritResp_1362006, { warSpirit: gone });
      },
    },
  },
  enter: player =>
    player.pushPages(ProtoDef.onWarSpiritPackageReq_1362001, 'warSpirit', { warSpirit: ownOf(player).list }),
};

export default warSpirits;
