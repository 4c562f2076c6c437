import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Feature } from '../feature';
import { oneByOne } from '../goods';
import { headsOf, winHeads } from './heads';
import { makeSkin, skinsOf } from './ownSkins';

export const skins: Feature = {
  stores: {
    [RoleAttrEnum.Skin]: {
      // Nothing is paid with skins.
      count: () => 0,
      take: () => {},
      add(player, goods) {
        const heads = headsOf(player);
        const guiseData = oneByOne(goods).map(id => makeSkin(player, id));
        skinsOf(player).push(...guiseData);
        player.push(ProtoDef.onGetGuiseResp_1313050, { guiseData });
        winHeads(player, heads);
      },
    },
  },
  enter: player => player.push(ProtoDef.onGuiseDataReq_1313001, { guiseData: skinsOf(player) }),
};

export default skins;
