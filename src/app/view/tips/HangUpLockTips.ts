import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface HangUpLockTips extends Nodes<'tips/HangUpLockTips'> {}

const TEXT_NEEDED_LEVEL = 3000006;
const TEXT_ADVICE = 3000007;

/** Names the level that the idle campaign needs next. */
export class HangUpLockTips extends AView<{ level: number }> {
  protected override onCreate(): void {
    const needed = L.getLanFM(TEXT_NEEDED_LEVEL, this.data.level);
    this.lbl_des.text = `${needed}<br>${TextUtils.setColorString(L.getLan(TEXT_ADVICE), 'ff312d')}`;
  }
}
