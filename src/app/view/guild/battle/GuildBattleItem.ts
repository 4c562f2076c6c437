import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildWarData } from '#app/data/guild/GuildWarData';
import { GuildWarModel } from '#app/model/GuildWarModel';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ButtonState } from '#enums/ComEnums';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { GuildBattleState, GuildTeamType } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import type { FBattleInfo } from '#formats/messages/guildWar';
import type { Nodes } from '#generated/nodes';

export interface GuildBattleItem extends Nodes<'guild/battle/GuildBattleItem'> {}

export interface FighterRow {
  member: FBattleInfo;
  side: GuildTeamType;
  /** False on the enemy's rows when the player is not in this round. */
  canFight: boolean;
}

const TEXT_ATTACKS_LEFT = 5000264;
const TEXT_DEFENCES_LEFT = 5000265;
const TEXT_BEATEN = 5000277;
const TEXT_NO_ATTACKS = 5000278;

/** A member in the guild war, with the heroes that defend. */
export class GuildBattleItem extends ItemBox<FighterRow> {
  protected override onCreate(): void {
    this.btn_fight.on('click', this, this.onFight);
    this.dimWhileWaiting(this.btn_fight, ProtoDef.BattleFightReq);
  }

  protected override dataChanged(): void {
    const { member, side, canFight } = this.item;
    const { role } = member;
    const isOwn = side === GuildTeamType.Myself;
    const isRoundOver = GuildWarData.getBattleInfo()?.status === GuildBattleState.FightEnd;
    const isBeaten = !isRoundOver && GuildWarData.isBeaten(member);
    const defences = GuildWarData.defencesLeft(member);

    this.img_bg.src = PathMgr.getRes(`guild/guild_battleBg${side}.png`);
    this.head.setHead(role.head, role.level, role.name, role.rid);
    this.head.cusClick = isOwn ? HeadClickType.JJC : HeadClickType.NONE;
    this.head.setGray(isBeaten);
    this.lbl_name.text = role.name;
    this.lbl_power.text = `战力 ${member.power}`;
    this.lbl_point.text = `积分 ${member.point}`;
    this.lbl_attacks.text = L.getLanFM(TEXT_ATTACKS_LEFT, GuildWarData.attacksLeft(member));
    this.lbl_defences.text = L.getLanFM(TEXT_DEFENCES_LEFT, defences);
    for (const label of [this.lbl_name, this.lbl_power, this.lbl_point, this.lbl_attacks, this.lbl_defences])
      label.color = isOwn ? '#cce5fd' : '#fdf6cc';
    for (const [i, cell] of [this.hero1, this.hero2, this.hero3, this.hero4, this.hero5, this.hero6].entries())
      cell.setHero(member.hero[i]);

    this.lbl_attacks.visible = isOwn;
    this.lbl_beaten.visible = !isOwn && isBeaten;
    this.lbl_defences.visible = !this.lbl_beaten.visible;
    this.btn_fight.visible = !isOwn && !isRoundOver && !isBeaten && (!canFight || defences > 0);
    this.btn_fight.currentState = canFight ? ButtonState.YellowSmall : ButtonState.GraySmall;
  }

  private onFight(): void {
    const { member, canFight } = this.item;
    if (!canFight) MsgTips.tipsError('非出战成员不可挑战');
    else if (GuildWarData.isBeaten(member)) MsgTips.tipsError2Tag(TEXT_BEATEN);
    else if (!GuildWarData.attacksLeft()) MsgTips.tipsError2Tag(TEXT_NO_ATTACKS);
    else
      R.notifyView(EEvent.Battle_BattleSetView, {
        formationType: FormationType.FACTION_CROSSWAR_ATK,
        cBack: () => GuildWarModel.ReqBattleFight(member.role.rid),
      });
  }
}
