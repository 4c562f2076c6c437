import { ItemData } from '#app/data/ItemData';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { CampCheckState } from '#enums/trials';
import type { Nodes } from '#generated/nodes';
import type { SuperTeamSelectItem } from './SuperTeamSelectItem';

export interface SuperTeamSelectView extends Nodes<'superTask/SuperTeamSelectView'> {}

/** The checks of the chosen camp. */
export class SuperTeamSelectView extends AView {
  override $viewName = 'SuperTeamSelectView';
  private readonly campType = SuperTaskData.campType;
  /** The list has gone to this check. */
  private firstSweep = -1;

  protected override onCreate(): void {
    const camp = this.campType + 1;
    this.img_banner.src = PathMgr.getUnRes(`superTask/banner_${camp}.png`);
    this.lbl_hint.text = `只有${ItemData.getTeamName(camp)}阵营的英雄可以出战`;
    this.onRefresh();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.SuperChallengeResp];
  }

  override handleMessage(): void {
    if (SuperTaskData.roadType === EFuncType.TeamTask) this.showChecks();
  }

  /** The guide points at this. */
  get fightNode(): Node | undefined {
    const cells = this.list.cells as SuperTeamSelectItem[];
    return cells.find(({ itemData }) => itemData?.state === CampCheckState.Open)?.fightNode;
  }

  /** A reward's card may have led the player to another camp or trial. */
  override onRefresh(): void {
    SuperTaskData.roadType = EFuncType.TeamTask;
    SuperTaskData.campType = this.campType;
    this.showChecks();
  }

  private showChecks(): void {
    const checks = SuperTaskData.getChecksCfg();
    const firstSweep = checks.findIndex(({ state }) => state === CampCheckState.Sweepable);
    this.list.update([...checks]);
    if (firstSweep >= 0 && firstSweep !== this.firstSweep) this.list.scrollTo(firstSweep);
    this.firstSweep = firstSweep;
  }
}
