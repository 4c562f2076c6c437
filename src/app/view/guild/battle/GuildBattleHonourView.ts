import { GuildWarModel } from '#app/model/GuildWarModel';
import { AUtils } from '#app/utils/AUtils';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildBattleHonourView extends Nodes<'guild/battle/GuildBattleHonourView'> {}

const TEXT_SEASON = 5000227;
const TEXT_NO_SEASON = 5000249;

const LATEST_SEASON = 0;

/** The three best guilds of each past season. */
export class GuildBattleHonourView extends GuildView {
  private season = 0;
  private lastSeason = 1;

  protected override onCreate(): void {
    this.showBack();
    this.btn_left.on('click', this, () => GuildWarModel.ReqBattleHonour(this.season - 1));
    this.btn_right.on('click', this, () => GuildWarModel.ReqBattleHonour(this.season + 1));
    for (const [i, place] of this.places.entries()) place.setPlace(i + 1);
    GuildWarModel.ReqBattleHonour(LATEST_SEASON);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveBattleHonour]: ({ stage, maxStage, honour }) => {
        this.season = stage;
        this.lastSeason = Math.max(this.lastSeason, maxStage);
        this.btn_left.visible = stage > 1;
        this.btn_right.visible = maxStage > 0 && stage < this.lastSeason;
        this.lbl_season.text = stage ? L.getLanFM(TEXT_SEASON, AUtils.getCapInt(stage)) : L.getLan(TEXT_NO_SEASON);
        for (const [i, place] of this.places.entries()) place.setData(honour.find(({ rank }) => rank === i + 1));
      },
    };
  }

  private get places() {
    return [this.com_place1, this.com_place2, this.com_place3];
  }
}
