import type { SkillCell } from '#app/components/extend/HeroSkillIconView';
import { GuildTaskData } from '#app/data/guild/GuildTaskData';
import { getHeroCfgByGroupId, getNameByCardId } from '#app/data/hero/cards';
import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';
import { showHealth } from '../comp/bosses';

export interface GuildTBossComp extends Nodes<'guild/task/GuildTBossComp'> {}

const MAX_SKILLS = 3;

/** The mission boss's skills and health, and the five members who have hurt it most. */
export class GuildTBossComp extends AComponent {
  setBossId(groupId: number): void {
    const { list_skill, lbl_name, bar } = this;
    const card = getHeroCfgByGroupId(groupId, -1);
    lbl_name.text = card ? getNameByCardId(card.cardId) : '';
    list_skill.array = (card?.skill ?? [])
      .slice(0, MAX_SKILLS)
      .map(({ skillId }, i): SkillCell => ({ skillId, isOpen: true, openLv: 0, showTips: true, isFirst: i ? 2 : 1 }));
    showHealth(bar, GuildTaskData.getTaskInfo()?.hp ?? 0);

    const ranked = GuildTaskData.getTaskRanks().filter(({ rank }) => rank > 0);
    for (const [i, label] of [this.lbl_top1, this.lbl_top2, this.lbl_top3, this.lbl_top4, this.lbl_top5].entries())
      label.text = ranked[i]?.role.name ?? '空';
  }
}
