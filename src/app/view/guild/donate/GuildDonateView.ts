import { GuildData } from '#app/data/GuildData';
import { GuildModel } from '#app/model/GuildModel';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildDonateView extends Nodes<'guild/donate/GuildDonateView'> {}

const TEXT_LEVEL = 5000093;
const TEXT_TOP_LEVEL = 5000263;

/** The guild's level and experience, and the three kinds of donation. */
export class GuildDonateView extends GuildView {
  protected override onCreate(): void {
    GuildModel.ReqDonateInfo();
    GuildData.markDonateSeen();
    R.notifyView(EEvent.UpdateGuildRedPoint);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveDonateInfo]: state => {
        for (const [i, box] of [this.box_1, this.box_2, this.box_3].entries()) {
          const row = C.SociatyDonateCfg[i + 1];
          box.visible = Boolean(row);
          if (row) box.show(row, state.type);
        }
        this.showLevel(state);
      },
    };
  }

  private showLevel({ level, exp }: Reply<ProtoDef.DonateInfoReq>): void {
    const { bar } = this;
    const isTop = level >= GuildData.getMaxLv();
    this.lbl_level.text = L.getLanFM(TEXT_LEVEL, level);
    bar.max = C.SociatyUpCfg[level]?.upNum || 1;
    bar.value = isTop ? bar.max : exp;
    bar.setText(isTop ? L.getLan(TEXT_TOP_LEVEL) : `${exp}/ ${bar.max}`);
  }
}
