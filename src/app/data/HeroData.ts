import { C } from '#app/config/C';
import { GameConst } from '#client/GameConst';
import { sayError } from '#core/common/log';
import { fresh } from '#core/utils/fresh';
import { PathMgr } from '#core/utils/PathMgr';
import type { Cfg } from '#formats/records';

/** The player's heroes, and what the tables say of any hero's card. */
export class HeroData {
  static readonly clear = fresh(HeroData);

  /** The file of a card's picture. */
  static getHeroIconPath(card: Cfg<'HeroCfg'> | undefined): string {
    if (card) return GameConst.IsTrial ? card.trialIcon : card.icon;
    sayError('heroCfg == null');
    return 'hero0.png';
  }

  /** The picture of a skin, by its address. */
  static getSkinByGuiseTemId(skinId: number): string | undefined {
    const skin = C.HeroSkinCfg[skinId];
    return skin && PathMgr.getPropIcon(skin.skinIcon);
  }

  static getStarByCardId(cardId: number): number {
    return C.HeroCfg[cardId]?.star ?? 0;
  }
}
