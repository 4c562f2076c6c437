import { SuperTaskData } from '#app/data/SuperTaskData';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import { RelicLevelState } from '#enums/trials';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { fightsLeftText, offerFight } from './buyFight';

export interface ShengqiTaskSelectView extends Nodes<'shengqiTask/ShengqiTaskSelectView'> {}

/** By camp, from 1. */
const HINTS = [2201071, 2201072, 2201073, 2201074, 2201075, 2201076];

/** The levels of one camp's relic challenge. */
export class ShengqiTaskSelectView extends AView<{ team: number }> {
  private levels: Cfg<'HalidomChallengeCfg'>[] = [];

  protected override onCreate(): void {
    const { team } = this.data;
    const hint = HINTS[team - 1];
    this.lbl_hint.visible = this.img_banner.visible = hint !== undefined;
    if (hint) {
      this.lbl_hint.text = L.getLan(hint);
      this.img_banner.src = PathMgr.getUnRes(`shengWu/banner_${team}.png`);
    }
    this.levels = rowsOf(C.HalidomChallengeCfg).filter(({ type }) => type === team);
    this.list.array = this.levels;
    this.scrollToNext();
    this.lbl_count.text = fightsLeftText();
    this.btn_add.on('click', this, offerFight);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.ShengqiTaskCountUpdate, EEvent.ShengqiTaskStatusUpdate];
  }

  override handleMessage(name: string): void {
    this.onRefresh();
    if (name === EEvent.ShengqiTaskStatusUpdate) this.scrollToNext();
  }

  override onRefresh(): void {
    this.lbl_count.text = fightsLeftText();
    this.list.redraw();
  }

  /** The last cleared level comes first, above the one to challenge next. */
  private scrollToNext(): void {
    const isSweepable = ({ id }: Cfg<'HalidomChallengeCfg'>) =>
      SuperTaskData.getLvStatus(id) === RelicLevelState.Sweepable;
    this.list.scrollTo(Math.max(0, this.levels.findLastIndex(isSweepable)));
  }
}
