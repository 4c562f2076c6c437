import type { HeroInfo } from '#app/data/HeroData';
import { getHeroJobByCardId } from '#app/data/hero/cards';
import { getSuitNum } from '#app/data/hero/worn';
import { ItemData } from '#app/data/ItemData';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Cfg } from '#formats/records';
import { type AttrBlock, AttrList } from './AttrList';

const TEXT_SPECIAL = 2021020;

/** The base attributes of a piece, those for one job, and its suit. What counts for the hero is lit. */
export function equipBlocks(row: Cfg<'EquipCfg'>, hero?: HeroInfo): AttrList[] {
  const { equipId, equipAttr, specialType, specialAttr, suitId } = row;
  const blocks: AttrBlock[] = equipAttr.length ? [{ attrs: equipAttr, activeNum: equipAttr.length }] : [];
  if (specialType && specialAttr.length) {
    const isActive = hero !== undefined && getHeroJobByCardId(hero.cardId) === specialType;
    const title = L.getLanFM(TEXT_SPECIAL, ItemData.getJobName(specialType));
    blocks.push({ title, attrs: specialAttr, activeNum: isActive ? specialAttr.length : 0 });
  }
  const suit = C.EquipSuitCfg[suitId];
  if (suit) {
    const worn = hero ? getSuitNum(hero, equipId) : 0;
    const name = suit.suitName ? L.getLan(suit.suitName) : `套装 ${suitId}`;
    // The first piece alone adds nothing.
    blocks.push({
      title: `${name} (${worn}/${suit.suitType})`,
      attrs: suit.suitAttr,
      activeNum: Math.max(0, worn - 1),
    });
  }
  return blocks.map(block => new AttrList(block));
}
