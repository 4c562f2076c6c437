import { getHeroIconPath } from '#app/data/hero/cards';
import { sayError } from '#core/common/log';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import type { Skeleton } from '#engine';
import type { Nodes } from '#generated/nodes';
import { shine } from '../icon/lights';

export interface HeroBigIcon extends Nodes<'components/HeroBigIcon'> {}

/** A hero of the player's, as far as the card shows one. */
interface OwnHero {
  cardId: number;
  level: number;
  star: number;
  job: number;
}

interface Shown {
  cardId: number;
  level: number;
  /** What the hero has reached, in place of the card's own. */
  star?: number;
  /** The mark of a job, in place of the camp's. */
  job?: number;
}

/** The star from which heroes glow, and the one that glows most: so the best of a strong roster stand out. */
const GLOWING = 10;
const BRIGHTEST = 15;
const brightnessOf = (stars: number): number => 0.2 + 0.8 * ((stars - GLOWING) / (BRIGHTEST - GLOWING)) ** 2;

/** A hero's portrait as a card. */
export class HeroBigIcon extends AComponent {
  private ask: Skeleton | null = null;
  /** Whether the shown hero glows. */
  private _needSk = false;
  private brightness = 0;

  setHeroData({ cardId, level, star, job }: OwnHero): void {
    this.draw({ cardId, level, star, job });
  }

  setHeroCardId(cardId: number, level = 0): void {
    this.draw({ cardId, level });
  }

  /** The bare ground of a card. */
  setEmpty(): void {
    const { m_BoxMain, img_bg } = this;
    for (const part of m_BoxMain.children) part.visible = part === img_bg;
    this._needSk = false;
    this.light();
  }

  private draw({ cardId, level, star, job }: Shown): void {
    const card = C.HeroCfg[cardId];
    if (!card) {
      sayError('heroCfg == null', cardId);
      this.setEmpty();
      return;
    }
    const { m_BoxMain, img_mask } = this;
    for (const part of m_BoxMain.children) part.visible = part !== img_mask;
    const stars = star ?? card.star;
    const quality = C.HeroStarCfg[stars]?.qua ?? 1;
    this.img_bg.src = PathMgr.getHeroFrame(`hero_bg_${quality}`);
    this.img_frame.src = PathMgr.getHeroFrame(`hero_frame_${quality}`);
    this.img_head.src = PathMgr.getHeroBagItemIcon(getHeroIconPath(card));
    const team = C.HeroBaseCfg[card.heroId]?.team ?? 0;
    this.img_type.src = job ? PathMgr.getHeroJobIcon(job) : PathMgr.getHeroTeamIcon(team);
    this.lbl_lv.text = level || '';
    this.com_star.setData(stars);
    this._needSk = stars >= GLOWING;
    this.brightness = brightnessOf(stars);
    this.light();
  }

  setGray(gray: boolean): void {
    this.m_BoxMain.gray = gray;
    this.light();
  }

  private light(): void {
    this.ask = shine(this, 'card', this.ask, this._needSk && !this.m_BoxMain.gray);
    if (this.ask) this.ask.alpha = this.brightness;
  }
}
