import { PathMgr } from '#core/utils/PathMgr';
import { Image, Label, Node } from '#engine';

const SIZE = 28;

/** A buff, and how often a fighter has it. */
export class BattleBuffIcon extends Node {
  private readonly count = new Label();

  constructor(
    /** The buff that brought it. Others may share it. */
    readonly buffId: number,
    readonly buffIcon: string,
  ) {
    super();
    this.resize(SIZE, SIZE);
    this.addChild(new Image(PathMgr.getBuffIcon(buffIcon)));
    Object.assign(this.count, { fontSize: 16, stroke: 2.4, strokeColor: '#0b0d20', right: -2, bottom: -4 });
    this.addChild(this.count);
  }

  get buffNum(): number {
    return Number(this.count.text);
  }
  set buffNum(count: number) {
    this.count.text = count;
  }
}
