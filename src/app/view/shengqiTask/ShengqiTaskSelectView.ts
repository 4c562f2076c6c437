import { C, rowsOf } from '#app/config/C';
import { L } from '#app/config/L';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { AView } from '#core/base/AView';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import { RelicLevelState } from '#enums/trials';
import type { Nodes } from '#generated/nodes';
import { fightsLeftText, offerFight } from './buyFight';

export interface ShengqiTaskSelectView extends Nodes<'shengqiTask/ShengqiTaskSelectView'> {}

/** By camp, from 1. */
const HINTS = [2201071, 2201072, 2201073, 2201074, 2201075, 2201076];

/** The levels of one camp's relic challenge. */
export class ShengqiTaskSelectView extends AView<{ team: number }> {
  protected override onCreate(): void {
    const { team } = this.viewInfo!.data!;
    const hint = HINTS[team - 1];
    this.lbl_hint.visible = this.img_banner.visible = hint !== undefined;
    if (hint) {
      this.lbl_hint.text = L.getLan(hint);
      this.img_banner.src = PathMgr.getUnRes(`shengWu/banner_${team}.png`);
    }
    const levels = rowsOf(C.HalidomChallengeCfg).filter(({ type }) => type === team);
    const lastSweep = levels.findLastIndex(({ id }) => SuperTaskData.getLvStatus(id) === RelicLevelState.Sweepable);
    this.list.array = levels;
    this.list.scrollTo(Math.max(0, lastSweep));
    this.lbl_count.text = fightsLeftText();
    this.btn_add.on('click', this, offerFight);
  }

  override getObservers(): string[] {
    return [EEvent.ShengqiTaskCountUpdate, EEvent.ShengqiTaskStatusUpdate, EEvent.ShengqiTaskUpdate];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.ShengqiTaskStatusUpdate) this.list.redraw();
    else this.lbl_count.text = fightsLeftText();
  }
}
