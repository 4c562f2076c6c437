import { JJCModel } from '#app/model/JJCModel';
import type { HeroDetail } from '#app/view/jjc/shownHero';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Fighter } from '../friend/FriendRoleInfoView';

export interface TappedHero {
  rid: number;
  info: Fighter;
}

/** Shows the heroes of one player's line-up. Each hero's details are requested once, by default those of the ladder. */
export class HeroDetails {
  private awaited: TappedHero | null = null;
  /** By their place in the line-up. */
  private readonly heroes = new Map<number, HeroDetail>();

  constructor(private readonly ask = JJCModel.ArenaGetHeroInfoReq_110010) {}

  show(tapped: TappedHero): void {
    const { rid, info } = tapped;
    const heroInfo = this.heroes.get(info.pos);
    this.awaited = heroInfo ? null : tapped;
    if (heroInfo) R.notifyView(EEvent.HeroInfoView, { heroEntityInfo: info, heroInfo });
    else this.ask(rid, info.pos);
  }

  /** Handles the reply. The player may have gone on to another hero meanwhile. */
  receive(hero: HeroDetail & { pos: number }): void {
    const { awaited } = this;
    if (!awaited || hero.rid !== awaited.rid) return;
    this.heroes.set(hero.pos, hero);
    if (hero.pos === awaited.info.pos) this.show(awaited);
  }
}
