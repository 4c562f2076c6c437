import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildData } from '#app/data/GuildData';
import { getHeroTeamByCardId } from '#app/data/hero/cards';
import { HeroModel } from '#app/model/HeroModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { ChatType } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';

export interface HeroShareView extends Nodes<'hero/HeroShare'> {}

const TEXT_SHARED = 1400034;
const TEXT_NO_GUILD = 1830011;
const FOOT = 30;

/** Posts one of the player's heroes to the world or the guild chat. */
export class HeroShareView extends AView<{ cardId: number; id: number }> {
  override $viewName = 'HeroShareView';

  protected override onCreate(): void {
    const { btn_world, btn_guild } = this;
    this.icon.setHeroCardId(this.data.cardId);
    this.img_hall.src = PathMgr.getHeroHall(getHeroTeamByCardId(this.data.cardId));
    btn_guild.visible = GuildData.hasGuild();
    const last = btn_guild.visible ? btn_guild : btn_world;
    this.height = last.y + last.height + FOOT;
    this.closeWhenOwnDone(ProtoDef.onHeroShareReq_1241027);
    btn_world.on('click', this, () => this.share(ChatType.World, EFuncType.WorldChatSend));
    btn_guild.on('click', this, () => {
      if (GuildData.hasGuild()) this.share(ChatType.Faction, EFuncType.FactionChat);
      else MsgTips.tipsError2Tag(TEXT_NO_GUILD);
    });
  }

  private share(channel: ChatType, needed: EFuncType): void {
    if (FuncUtils.FuncOpen(needed, true)) HeroModel.HeroShareReq_1241027(this.data.id, channel);
  }

  override getObservers(): NotificationName[] {
    return [HeroNav.hero_1241027];
  }
  override handleMessage(): void {
    MsgTips.tipsInfo2Tag(TEXT_SHARED);
  }
}
