import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EMineGameType } from '#enums/MineEnums';
import type { Nodes } from '#generated/nodes';

export interface MineEnterItem extends Nodes<'mine/MineEnterItem'> {}

const DAYS: Partial<Record<string, string>> = {
  SUN: '日',
  MON: '一',
  TUE: '二',
  WED: '三',
  THU: '四',
  FRI: '五',
  SAT: '六',
};
const COLOURS: Partial<Record<number, string>> = {
  [EMineGameType.SingleMine]: '#f9b46a',
  [EMineGameType.TeamMine]: '#749af9',
};

/** The card of a mode. */
export class MineEnterItem extends AComponent {
  setConifg({ id, actBeginCron }: { id: number; actBeginCron: string }): void {
    const week = TimeUtils.getTimeByStrValue(actBeginCron).week ?? [];
    const days = week.flatMap(name => (DAYS[name] ? `周${DAYS[name]}` : []));
    this.img_bg.src = PathMgr.getAImages(`mine/mine_ItemBg${id}.png`);
    this.lbl_days.color = COLOURS[id] ?? '#FFFFFF';
    this.lbl_days.text = `开启时间:${days.join(',')}`;
  }
}
