import type { ClaimState } from '#app/components/rewards/ClaimButton';
import type { KindRow } from '#app/manager/activity/ActivityDefinition';
import type { Claim } from './ClaimItem';
import { TierPage } from './TierPage';

const ORDER: Record<ClaimState, number> = { ready: 0, unreached: 1, claimed: 2 };

/** Ready ones first and claimed ones last; otherwise the order stays. */
export const readyFirst = (claims: readonly Claim[]): Claim[] =>
  claims.toSorted((a, b) => ORDER[a.state] - ORDER[b.state]);

export const claimedLast = (claims: readonly Claim[]): Claim[] =>
  claims.toSorted((a, b) => Number(a.state === 'claimed') - Number(b.state === 'claimed'));

/** Base of the pages whose rewards the player claims one by one. */
export abstract class ClaimPage<Row extends KindRow> extends TierPage<Row> {
  protected abstract describe(): Claim[];

  protected updateView(): void {
    this.list.update(this.describe());
    this.updateRedPoint();
  }

  override handleMessage(name: string): void {
    super.handleMessage(name);
    this.list.startAt<Claim>(({ state }) => state === 'ready');
  }
}
