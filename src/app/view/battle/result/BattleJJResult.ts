import type { BattleRole } from '#app/battle/report/looks';
import { JJCCrossData } from '#app/data/JJCCrossData';
import { JJCData } from '#app/data/JJCData';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTimeData } from '#app/data/JJCTimeData';
import { RoleData } from '#app/data/RoleData';
import { AComponent } from '#core/component/AComponent';
import type { Label } from '#engine';
import { BattleType } from '#enums/battle';
import { HeadClickType } from '#enums/common';
import type { Nodes } from '#generated/nodes';

export interface BattleJJResult extends Nodes<'a__battle/BattleJJResult'> {}

/** The score change of one player or team in an arena fight. */
interface ArenaPoint {
  rid: number | string;
  /** The change. */
  point: number;
  currPoint: number;
}

/** The points of the last fight, by fight type. */
const POINTS: Partial<Record<number, () => ArenaPoint[] | undefined>> = {
  [BattleType.ARENA_DEFENCE1]: () => JJCData.points,
  [BattleType.ARENA_DEFENCE3]: () => JJCCrossData.points,
  [BattleType.ARENA_TIME]: () => JJCTimeData.points,
  [BattleType.ARENA_TEAM]: () => JJCTeamData.points,
};

const ownId = (fightType: number): unknown => (fightType === BattleType.ARENA_TEAM ? JJCTeamData.teamId : RoleData.rid);

const GAIN = '#5dd035';
const LOSS = '#f43d29';
function showChange(label: Label, change: number): void {
  label.text = `(${change < 0 ? '' : '+'}${change})`;
  label.color = change < 0 ? LOSS : GAIN;
}

/** Two players of an arena, and what the fight did to their scores. */
export class BattleJJResult extends AComponent {
  setData(myRole: BattleRole, beRole: BattleRole, isShowScore: boolean, battleType: number): void {
    const { versus } = this;
    versus.setData(myRole, beRole);
    versus.head_my.cusClick = HeadClickType.NONE;
    const points = POINTS[battleType]?.();
    if (isShowScore && points && points.length > 1) this.showScores(points, ownId(battleType));
    // A later result must not show them again.
    JJCData.points = [];
    JJCCrossData.points = [];
    JJCTimeData.points = [];
    JJCTeamData.points = [];
  }

  private showScores([first, second]: ArenaPoint[], own: unknown): void {
    const [mine, other] = Number(first.rid) === Number(own) ? [first, second] : [second, first];
    this.lbl_myScore.text = mine.currPoint;
    this.lbl_beScore.text = other.currPoint;
    showChange(this.lbl_myChange, mine.point);
    showChange(this.lbl_beChange, other.point);
    this.box_myScore.visible = this.box_beScore.visible = true;
  }
}
