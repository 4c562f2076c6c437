import { HeroIcon, type HeroIconData } from '#app/components/extend/HeroIcon';
import { getStarByCardId } from '#app/data/hero/cards';
import type { AView } from '#core/base/AView';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { covers, type Node, type Point, type Pointer, TAP_SLACK } from '#engine';

const SIZE = 0.85;

export interface Places {
  /** The places, and who stands in each. */
  readonly places: readonly Node[];
  heroAt(slot: number): HeroIconData | undefined;
  onTapped(slot: number): void;
  onMoved(from: number, to: number): void;
}

/** Drags heroes between the places of a formation, and takes a tapped one out. */
export class PlaceDrag {
  private icon: HeroIcon | null = null;
  private from = -1;
  private start: Point = { x: 0, y: 0 };
  private isMoved = false;

  /**
   * `area` lies under the places. The dragged hero is drawn on top of the whole screen. A drag that ends within `tapSlack`
   * of its start is a tap.
   */
  constructor(
    private readonly view: AView & Places,
    private readonly area: Node,
    private readonly tapSlack = TAP_SLACK,
  ) {
    area.on('down', this, this.onDown);
  }

  private slotAt(point: Point): number {
    return this.view.places.findIndex(place => covers(place, point));
  }

  private onDown(pointer: Pointer): void {
    const slot = this.slotAt(pointer);
    const hero = this.view.heroAt(slot);
    // The lens over a place is not for dragging.
    if (!hero || pointer.target !== this.area) return;
    this.end();
    this.from = slot;
    this.start = { x: pointer.x, y: pointer.y };
    this.isMoved = false;
    this.icon ??= this.makeIcon();
    this.icon.setData({ ...hero, star: getStarByCardId(hero.cardId ?? 0) });
    const { stage } = R.app;
    stage.on('move', this, this.onMove);
    stage.on('up', this, this.onUp);
    // The pointer has left the stage, or another finger has taken over.
    stage.on('out', this, this.end);
  }

  private makeIcon(): HeroIcon {
    const icon = this.view.addChild(new HeroIcon());
    ATools.setAnchorCenter(icon);
    icon.setScale(SIZE);
    icon.mouseEnabled = false;
    icon.visible = false;
    return icon;
  }

  private onMove({ x, y }: Pointer): void {
    const to = this.view.fromStage(x, y);
    this.icon!.moveTo(to.x, to.y);
    this.icon!.visible = true;
    this.isMoved = true;
  }

  private onUp(pointer: Pointer): void {
    const { from, start, isMoved, view, tapSlack } = this;
    this.end();
    if (view.destroyed) return;
    const to = this.slotAt(pointer);
    // A tap does nothing while the guide wants a hero to be moved.
    const isGuided = ports.guide.asks('movedHero');
    const isNear = Math.abs(pointer.x - start.x) <= tapSlack && Math.abs(pointer.y - start.y) <= tapSlack;
    if (to === from) {
      if (!isGuided && (isNear || !isMoved)) view.onTapped(from);
    } else if (to >= 0 && (isMoved || !isGuided)) {
      view.onMoved(from, to);
      if (isGuided) view.doGuideStep('next');
    }
  }

  private end(): void {
    const { stage } = R.app;
    stage.off('move', this, this.onMove);
    stage.off('up', this, this.onUp);
    stage.off('out', this, this.end);
    if (this.icon) this.icon.visible = false;
  }
}
