import { askToConfirm } from '#app/components/pop/askToConfirm';
import type { HeroInfo } from '#app/data/HeroData';
import { getNameByCardId } from '#app/data/hero/cards';
import { L } from '#core/config/L';
import { ports } from '#core/ports';

const TEXT_RAISED = 1070014;

/** Asks before heroes that the player has raised are spent: slots are filled automatically. The guide goes on unasked. */
export function askAboutRaised(materials: readonly HeroInfo[], spend: () => void): void {
  const raised = materials.filter(({ level }) => level > 1);
  const names = raised.map(({ cardId, level }) => `${getNameByCardId(cardId)}（${level}级）`).join('、');
  if (!raised.length || ports.guide.isGuiding) spend();
  else askToConfirm(L.getLanFM(TEXT_RAISED, names), spend);
}
