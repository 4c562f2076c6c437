import type { HeroIconData } from '#app/components/extend/HeroIcon';
import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface XSHeroCon extends Nodes<'xuanshang/XSHeroCon'> {}

/** A slot for one hero of a bounty task. */
export class XSHeroCon extends AComponent {
  show(hero: HeroIconData | undefined): void {
    const { icon, img_add } = this;
    icon.visible = hero !== undefined;
    img_add.visible = !hero;
    if (hero) icon.setData(hero);
  }
}
