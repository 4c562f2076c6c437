import { HeroIcon } from '#app/components/extend/HeroIcon';
import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { HeroData } from '#app/data/HeroData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { AUtils } from '#app/utils/AUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { GameConst } from '#client/GameConst';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';

import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { HeadClickType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { RolePage } from './RolePage';

export interface RoleSetView extends Nodes<'roleSet/RoleSetView'> {}

const TEXT_LEVEL = 1880004;
const TEXT_DONE = 1880037;

interface Defender {
  cardId: number;
  level: number;
}

const BROWN = '91523c';
const ARENA_DEFENCE = 90;
const ICON_SCALE = 0.76;

/** The player's profile: head, name, level, power, and the arena defence. */
export class RoleSetView extends RolePage {
  override $viewName = 'RoleSetView';

  override getObservers(): NotificationName[] {
    return [EEvent.RoleRenameSucc, EEvent.RoleModifyHeadSucc, EEvent.RoleModifyBorderSucc];
  }
  override handleMessage(name: NotificationName): void {
    if (name === EEvent.RoleRenameSucc) MsgTips.tipsInfo2Tag(TEXT_DONE);
    this.showName();
  }

  protected override onCreate(): void {
    this.com_head.cusClick = HeadClickType.NONE;
    this.com_head.on('click', this, () => R.notifyView(EEvent.RoleModifyHeadView));
    this.btn_rename.on('click', this, () => R.notifyView(EEvent.RoleRenameView));
    this.headRed.setKey(EFuncType.ChangeHead);
    this.com_defence.setTextCon('竞技场防守阵容', 26);
  }

  override onRefresh(): void {
    this.showName();
    this.showLevel();
    const { factionName, rid, power } = RoleData;
    this.lbl_guild.text = entry(1880002, TextUtils.fromPlayer(factionName).trim() || '暂无');
    this.lbl_id.text = entry(1880003, rid);
    this.lbl_server.text = entry(1880001, GameConst.serverId);
    this.lbl_power.text = AUtils.numberFormat(power);
    this.showDefence();
  }

  private showName(): void {
    this.lbl_name.text = RoleData.nick;
    this.com_head.setHeadId(RoleSetData.getHead());
    this.com_head.setHeadFrameId(RoleSetData.getFrame());
  }

  private showLevel(): void {
    const { level, vipLv } = RoleData;
    this.lbl_vip.text = vipLv;
    this.img_vip.src = PathMgr.getVipIcon(vipLv);
    this.lbl_level.text = L.getLanFM(TEXT_LEVEL, TextUtils.setColorString(level, BROWN));
    this.pro_exp.max = C.RoleUpCfg[level]?.exp ?? 0;
    this.pro_exp.value = RoleData.getProperty(RoleAttrEnum.Exp);
    this.pro_exp.setText();
  }

  // --- The arena ---------------------------------------------------------------------------

  private showDefence(): void {
    const { team } = BattleSetData.getBattleTeamData(ARENA_DEFENCE);
    this.showHeroes(team.map(id => (id ? (HeroData.getHeroById(id) ?? undefined) : undefined)));
  }

  private showHeroes(team: readonly (Defender | undefined)[]): void {
    this.box_heroes.destroyChildren();
    const isEmpty = !team.some(Boolean);
    this.lbl_noHeroes.visible = isEmpty;
    if (isEmpty) return;
    for (const [pos, hero] of team.entries()) {
      const icon = this.box_heroes.addChild(new HeroIcon());
      icon.setScale(ICON_SCALE);
      if (!hero) continue;
      const { cardId, level } = hero;
      icon.setHeroCardId(cardId, level);
      icon.mouseEnabled = true;
      icon.on('click', this, () => R.notifyView(EEvent.team_JJCHeroView, { rid: RoleData.rid, cardId, level, pos }));
    }
  }
}

const entry = (title: number, value: string | number): string =>
  L.getLan(title) + TextUtils.setColorString(value, BROWN);
