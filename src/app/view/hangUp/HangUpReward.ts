import { HangUpData, PassState } from '#app/data/HangUpData';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import type { NotificationName } from '#core/notifications';
import type { Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import type { HangUpRewardItem, Milestone } from './HangUpRewardItem';
import { passState } from './passRewards';

export interface HangUpReward extends Nodes<'a__hangUp/HangUpReward'> {}

/** Claimable first, claimed last. */
const ORDER = [PassState.Ready, PassState.Ahead, PassState.Claimed];

/** Rewards for having passed stages. */
export class HangUpReward extends AView {
  override $viewName = 'HangUpReward';

  protected override onCreate(): void {
    this.fill();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.getPassReward];
  }
  override handleMessage(): void {
    this.fill();
  }

  private fill(): void {
    const { maxMainLine: frontier, isPass } = HangUpData;
    const [passCp, passLv] = isPass ? [frontier.chap, frontier.level] : HangUpData.getPassString(frontier.id);
    const rows = rowsOf(C.CustomrRewardCfg).map(
      (row): Milestone => ({ ...row, passCp, passLv, state: passState(row) }),
    );
    this.list.update(rows.sort((a, b) => ORDER.indexOf(a.state) - ORDER.indexOf(b.state) || a.cid - b.cid));
  }

  // --- The guide ---------------------------------------------------------------------------

  /** The cell of the first reward that can be claimed. */
  get canGetNode(): HangUpRewardItem | undefined {
    return (this.list.cells as HangUpRewardItem[]).find(({ state }) => state === PassState.Ready);
  }
  get guideTapNode(): Node | undefined {
    return this.canGetNode?.getBtnNode;
  }
  get fingerNode(): Node | undefined {
    return this.guideTapNode;
  }
}
