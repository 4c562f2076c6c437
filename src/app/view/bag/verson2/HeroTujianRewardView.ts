import { AlbumState, getHeroTujianReward } from '#app/data/hero/album';
import { HeroModel } from '#app/model/HeroModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { ButtonState } from '#enums/ComEnums';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';

export interface HeroTujianRewardView extends Nodes<'bag/verson2/HeroTujianReward'> {}

const TEXT_COLLECTED = 2310001;
const TEXT_NOT_COLLECTED = 2310002;
const TEXT_CLAIMED = 2310008;

/** The one-time reward of an album card. */
export class HeroTujianRewardView extends AView<{ cardId: number }> {
  override $viewName = 'HeroTujianRewardView';

  protected override onCreate(): void {
    const { cardId } = this.data;
    const state = getHeroTujianReward(cardId);
    const { btn_get, lbl_des } = this;
    this.icon.setItemJSON(C.HeroCfg[cardId]!.reward);
    lbl_des.text = L.getLan(state ? TEXT_COLLECTED : TEXT_NOT_COLLECTED);
    btn_get.visible = state !== undefined;
    if (state === AlbumState.Done) {
      lbl_des.visible = btn_get.mouseEnabled = false;
      btn_get.y -= 40;
      btn_get.lan = TEXT_CLAIMED;
      btn_get.currentState = ButtonState.GraySmall;
      return;
    }
    btn_get.on('click', this, () => {
      HeroModel.HeroMapRewardReq_1250002(cardId);
      this.close();
    });
    // Opened anew before the answer, it still offers the reward.
    this.whenDone(ProtoDef.onHeroMapRewardReq_1250002, () => {
      if (getHeroTujianReward(cardId) === AlbumState.Done) this.close();
    });
  }
}
