import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { GCFGType } from '#enums/common';
import { PropType } from '#enums/ItemEnums';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { Setting } from '#enums/settings';
import type { GProp } from '#formats/messages/props';
import { HeroSkinData } from '../HeroSkinData';
import { getStarByCardId } from '../hero/cards';

// Pieces become a hero, a skin or an artifact as soon as there are enough of them.

export const PIECE_TYPES: ReadonlySet<PropType> = new Set([
  PropType.HeroPiece,
  PropType.HeroPieceGift,
  PropType.SkinPiece,
  PropType.SkinPieceGift,
  PropType.ShenqiPiece,
  PropType.ShenqiPieceGift,
  PropType.SkinPieceAll,
]);

const heroNeeds = (cardId: number): number => C.HeroStarCfg[getStarByCardId(cardId)]?.frags ?? 0;

function skinNeeds(skinId: number): number {
  const skin = C.HeroSkinCfg[skinId];
  if (!skin) sayError('HeroSkinCfg == null,skinId=', skinId);
  return skin ? HeroSkinData.getSkinComposeNum(skin.quality) : 0;
}

function shenqiNeedsOfQuality(quality: number): number {
  const needs = (ConfigUtils.getGlobalCfg(Setting.ArtifactPieces, GCFGType.JSON) ?? []) as {
    quality: number;
    num: number;
  }[];
  return needs.find(need => need.quality === quality)?.num ?? 0;
}
const shenqiNeeds = (churingaId: number): number => shenqiNeedsOfQuality(C.ChuringaCfg[churingaId]?.quality ?? 0);

/** What a chest of pieces may hold costs alike: its first content says how much. */
function giftNeeds(giftId: number): number {
  const first = C.GiftCfg[giftId]?.item[0];
  if (first?.attr === Kind.Hero) return heroNeeds(first.id);
  if (first?.attr === Kind.Skin) return skinNeeds(first.id);
  return first?.attr === Kind.Shenqi ? shenqiNeeds(first.id) : 0;
}

/** How many pieces one whole takes; 0 for what is no piece. */
export function getComposeNum(propId: number): number {
  const row = C.PropCfg[propId];
  if (!row) return 0;
  const value = row.value[0] ?? {};
  switch (row.type as PropType) {
    case PropType.HeroPiece:
      return heroNeeds(value.cardId);
    case PropType.SkinPiece:
      return skinNeeds(value.skinId);
    case PropType.ShenqiPiece:
      return shenqiNeeds(value.churingaId);
    case PropType.HeroPieceGift:
      return giftNeeds(value.giftId);
    case PropType.SkinPieceGift:
      return HeroSkinData.getSkinComposeNum(row.quality);
    case PropType.ShenqiPieceGift:
      return shenqiNeedsOfQuality(row.quality);
    case PropType.SkinPieceAll:
      return HeroSkinData.getSkinComposeNum(value.quality);
    default:
      return 0;
  }
}

/** How many wholes the pieces make. */
export function composable({ propId, num }: Pick<GProp, 'propId' | 'num'>): number {
  const needed = getComposeNum(propId);
  return needed > 0 ? Math.floor(num / needed) : 0;
}
