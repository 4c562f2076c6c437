import { VipTaskBoard } from './VipTaskBoard';

/** A row of two tasks and the gap below it. */
const ROW_HEIGHT = 150;
const GROUP_BOTTOM = 6;

/** The VIP tasks as a tab of the activity window. */
export class VipTaskPage extends VipTaskBoard {
  protected override onCreate(): void {
    super.onCreate();
    this.list_task.on('resize', this, this.placeGroup);
  }

  protected override showTasks(): void {
    super.showTasks();
    this.placeGroup();
  }

  /** On a tall screen the group's reward follows the last task instead of leaving a gap. */
  private placeGroup(): void {
    const { height, array } = this.list_task;
    const rows = Math.max(1, Math.ceil(array.length / 2));
    this.box_group.bottom = GROUP_BOTTOM + Math.max(0, height - rows * ROW_HEIGHT);
  }
}
