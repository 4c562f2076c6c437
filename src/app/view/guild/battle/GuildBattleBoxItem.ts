import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildWarData } from '#app/data/guild/GuildWarData';
import { GuildWarModel } from '#app/model/GuildWarModel';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface GuildBattleBoxItem extends Nodes<'guild/battle/GuildBattleBoxItem'> {}

export interface BoxPlace {
  /** From 1. */
  place: number;
  league: number;
}

const TEXT_OPENED_ONE = 5000201;
const TEXT_LEAGUE_TOO_LOW = 5000204;

export class GuildBattleBoxItem extends ItemBox<BoxPlace> {
  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    const { place, league } = this.item;
    const opened = GuildWarData.getBoxInfo(league, place);
    this.img_box.visible = !opened;
    this.img_box.src = PathMgr.getRes(`guild/battle/battle_box${GuildWarData.grade < league ? '3_lock' : '2'}.png`);
    this.box_open.visible = opened !== undefined;
    if (!opened) return;
    this.rewards.show(C.SociatyBattleBodCfg[opened.id]?.battleBoxReward.slice(0, 1) ?? []);
    this.lbl_name.text = opened.rname;
  }

  private onTap(): void {
    const { place, league } = this.item;
    if (GuildWarData.getRoleGetBoxByType(league)) MsgTips.tipsError2Tag(TEXT_OPENED_ONE);
    else if (GuildWarData.grade < league) MsgTips.tipsError2Tag(TEXT_LEAGUE_TOO_LOW);
    else if (!GuildWarData.getBoxInfo(league, place)) GuildWarModel.ReqBattleBoxOpen(place, league);
  }
}
