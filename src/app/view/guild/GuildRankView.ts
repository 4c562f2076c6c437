import { GuildData } from '#app/data/GuildData';
import { GuildModel } from '#app/model/GuildModel';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { GuildListType } from '#enums/guild';
import type { Nodes } from '#generated/nodes';
import { GuildView } from './GuildView';

export interface GuildRankView extends Nodes<'guild/GuildRankView'> {}

/** The ranking of the server's guilds. It opens on the player's own. */
export class GuildRankView extends GuildView {
  protected override onCreate(): void {
    GuildModel.ReqFactionList(GuildListType.Ranking);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.UpdateGuildList]: ({ list }) => {
        this.list.array = list;
        this.list.startAt<(typeof list)[number]>(({ faction }) => GuildData.checkIsMyGuild(faction.id));
      },
    };
  }
}
