import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface SignRule extends Nodes<'tips/SignRule'> {}

const TEXT_RULES = 1850003;

export class SignRule extends AView {
  protected override onCreate(): void {
    this.m_pLbl.text = L.getLan(TEXT_RULES);
  }
}
