import { BaseList } from '../base/BaseList';
import { type RewardTier, RewardTierRow } from './RewardTierRow';

const ORDER = { ready: 0, unreached: 1, claimed: 2 };
const orderOf = ({ state = 'unreached' }: RewardTier): number => ORDER[state];

/** Goals with their rewards. Rows take the list's width. Events: `tierClaim` and `tierUnreached`. */
export class RewardTierList extends BaseList {
  /** The caption of unreached tiers' buttons, where they lead somewhere: see `ClaimButton`. */
  goText = '';

  constructor() {
    super();
    this.gapY = 8;
  }

  protected override onAwake(): void {
    this.cell = () => this.makeRow();
  }

  /** Ready tiers come first and claimed ones last; otherwise the order stays. The list does not scroll. */
  show(tiers: readonly RewardTier[]): void {
    this.update([...tiers].sort((a, b) => orderOf(a) - orderOf(b)));
  }

  private makeRow(): RewardTierRow {
    const row = new RewardTierRow();
    row.width = this.width;
    row.btn_claim.goText = this.goText;
    for (const event of ['tierClaim', 'tierUnreached'] as const) row.on(event, this, tier => this.emit(event, tier));
    return row;
  }
}
