import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';

export interface VipExchange extends Nodes<'vip/VipExchange'> {}

/** A layout without behaviour, which nothing opens: VIP experience cannot be exchanged for diamonds. */
export class VipExchange extends AView {}
