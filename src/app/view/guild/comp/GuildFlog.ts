import { GuildData } from '#app/data/GuildData';
import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface GuildFlog extends Nodes<'guild/comp/GuildFlog'> {}

/** A guild's flag, with or without its frame. */
export class GuildFlog extends AComponent {
  flogId = 0;

  /** Without an id the picture is emptied, and `flogId` stays. */
  setFlog(flagId?: number): void {
    const { img_flog, img_frame } = this;
    img_flog.src = flagId ? GuildData.getGuildFlogPath(flagId) : '';
    if (!flagId) return;
    this.flogId = flagId;
    img_frame.visible = true;
  }

  /** The flag without its frame. */
  setFlogIcon(flagId?: number): void {
    this.setFlog(flagId);
    this.img_frame.visible = false;
  }
}
