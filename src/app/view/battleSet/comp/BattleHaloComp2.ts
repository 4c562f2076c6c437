import { getHeroTeamByCardId } from '#app/data/hero/cards';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { SRotation } from '#core/script/SRotation';
import { ATools } from '#core/utils/ATools';
import { ATweenAction } from '#core/utils/ATweenAction';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { isFull } from '../../tips/halos';

export interface BattleHaloComp2 extends Nodes<'battleSet/BattleHaloComp2'> {}

const BREATH_MS = 600;

/** The camps of a formation on a ring, which lights up when all six places are filled. A tap shows the bonus. */
export class BattleHaloComp2 extends AComponent {
  /** Cards by slot, 0 for an empty one. */
  haloHero: readonly number[] = [];
  private isInBattle = false;
  private isAlight = false;

  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  setHalos(cards: readonly number[], isInBattle = false): void {
    this.haloHero = cards;
    this.isInBattle = isInBattle;
    const signs = [this.img_camp0, this.img_camp1, this.img_camp2, this.img_camp3, this.img_camp4, this.img_camp5];
    for (const [place, sign] of signs.entries()) {
      const card = cards[place] ?? 0;
      sign.visible = card > 0;
      if (card) sign.src = PathMgr.getHeroTeamIcon(getHeroTeamByCardId(card));
    }
    const isActive = isFull(cards);
    this.img_ring.src = PathMgr.getRes(`battleSet/${isActive ? 'bs_halo_on' : 'bs_halo'}.png`);
    this.img_light.visible = isActive;
    if (isActive && !this.isAlight) this.light();
  }

  /** Never stopped: while hidden it costs almost nothing. */
  private light(): void {
    this.isAlight = true;
    ATools.setAnchorCenter(this.img_light);
    this.img_light.addScript(SRotation).duration = 12_000;
    ATweenAction.get(this.img_light).next(BREATH_MS).alphaTo(0.55).next(BREATH_MS).alphaTo(1).play(0);
  }

  private onTap(): void {
    R.notifyView(this.isInBattle ? EEvent.HaloSimpleFormationView : EEvent.HaloFormationView, this.haloHero);
  }

  showTeam(team: number): void {
    const { img_team } = this;
    img_team.src = PathMgr.getRes(`jjc/jjc_team_${team}.png`);
    img_team.visible = true;
  }
}
