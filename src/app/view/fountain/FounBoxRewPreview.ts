import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { FountainSetting } from '#enums/fountain';
import type { Nodes } from '#generated/nodes';

export interface FounBoxRewPreview extends Nodes<'fountain/FounBoxRewPreview'> {}

const TEXT_OPENS_AT = 1130017;

export class FounBoxRewPreview extends AView {
  protected override onCreate(): void {
    this.lbl_tips.text = L.getLanFM(TEXT_OPENS_AT, setting(FountainSetting.BoxProgress));
  }
}
