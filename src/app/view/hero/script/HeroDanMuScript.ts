import { TeamNoticeItem } from '#app/view/team/TeamNoticeItem';
import { GameConst } from '#client/GameConst';
import { R } from '#core/R';
import { clamp, Node, Pool, Script } from '#engine';

const POOL = 'TeamNoticeItem';
const LANES = 6;
const LANE_HEIGHT = 50;
const TOP = 200;
const TOP_WITH_NOTCH = 260;
/** The pages have buttons at both edges, which the lines leave free. */
const SIDE_ROOM = 90;
const PIXELS_PER_FRAME = 3;
/** A line fades over this distance, once it has reached the left buttons. */
const FADE_DISTANCE = 150;

/** The display of bullet comments, on the top layer: lines run from right to left in six lanes. */
export class HeroDanMuScript extends Script {
  private box: Node | null = null;
  /** The line that entered each lane last. */
  private lanes: (Node | undefined)[] = [];
  private lastLane = -1;

  updateChat2(text: string): void {
    const line = Pool.take(POOL, () => new TeamNoticeItem());
    this.lines.addChild(line).setInfo2({ chatData: text });
    line.alpha = 1;
    const { width, height } = R.app.stage;
    this.lines.clipRect = { x: SIDE_ROOM, y: 0, width: width - 2 * SIDE_ROOM, height };
    const lane = this.chooseLane();
    this.lanes[lane] = line;
    this.lastLane = lane;
    line.moveTo(width, (GameConst.isIphoneX ? TOP_WITH_NOTCH : TOP) + LANE_HEIGHT * lane);
  }

  clearHeroDanMu(): void {
    for (const line of [...(this.box?.children ?? [])]) Pool.give(POOL, line);
    this.lanes = [];
    this.lastLane = -1;
  }

  setHeroDanMuVisible(visible: boolean): void {
    this.lines.visible = visible;
  }

  private get lines(): Node {
    this.box ??= this.owner.addChild(Object.assign(new Node(), { mouseEnabled: false }));
    return this.box;
  }

  /** The next lane whose last line has fully entered the screen, else the one used last. */
  private chooseLane(): number {
    for (let step = 1; step < LANES; step++) {
      const lane = (this.lastLane + step) % LANES;
      const line = this.lanes[lane];
      if (!line || line.x + line.width <= R.app.stage.width) return lane;
    }
    return this.lastLane;
  }

  override onUpdate(): void {
    for (const line of [...(this.box?.children ?? [])]) {
      line.x -= PIXELS_PER_FRAME;
      line.alpha = clamp(0, 1, 1 - (SIDE_ROOM - line.x) / FADE_DISTANCE);
      if (line.x + line.width > 0) continue;
      this.lanes = this.lanes.map(last => (last === line ? undefined : last));
      Pool.give(POOL, line);
    }
  }

  override onDestroy(): void {
    this.box?.destroy();
    this.box = null;
  }
}
