import { PathMgr } from '#core/utils/PathMgr';
import { type Image, pictures, tweens } from '#engine';

const FADE_MS = 200;

/** The picture of a camp behind a hero. Another camp's picture fades in over it. */
export class CampBackground {
  private team = 0;

  constructor(
    private readonly picture: Image,
    private readonly former: Image,
  ) {}

  show(team: number): void {
    if (team === this.team) return;
    this.team = team;
    const address = PathMgr.getHeroHall(team);
    pictures.withdraw(this);
    pictures.load(address, this, () => this.change(address));
  }

  private change(address: string): void {
    const { picture, former } = this;
    const isFirst = !picture.src;
    for (const each of [picture, former]) tweens.clearAll(each);
    former.visible = !isFirst;
    former.src = picture.src;
    picture.src = address;
    picture.alpha = former.alpha = 1;
    if (isFirst) return;
    picture.alpha = 0;
    tweens.to(picture, { alpha: 1 }, FADE_MS);
    tweens.to(former, { alpha: 0 }, FADE_MS);
  }

  destroy(): void {
    pictures.withdraw(this);
  }
}
