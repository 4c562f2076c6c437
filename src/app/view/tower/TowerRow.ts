import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { type Node, Skeleton } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface TowerRow extends Omit<Nodes<'tower/TowerEternityItem'>, 'box_star'> {}

/** The roof and the fillers below the first floor have no level. */
export interface Floor {
  level?: number;
}

/** Shows and loops a skeleton, or hides and stops it. */
export function loopWhile(skeleton: Skeleton, isOn: boolean): void {
  if (isOn) skeleton.play('1', true);
  else skeleton.stop();
  skeleton.visible = isOn;
}

export function addEffect(parent: Node, name: string): Skeleton {
  const skeleton = parent.addChild(new Skeleton(PathMgr.getDragonbone(`tower/${name}`, false)));
  skeleton.visible = false;
  return skeleton;
}

/** What the rows of both towers share: door, lights and number. */
export abstract class TowerRow extends ItemBox<Floor> {
  protected abstract readonly doorLightName: string;
  private lamps!: Skeleton;
  private doorLight!: Skeleton;

  /** The highest cleared level of the tower. */
  protected abstract get cleared(): number;
  protected abstract onTap(level: number): void;

  /** 0 for a row without one. */
  protected get level(): number {
    return this.itemData?.level ?? 0;
  }

  protected get isReached(): boolean {
    return this.level > 0 && this.level <= this.cleared + 1;
  }

  get isCanFigth(): boolean {
    return this.level === this.cleared + 1;
  }

  /** The guide points at this. */
  get fightNode(): Node {
    return this.guideNode;
  }

  protected override onCreate(): void {
    this.lamps = addEffect(this.box_effects, 'WuJinZhiTa');
    this.doorLight = addEffect(this.box_effects, this.doorLightName);
    this.on('click', this, () => this.level && this.onTap(this.level));
  }

  protected override dataChanged(): void {
    this.img_door.visible = !this.isReached;
    this.img_name.visible = this.level > 0;
    this.lbl_level.text = this.level;
    loopWhile(this.lamps, this.isReached);
    loopWhile(this.doorLight, this.isCanFigth);
  }
}
