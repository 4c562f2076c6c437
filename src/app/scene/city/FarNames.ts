import { type Label, Node } from '#engine';
import type { CityBuilding } from './CityBuilding';

/**
 * The name plates of the buildings on the hills. The hills scroll more slowly than the town, whose buildings pass in
 * front of them, so these plates are drawn above the town and take taps themselves.
 */
export class FarNames extends Node {
  /** Each holder stands on its building's upper left corner. */
  private readonly holders = new Map<CityBuilding, Node>();

  add(building: CityBuilding): void {
    const holder = this.addChild(new Node());
    holder.addChild(building.name_bg).on('click', building, building.open);
    holder.addChild(building.lbl_name);
    this.holders.set(building, holder);
    this.follow();
  }

  /** Adds another text of a building, in the building's own coordinates. */
  addText(building: CityBuilding, text: Label): Label {
    return this.holders.get(building)!.addChild(text);
  }

  /** Call after the hills have moved. */
  follow(): void {
    for (const [{ parent, x, y, pivotX, pivotY }, holder] of this.holders) {
      const onStage = parent!.toStage(x - pivotX, y - pivotY);
      const corner = this.fromStage(onStage.x, onStage.y);
      holder.moveTo(corner.x, corner.y);
    }
  }
}
