import { PropType as T } from '#enums/ItemEnums';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { Setting } from '#enums/settings';
import type { Cfg, GItem } from '#formats/records';
import { tables } from '../tables';
import { give } from '../tables/give';
import { drawFrom } from './gifts';
import { starOf } from './startingHeroes';

/** What pieces are combined into, and how many that takes. */
interface Whole {
  needed: number;
  make(): GItem;
}

const ofHero = (cardId: number): number => tables.HeroStarCfg.get(starOf(cardId))?.frags ?? 0;
const ofSkin = (quality = 0): number => tables.GlobalCfg.get(Setting.SkinPieces)?.mapValue?.[quality] ?? 0;
function ofArtifact(quality = 0): number {
  const needs = tables.GlobalCfg.get(Setting.ArtifactPieces)?.jsonValue as { quality: number; num: number }[];
  return needs.find(need => need.quality === quality)?.num ?? 0;
}

/** Gives nothing for a prop that is not a piece. */
export function wholeOf({ type, value }: Cfg<'PropCfg'>): Whole | null {
  const { cardId, skinId, churingaId, giftId } = value[0] ?? {};
  switch (type) {
    case T.HeroPiece:
      return { needed: ofHero(cardId), make: () => give(Kind.Hero, 1, cardId) };
    case T.SkinPiece:
      return { needed: ofSkin(tables.HeroSkinCfg.get(skinId)?.quality), make: () => give(Kind.Skin, 1, skinId) };
    case T.ShenqiPiece:
      return {
        needed: ofArtifact(tables.ChuringaCfg.get(churingaId)?.quality),
        make: () => give(Kind.Shenqi, 1, churingaId),
      };
    case T.HeroPieceGift: {
      const [first] = tables.GiftCfg.get(giftId)?.item ?? [];
      return { needed: ofHero(first?.id ?? 0), make: () => drawFrom(giftId) };
    }
    default:
      return null;
  }
}
