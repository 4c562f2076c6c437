import { setEnabled } from '#app/components/base/setEnabled';
import type { HeroIcon } from '#app/components/extend/HeroIcon';
import { showHead } from '#app/components/extend/playerRow';
import { ChatData } from '#app/data/ChatData';
import { FriendData } from '#app/data/FriendData';
import { GuildData } from '#app/data/GuildData';
import { RoleData } from '#app/data/RoleData';
import { FriendModel } from '#app/model/FriendModel';
import { RoleSetModel } from '#app/model/RoleSetModel';
import { TextUtils } from '#app/utils/TextUtils';
import { HeroDetails } from '#app/view/role/HeroDetails';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { GuildHandleViewFrom } from '#enums/guild';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { GFactoinMember } from '#formats/messages/guild';
import type { ArenaHeroEntityInfo } from '#formats/messages/shared';
import type { Nodes } from '#generated/nodes';
import { ask, ensure } from '../checks';
import { GuildView } from '../GuildView';
import { actionsFor, type MemberAction } from './memberActions';

export interface GuildHandleView extends Nodes<'guild/tips/GuildHandleView'> {}

const TEXT_ON_BLACK_LIST = 1820060;

type Profile = Reply<ProtoDef.onOtherPlayerInfoReq>;

/** A member's card. From the homepage it offers the chat; from the management page, what the posts allow. */
export class GuildHandleView extends GuildView<{ fromView: GuildHandleViewFrom; roleInfo: GFactoinMember }> {
  private member!: GFactoinMember;
  private profile?: Profile;
  private readonly details = new HeroDetails();

  protected override onCreate(): void {
    const { fromView, roleInfo } = this.data;
    this.member = roleInfo;
    this.com_head.cusClick = HeadClickType.NONE;
    showHead(this.com_head, roleInfo.role);
    this.showFacts(roleInfo.role.name, roleInfo.power);
    this.btn_chat.visible = fromView === GuildHandleViewFrom.HomePage;
    this.btn_chat.on('click', this, this.onChat);
    this.btn_add.on('click', this, this.onAddFriend);
    this.showActions(this.btn_chat.visible ? [] : this.actions);
    for (const [slot, icon] of this.heroIcons.entries()) {
      icon.setDefaultIcon();
      icon.on('click', this, () => this.onHero(slot));
    }
    RoleSetModel.OtherPlayerInfoReq_101015(roleInfo.role.rid);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Role_101015]: profile => this.showProfile(profile),
      [EEvent.jjc_110010]: reply => this.details.receive(reply),
    };
  }

  /** A late reply may be about the member of an earlier card. */
  private showProfile(profile: Profile): void {
    const { rid, nick, head, level, power, isApply } = profile;
    if (rid !== this.member.role.rid) return;
    this.profile = profile;
    this.com_head.setHead(head, level, nick);
    this.showFacts(nick, power);
    this.btn_add.visible = !FriendData.checkHaveSameFriend({ msgRoleInfo: this.member.role });
    setEnabled(this.btn_add, isApply);
    for (const [slot, icon] of this.heroIcons.entries()) {
      const hero = this.heroAt(slot);
      if (hero) icon.setHeroCardId(hero.cardId, hero.level);
      else icon.setDefaultIcon();
    }
  }

  private showFacts(name: string, power: number): void {
    this.lbl_name.text = name;
    this.lbl_id.text = `ID:${this.member.role.rid}`;
    this.lbl_guild.text = `公会:${RoleData.factionName}`;
    this.lbl_power.text = String(power);
  }

  // --- Heroes, friendship and chat ---------------------------------------------------------

  private get heroIcons(): readonly HeroIcon[] {
    return this.box_heroes.children as readonly HeroIcon[];
  }

  private heroAt(slot: number): ArenaHeroEntityInfo | undefined {
    return this.profile?.formationInfo[0]?.entities.find(({ pos, cardId }) => pos === slot && cardId);
  }

  private onHero(slot: number): void {
    const info = this.heroAt(slot);
    if (info) this.details.show({ rid: this.member.role.rid, info });
  }

  private onAddFriend(): void {
    FriendModel.FriendApplyReq(this.member.role.rid);
    setEnabled(this.btn_add, false);
  }

  private onChat(): void {
    if (!ensure(!FriendData.isBlackList(this.member.role.rid), TEXT_ON_BLACK_LIST) || !this.profile) return;
    const { nick, level, head, rid } = this.profile;
    ChatData.addChatFriendByData({ nick, level, head, rid });
  }

  // --- Posts -------------------------------------------------------------------------------

  /** The player's post may change while the card is open. */
  private get actions(): MemberAction[] {
    return actionsFor(GuildData.getPosition(), this.member.post);
  }

  private showActions(actions: readonly MemberAction[]): void {
    for (const [i, button] of [this.btn_action1, this.btn_action2, this.btn_action3].entries()) {
      const action = actions[i];
      button.visible = Boolean(action);
      if (!action) continue;
      button.lan = action.caption;
      button.currentState = action.colour;
      button.on('click', this, () => this.run(action));
    }
    if (!actions.length && !this.btn_chat.visible) this.height -= this.btn_chat.height;
  }

  private run(action: MemberAction): void {
    if (!this.actions.includes(action) || !GuildData.checkPermiss(action.right)) return;
    const { rid, name } = this.member.role;
    const send = () => {
      action.send(rid);
      this.close();
    };
    if (action.question) ask(L.getLanFM(action.question, TextUtils.fromPlayer(name)), send);
    else send();
  }
}
