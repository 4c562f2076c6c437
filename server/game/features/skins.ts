import { EFuncType } from '#enums/EFuncType';
import { PropType } from '#enums/ItemEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Setting } from '#enums/settings';
import type { Hero } from '#formats/messages/heroes';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { prop } from '../../tables/give';
import { SKIN_REFUND } from '../../tables/rules';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { oneByOne, reward } from '../goods';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { headsOf, winHeads } from './heads';
import { findHero, pushPower } from './heroes';
import { makeSkin, type Skin, skinsOf } from './ownSkins';

const findSkin = (player: Player, id: number): Skin =>
  skinsOf(player).find(skin => skin.id === id) ?? refuse(Refusal.NoItem);

function takeOff(skin: Skin, hero: Hero): void {
  skin.heroId = 0;
  Object.assign(hero, { guiseId: 0, guiseTemId: 0 });
}

/** A decomposed skin gives half the pieces that make it. */
function piecesOf({ guiseId }: Skin) {
  const needed = Number(tables.GlobalCfg.get(Setting.SkinPieces)?.mapValue?.[tables.HeroSkinCfg.get(guiseId)!.quality]);
  const piece = [...tables.PropCfg.values()].find(
    ({ type, value }) => type === PropType.SkinPiece && value[0]?.skinId === guiseId,
  );
  return piece ? [prop(piece.id, Math.floor((needed * SKIN_REFUND) / 100))] : [];
}

const skins: Feature = {
  answers: {
    [ProtoDef.onGuiseWearReq_1313002]: (player, { id, heroId }) => {
      checkOpen(player, EFuncType.HeroSkin);
      const newGuise = findSkin(player, id);
      const hero = findHero(player, heroId);
      const fits = tables.HeroSkinCfg.get(newGuise.guiseId)?.heroId === tables.HeroCfg.get(hero.cardId)?.heroId;
      if (!fits || newGuise.heroId) refuse(Refusal.BadRequest);
      const oldGuise = skinsOf(player).find(skin => skin.heroId === heroId);
      if (oldGuise) takeOff(oldGuise, hero);
      Object.assign(newGuise, { heroId, isNew: false });
      Object.assign(hero, { guiseId: id, guiseTemId: newGuise.guiseId, guiseShow: true });
      pushPower(player);
      return { newGuise, oldGuise, guiseShow: true };
    },
    [ProtoDef.onGuiseTakeOffReq_1313003]: (player, { id, heroId }) => {
      const guiseData = findSkin(player, id);
      if (guiseData.heroId !== heroId) refuse(Refusal.BadRequest);
      takeOff(guiseData, findHero(player, heroId));
      pushPower(player);
      return { guiseData, heroId };
    },
    [ProtoDef.onGuiseHideReq_1313004]: (player, { heroId, state }) => {
      const hero = findHero(player, heroId);
      if (!hero.guiseId) refuse(Refusal.BadRequest);
      hero.guiseShow = state;
      return { heroId, state };
    },
    [ProtoDef.onGuiseDecomposeReq_1313005]: (player, { id }) => {
      checkOpen(player, EFuncType.HeroSkinDecompose);
      const skin = findSkin(player, id);
      const { heroId } = skin;
      if (heroId) takeOff(skin, findHero(player, heroId));
      skinsOf(player).splice(skinsOf(player).indexOf(skin), 1);
      pushPower(player);
      reward(player, RewardType.DEFAULT, piecesOf(skin));
      return { id, heroId };
    },
    [ProtoDef.onLookGuiseReq_1313006]: (player, { id = [] }) => {
      const guiseData = skinsOf(player).filter(skin => id.includes(skin.id));
      for (const skin of guiseData) skin.isNew = false;
      return { guiseData };
    },
  },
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
