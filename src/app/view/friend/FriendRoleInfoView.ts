import { setEnabled } from '#app/components/base/setEnabled';
import type { HeroIcon } from '#app/components/extend/HeroIcon';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { ChatData } from '#app/data/ChatData';
import { FriendData } from '#app/data/FriendData';
import { HangUpData } from '#app/data/HangUpData';
import { HeroData } from '#app/data/HeroData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { FriendModel } from '#app/model/FriendModel';
import { RoleSetModel } from '#app/model/RoleSetModel';
import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { GameConst } from '#client/GameConst';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { HeadClickType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FORMATION_SIZE, FormationType } from '#enums/formation';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MsgRoleInfo } from '#formats/messages/friends';
import type { Nodes } from '#generated/nodes';

export interface FriendRoleInfoView extends Nodes<'friend/FriendRoleInfo'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.jjc_get_hero_info]: { rid: number; info: Fighter };
  }
}

/** The card's type when a dungeon team's leader looks at a member: as the arena's, with the hand-over button. */
export const LEADER_CARD = 3;

/** Whom a card shows. */
export interface RoleCard {
  /** `isHire`: a dungeon team's member who was hired. */
  roleInfo: MsgRoleInfo & { isHire?: boolean };
  type: HeadClickType | typeof LEADER_CARD;
  /** Shown until the server's reply arrives. */
  power?: number;
}

/** A slot of a line-up. An empty one has `cardId` 0. */
export interface Fighter {
  pos: number;
  cardId: number;
  level: number;
  heroId?: number;
  guiseTemId?: number;
}

const TEXT_CONFIRM_HAND_OVER = 1140086;
const TEXT_CONFIRM_BLOCK_FRIEND = 1820012;
const TEXT_ADD = 1820023;
const TEXT_ON_BLACK_LIST = 1820060;
const TEXT_GUILD = 1820064;
const TEXT_ALREADY_BLOCKED = 1820065;
const TEXT_CONFIRM_BLOCK = 1820071;
const TEXT_CHAT_REFUSED = 1820075;
const TEXT_APPLIED = 1820078;
const TEXT_CAMPAIGN = 1880051;

const FIRST_STAGE = 10101;
/** Lower ids are those of computer-made opponents. */
const FIRST_PLAYER_ID = 10_000;
const HEIGHT = { plain: 420, withButtons: 500 };

const closeCard = (): void => R.notifyView(EEvent.Friend_close_roleInfo);

/** The last stage that was won on the way to this one. */
const passedBefore = (stage: number): string =>
  stage > FIRST_STAGE ? HangUpData.getPassString(stage).join('-') : '1-0';

/** The player card: who a player is, the line-up, and the social actions that fit where it was opened. */
export class FriendRoleInfoView extends AComponent {
  private role: RoleCard['roleInfo'] = { rid: 0, name: '', head: 0, level: 0 };
  private isArenaStyle = false;
  private lineUp: Fighter[] = [];

  // Each checks the role id: a late reply may be about the player of an earlier card.
  protected override reactions(): Reactions {
    return {
      [EEvent.Role_101015]: reply => {
        if (this.isShown(reply.rid)) this.showReply(reply);
      },
      [EEvent.jjc_110009]: ({ rid, formationInfo }) => {
        if (this.isShown(rid)) this.showLineUp(formationInfo[0]?.entities);
      },
      [EEvent.Friend_onFriendApplyReqSucc]: rid => {
        if (this.isShown(rid)) this.showCanApply(false);
      },
      [EEvent.Friend_canChat]: ({ rid, black }) => {
        if (black) MsgTips.tipsError2Tag(TEXT_CHAT_REFUSED);
        else if (rid && this.isShown(rid)) this.openChat();
      },
    };
  }

  private isShown(rid: number): boolean {
    return rid === this.role.rid;
  }

  protected override onCreate(): void {
    this.com_head.cusClick = HeadClickType.NONE;
    this.popUp.showClose(this, closeCard);
    for (let slot = 0; slot < FORMATION_SIZE; slot++) this.iconAt(slot).on('click', this, () => this.onHero(slot));
    this.btn_chat.on('click', this, this.onChat);
    this.btn_block.on('click', this, this.onBlock);
    this.btn_add.on('click', this, this.onAdd);
    this.btn_handOver.on('click', this, this.onHandOver);
  }

  setData({ roleInfo, type, power = 0 }: RoleCard): void {
    this.role = roleInfo;
    this.isArenaStyle = type === HeadClickType.JJC || type === LEADER_CARD;
    const { rid, name, head, level, headFrame = 0 } = this.role;
    const isOwn = RoleData.checkIsMy(rid);
    this.com_head.setHead(head, level, name);
    this.com_head.setHeadFrameId(isOwn ? RoleSetData.getFrame() : headFrame);
    this.lbl_name.text = name;
    this.lbl_id.text = `ID:${rid}`;
    this.lbl_id.visible = !this.isArenaStyle;
    this.lbl_guild.visible = this.lbl_stage.visible = !this.isArenaStyle || rid >= FIRST_PLAYER_ID;
    this.showFacts('', '', power);
    this.showLineUp();
    this.showButtons(type, isOwn);
    if (isOwn) this.showOwn();
    else RoleSetModel.OtherPlayerInfoReq_101015(rid);
    if (this.isArenaStyle) R.notifyView(EEvent.jjc_get_formation, { rid });
  }

