import { HeroStarComp } from '#app/components/extend/HeroStarComp';
import { ASkeleton } from '#app/components/model/ASkeleton';
import { getHeroIconPath, getStarByCardId } from '#app/data/hero/cards';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { Node, type Point, Skeleton } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { onceAt } from './onceAt';

const WIDTH = 134;
const HEIGHT = 178;
const STARS_Y = 46;
/** A card that is no lucky prize gets a smaller light with so many stars. */
const GOOD_STAR = 4;

/** One card of a summon's result. It is hidden until it is dealt. */
export class HeroCard extends ASkeleton {
  constructor(
    readonly cardId: number,
    readonly isLucky: boolean,
    { x, y }: Point,
  ) {
    super();
    this.moveTo(x, y);
    this.visible = false;
  }

  loadFace(done: () => void): void {
    const card = C.HeroCfg[this.cardId];
    const quality = C.HeroStarCfg[this.star]?.qua ?? 0;
    this.setPicture('KaKuang', PathMgr.getHeroFrame(`hero_bg_${quality}`));
    this.setPicture('0', PathMgr.getHeroFrame(`hero_frame_${quality}`));
    this.setPicture('ZY', PathMgr.getHeroTeamIcon(C.HeroBaseCfg[card?.heroId ?? 0]?.team ?? 0));
    this.setPicture('Guai', PathMgr.getHeroBagItemIcon(getHeroIconPath(card)));
    this.load(PathMgr.getDragonbone('chouka/ChouKa', false), done);
  }

  deal(done: () => void): void {
    this.visible = true;
    onceAt(this, 'eff1', done);
    this.play('1');
  }

  /** `present` runs within a lucky card's turn, when its hero is to be shown. */
  turn(present: () => void, done: () => void): void {
    if (this.isLucky) onceAt(this, 'turnEff', present);
    onceAt(this, this.isLucky ? 'turnOver' : 'ani2Over', () => {
      this.showTurned();
      done();
    });
    this.play(this.isLucky ? '3' : '2');
  }

  private get star(): number {
    return getStarByCardId(this.cardId);
  }

  private showTurned(): void {
    const box = this.parent!;
    const stars = this.addChild(new HeroStarComp());
    stars.setData(this.star);
    stars.moveTo(-stars.width / 2, STARS_Y);

    const tapArea = box.addChild(new Node().resize(WIDTH, HEIGHT).moveTo(this.x - WIDTH / 2, this.y - HEIGHT / 2));
    tapArea.name = 'card';
    tapArea.on('click', this, () => R.notifyView(EEvent.HeroPreviewWindowView, { cardId: this.cardId, level: 1 }));

    if (!this.isLucky && this.star !== GOOD_STAR) return;
    const light = new Skeleton(PathMgr.getDragonbone(`LightEff/LightEff${this.isLucky ? '' : 2}`, false));
    box.addChildAt(light, 0).moveTo(this.x, this.y).play('1', true);
  }
}
