import { Script } from '#engine';

/** Where altars and pedestals stand in the pictures, as a share of their height from the top. */
const FLOOR = 0.64;

/**
 * Enlarges a background as far as its parent is taller, and cuts it off at the sides. It grows from the edge or middle
 * that it is tied to; on the lower edge from the floor, so that pedestals stay beneath what stands on them.
 */
export class CoverParent extends Script {
  override onAwake(): void {
    this.owner.parent!.on('resize', this, this.cover);
    this.owner.on('resize', this, this.cover);
    this.cover();
  }

  private cover(): void {
    const { owner } = this;
    const { parent, width, height, top, centerY } = owner;
    const missing = Math.max(0, parent!.height - height);
    const isOnFloor = top === null && centerY === null;
    const zoom = 1 + missing / (isOnFloor ? FLOOR * height : height);
    owner.anchor(0.5, isOnFloor ? FLOOR : top === null ? 0.5 : 0);
    // Entrances animate the scale. The zoom is free for this, but taps don't know of it.
    owner.zoom = zoom;
    const { pivotX, pivotY } = owner;
    owner.hitArea = { x: pivotX * (1 - zoom), y: pivotY * (1 - zoom), width: width * zoom, height: height * zoom };
  }
}
