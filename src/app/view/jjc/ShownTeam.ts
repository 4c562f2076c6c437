import type { HeroIcon } from '#app/components/extend/HeroIcon';
import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface ShownTeam extends Nodes<'jjc/ShownTeam'> {}

/** Six heroes of another player in a row. They begin as bare frames. */
export class ShownTeam extends AComponent {
  get icons(): HeroIcon[] {
    const { icon_0, icon_1, icon_2, icon_3, icon_4, icon_5 } = this;
    return [icon_0, icon_1, icon_2, icon_3, icon_4, icon_5];
  }

  protected override onCreate(): void {
    for (const icon of this.icons) {
      icon.setDefaultIcon();
      icon.showHeroTips(false);
    }
  }
}
