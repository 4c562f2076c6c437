import type { HeroInfo } from '#app/data/HeroData';
import { getHeroIdByCardId } from '#app/data/hero/cards';
import { getHeroPower, getTujianPower } from '#app/data/hero/strength';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import type { Handler } from '#engine';
import { HeroNav } from '#enums/event/HeroNav';
import type { Nodes } from '#generated/nodes';

export interface HeroBaseView extends Nodes<'hero/HeroBase'> {}

type Listener = (isNext: boolean) => void;

/** The figure on a hero page: an own hero, or a card at a level, with arrows to others. */
export class HeroBaseView extends AComponent {
  heroInfo: HeroInfo | null = null;
  cardId = 0;
  cardLevel = 0;
  private listener: Handler | null = null;

  override getObservers(): NotificationName[] {
    return [HeroNav.onUpdateHero1, HeroNav.onHeroUpgrade];
  }
  override handleMessage(): void {
    if (this.heroInfo) this.show();
  }

  protected override onCreate(): void {
    this.btn_left.on('click', this, () => this.listener?.run(false));
    this.btn_right.on('click', this, () => this.listener?.run(true));
  }

  initData(_: unknown, hero: HeroInfo | null, cardId: number, level: number, listener: Listener, owner: unknown): void {
    this.setData(hero, cardId, level);
    this.setCallBack(listener, owner);
  }

  setData(hero: HeroInfo | null, cardId = 0, level = 0): void {
    Object.assign(this, { heroInfo: hero, cardId, cardLevel: level });
    this.show();
  }

  /** The listener is called on an arrow tap, with true for the next hero. */
  setCallBack(listener: Listener | null, owner: unknown): void {
    this.listener = listener && owner ? ATools.handler2(owner, listener) : null;
  }

  private show(): void {
    const { heroInfo, cardLevel } = this;
    const cardId = heroInfo?.cardId ?? this.cardId;
    const base = C.HeroBaseCfg[getHeroIdByCardId(cardId)];
    const { img_team, lbl_name, lbl_power } = this;
    img_team.src = PathMgr.getHeroTeamIcon(base?.team ?? 0);
    lbl_name.text = base?.name ? L.getLan(base.name) : cardId;
    lbl_power.text = heroInfo ? getHeroPower(heroInfo) : getTujianPower(cardId, cardLevel);
  }
}
