import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';
import { showStars } from '../icon/stars';

export interface HeroStarComp extends Nodes<'hero/HeroStarComp'> {}

export class HeroStarComp extends AComponent {
  setData(count: number): void {
    const { box_star, m_highStar } = this;
    showStars(box_star, m_highStar, count);
  }
}
