import { JJCModel } from '#app/model/JJCModel';
import type { HeroDetail } from '#app/view/jjc/shownHero';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import type { Fighter, RoleCard } from '../friend/FriendRoleInfoView';

export interface RoleInfoView extends Nodes<'role/RoleInfo'> {}

interface Tapped {
  rid: number;
  info: Fighter;
}

/** Another player's card. A tapped hero's details are requested once. */
export class RoleInfoView extends AView<RoleCard> {
  override $viewName = 'RoleInfoView';
  private tapped: Tapped | null = null;
  /** By their place in the line-up. */
  private readonly heroes = new Map<number, HeroDetail>();

  private readonly ears: Record<string, (body: never) => void> = {
    [EEvent.jjc_get_hero_info]: (tapped: Tapped) => this.onHero(tapped),
    [EEvent.jjc_110010]: (hero: { rid: number; pos: number }) => this.onReply(hero),
    [EEvent.Friend_close_roleInfo]: () => ViewMgr.history(this),
  };

  override getObservers(): string[] {
    return Object.keys(this.ears);
  }
  override handleMessage(name: string, body: unknown): void {
    this.ears[name](body as never);
  }

  protected override onCreate(): void {
    const card = this.viewInfo?.data;
    if (card) this.com_card.setData(card);
  }

  private onHero(tapped: Tapped): void {
    const { rid, info } = tapped;
    this.tapped = tapped;
    if (this.heroes.has(info.pos)) this.showHero(info.pos);
    else JJCModel.ArenaGetHeroInfoReq_110010(rid, info.pos);
  }

  private onReply(hero: { rid: number; pos: number }): void {
    if (Number(hero.rid) !== this.tapped?.rid) return;
    this.heroes.set(hero.pos, hero);
    // The player may have gone on to another hero.
    if (hero.pos === this.tapped.info.pos) this.showHero(hero.pos);
  }

  private showHero(pos: number): void {
    R.notifyView(EEvent.HeroInfoView, { heroEntityInfo: this.tapped!.info, heroInfo: this.heroes.get(pos) });
  }
}
