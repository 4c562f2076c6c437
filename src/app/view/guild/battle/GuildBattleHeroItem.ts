import { AComponent } from '#core/component/AComponent';
import type { FightHeroInfo } from '#formats/messages/guildWar';
import type { Nodes } from '#generated/nodes';
import { showHealth } from '../comp/bosses';

export interface GuildBattleHeroItem extends Nodes<'guild/battle/GuildBattleHeroItem'> {}

/** A defending hero with the health that it has left, or an empty place. */
export class GuildBattleHeroItem extends AComponent {
  setHero(hero?: FightHeroInfo): void {
    const { icon, bar } = this;
    const health = hero?.curHp ?? 0;
    if (hero) icon.setHeroCardId(hero.cardId, hero.level);
    else icon.setDefaultIcon();
    icon.setGray(health <= 0);
    bar.visible = health > 0;
    showHealth(bar, health);
    bar.setLabelShow(false);
  }
}
