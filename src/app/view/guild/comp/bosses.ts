import type { Progress } from '#app/components/base/Progress';
import type { HeroIcon } from '#app/components/extend/HeroIcon';
import { getHeroCfgByGroupId, getNameByCardId } from '#app/data/hero/cards';
import type { Label } from '#engine';

/** Draws the boss of a monster group as an icon with its name. Both are empty when the group has no such hero. */
export function showBoss(icon: HeroIcon, name: Label, groupId: number): void {
  const card = getHeroCfgByGroupId(groupId);
  if (card) icon.setHeroCardId(card.cardId);
  else icon.setDefaultIcon();
  name.text = card ? getNameByCardId(card.cardId) : '';
}

export function showHealth(bar: Progress, percent: number, text = `${percent}%`): void {
  bar.max = 100;
  bar.value = percent;
  bar.setText(text);
}
