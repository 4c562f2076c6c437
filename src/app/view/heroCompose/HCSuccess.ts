import { RewardShowData } from '#app/data/RewardShowData';
import { AView } from '#core/base/AView';
import { SoundUtils } from '#core/utils/SoundUtils';
import type { ProtoDef } from '#enums/ProtoDef';
import { SoundIds } from '#enums/sound';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import { fillCentred } from '../hero/choice/fillCentred';
import { HeroResPreviewItem } from '../hero/choice/HeroResPreviewItem';

export interface HCSuccess extends Nodes<'heroCompose/HCSuccess'> {}

/** A composed hero, and what its materials have returned. */
export class HCSuccess extends AView<Reply<ProtoDef.onHeroCompose>> {
  override $viewName = 'HCSuccess';

  protected override onCreate(): void {
    const {
      heroInfo: [hero],
      costBack,
    } = this.data;
    SoundUtils.play(SoundIds.Sound_1007);
    if (hero) this.icon.setHeroCardId(hero.cardId, hero.level);
    this.height += fillCentred(this.list, costBack, HeroResPreviewItem.SIZE);
  }

  override toDestroy(): void {
    RewardShowData.showHeroComposeRew();
  }
}
