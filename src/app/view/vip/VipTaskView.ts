import { ViewMgr } from '#core/view/ViewMgr';
import type { Node } from '#engine';
import type { Nodes } from '#generated/nodes';
import { VipTaskBoard } from './VipTaskBoard';

export interface VipTaskView extends Nodes<'vip/VipTaskView'> {}

/** Up to this many tasks fit into two rows, and the window is one row shorter. */
const FEW_TASKS = 4;
const HEIGHT = { few: 840, many: 1000 };

/** The VIP tasks as a pop-up. */
export class VipTaskView extends VipTaskBoard {
  override $viewName = 'VipTaskView';

  protected override onCreate(): void {
    super.onCreate();
    this.btn_close.on('click', this, this.close);
  }

  /** The guide points at this. */
  get closeNode(): Node {
    return this.btn_close;
  }

  /** A guide that a task starts first leads back, which here is the close button. */
  override getGuideNode(path: string): ReturnType<VipTaskBoard['getGuideNode']> {
    return super.getGuideNode(path === 'return' ? 'closeNode' : path);
  }

  protected override showTasks(): void {
    super.showTasks();
    const height = this.list_task.array.length > FEW_TASKS ? HEIGHT.many : HEIGHT.few;
    if (height === this.height) return;
    this.height = height;
    ViewMgr.resize(this);
  }
}
