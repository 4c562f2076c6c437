import { C } from '#app/config/C';
import { HeroSkillIconView } from '#app/view/hero/skill/HeroSkillIconView';
import { sayError } from '#core/common/log';
import type { Node } from '#engine';

/** Fills a row with the skills of a card. With `showsLevels` their tips name the level that opens them. */
export function showCardSkills(row: Node, cardId: number, showsLevels: boolean): void {
  const card = C.HeroCfg[cardId];
  if (!card) sayError('HeroCfg == null,cardId=', cardId);
  const skills = card?.skill ?? [];
  while (row.numChildren < skills.length) row.addChild(new HeroSkillIconView());
  for (const [i, icon] of (row.children as HeroSkillIconView[]).entries()) {
    icon.visible = i < skills.length;
    if (!icon.visible) continue;
    const { skillId, open } = skills[i];
    icon.updateCell({ skillId, isOpen: true, openLv: showsLevels ? open : 0, showTips: true, isFirst: i ? 2 : 1 });
  }
}
