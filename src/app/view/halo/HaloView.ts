import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';

export interface HaloView extends Nodes<'halo/HaloView'> {}

const CAMP = 1;
const JOB = 2;
const TABS = [
  { type: CAMP, name: '阵营光环' },
  { type: JOB, name: '职业光环' },
];

/** A frame for the camp and job halos. No table fills its lists. */
export class HaloView extends AView {
  override $viewName = 'HaloView';

  protected override onCreate(): void {
    this.tab_list.array = TABS;
    this.tab_list.selectHandler = index => this.showTab(TABS[index].type);
    this.tab_list.selectedIndex = 0;
    this.img_close.on('click', this, this.close);
  }

  private showTab(type: number): void {
    this.campList.visible = type === CAMP;
    this.careerList.visible = type === JOB;
    this.box_active.visible = type === CAMP || type === JOB;
    this.box_des.visible = !this.box_active.visible;
  }
}
