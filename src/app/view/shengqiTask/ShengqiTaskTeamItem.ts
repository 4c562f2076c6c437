import { MsgTips } from '#app/components/pop/MsgTips';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { NOT_SET_TEXT } from './schedule';

export interface ShengqiTaskTeamItem extends Nodes<'shengqiTask/ShengqiTaskTeamItem'> {}

/** A small entrance to one camp's levels, for scene files to place. */
export class ShengqiTaskTeamItem extends AComponent {
  private team = 0;

  protected override onCreate(): void {
    this.on('click', this, this.onClick);
  }

  set camp(camp: number) {
    this.team = camp;
    this.img_camp.src = PathMgr.getHeroTeamIcon(camp, true);
  }

  set weekdays(names: readonly string[]) {
    this.lbl_time.text = names.length ? `周${names.join('、')}开启` : NOT_SET_TEXT;
  }

  private onClick(): void {
    if (SuperTaskData.isOpenToday(this.team)) R.notifyView(EEvent.ShengqiTaskSelectView, { team: this.team });
    else MsgTips.tipsError('还未开启');
  }
}