  private showFacts(guild: string, stage: string, power: number): void {
    this.lbl_guild.text = L.getLanFM(TEXT_GUILD, guild || '无');
    this.lbl_stage.text = L.getLan(TEXT_CAMPAIGN) + stage;
    this.lbl_power.text = String(power);
  }

  private showOwn(): void {
    this.showFacts(RoleData.factionName, passedBefore(HangUpData.curId), RoleData.power);
    const { team } = BattleSetData.getBattleTeamData(FormationType.ARENA_DEF);
    const heroes = team.flatMap((id, pos) => {
      const hero = HeroData.getHeroById(id);
      return hero ? { ...hero, pos } : [];
    });
    this.showLineUp(heroes);
  }

  private showReply(reply: Reply<ProtoDef.onOtherPlayerInfoReq>): void {
    const { factionName = '', power, mainLineId, formationInfo, isApply } = reply;
    this.showCanApply(isApply);
    this.showFacts(factionName, passedBefore(mainLineId), power);
    if (!this.isArenaStyle) this.showLineUp(formationInfo[0]?.entities);
  }

  // --- Heroes ------------------------------------------------------------------------------

  private iconAt(slot: number): HeroIcon {
    return this.box_heroes.childAt(slot) as HeroIcon;
  }

  private showLineUp(entities: readonly Fighter[] = []): void {
    this.lineUp = Array.from({ length: FORMATION_SIZE }, (_, pos) => {
      return entities.find(fighter => fighter.pos === pos) ?? { pos, cardId: 0, level: 0, heroId: 0 };
    });
    for (const { pos, cardId, level } of this.lineUp) {
      if (cardId) this.iconAt(pos).setHeroCardId(cardId, level);
      else this.iconAt(pos).setDefaultIcon();
    }
  }

  private onHero(slot: number): void {
    const info = this.lineUp[slot];
    if (info?.cardId) R.notifyView(EEvent.jjc_get_hero_info, { rid: this.role.rid, info });
  }

  // --- Buttons -----------------------------------------------------------------------------

  private showButtons(type: RoleCard['type'], isOwn: boolean): void {
    const isSocial = !isOwn && !this.isArenaStyle;
    this.btn_block.visible = isSocial;
    this.btn_chat.visible = isSocial && type !== HeadClickType.CFriend && FuncUtils.FuncBtnShow(EFuncType.FriendChat);
    this.btn_add.visible = isSocial && !FriendData.checkHaveSameFriend({ msgRoleInfo: this.role });
    this.btn_handOver.visible = !isOwn && type === LEADER_CARD && !this.role.isHire;
    const hasButtons = this.btn_chat.visible || this.btn_add.visible || this.btn_handOver.visible;
    this.height = hasButtons ? HEIGHT.withButtons : HEIGHT.plain;
  }

  private showCanApply(canApply: boolean): void {
    this.btn_add.lan = canApply ? TEXT_ADD : TEXT_APPLIED;
    setEnabled(this.btn_add, canApply);
  }

  private onAdd(): void {
    if (FuncUtils.FuncOpen(EFuncType.Friend_Parent, true)) FriendModel.FriendApplyReq(this.role.rid);
  }

  private onChat(): void {
    const { rid } = this.role;
    if (FriendData.isBlackList(rid)) MsgTips.tipsError2Tag(TEXT_ON_BLACK_LIST);
    else if (rid) FriendModel.FriendPrivateChatReq(rid);
  }

  private openChat(): void {
    const { name: nick, level, head, rid } = this.role;
    closeCard();
    ChatData.addChatFriendByData({ nick, level, head, rid });
  }

  private onBlock(): void {
    const { rid, name, serverId } = this.role;
    if (!rid) return;
    if (FriendData.isBlackList(rid)) {
      MsgTips.tipsError2Tag(TEXT_ALREADY_BLOCKED);
      return;
    }
    const question = FriendData.isFriend(rid) ? TEXT_CONFIRM_BLOCK_FRIEND : TEXT_CONFIRM_BLOCK;
    askToConfirm(
      L.getLanFM(question, TextUtils.fromPlayer(name)),
      () => {
        FriendModel.BlackFriendReq(rid, serverId || Number(GameConst.serverId));
        closeCard();
      },
      { hideTitle: true },
    );
  }

  private onHandOver(): void {
    const { rid } = this.role;
    askToConfirm(TEXT_CONFIRM_HAND_OVER, () => {
      TeamCopyModel.changeLeader(rid);
      closeCard();
    });
  }
}
