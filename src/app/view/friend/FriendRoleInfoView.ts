import type { HeroIcon } from '#app/components/extend/HeroIcon';
import { C, rowsOf } from '#app/config/C';
import { L } from '#app/config/L';
import { BattleSetData } from '#app/data/BattleSetData';
import { HangUpData } from '#app/data/HangUpData';
import { HeroData } from '#app/data/HeroData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { RoleSetModel } from '#app/model/RoleSetModel';
import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface FriendRoleInfoView extends Nodes<'friend/FriendRoleInfo'> {}

/** Whom a card shows, as heads and lists of players tell it. */
export interface RoleCard {
  roleInfo: { rid: number; name: string; head: number; level: number; headFrame?: number };
  type: HeadClickType;
  power?: number;
}

/** A place of a line-up. */
export interface Fighter {
  pos: number;
  cardId: number;
  level: number;
  heroId?: number;
  guiseTemId?: number;
}

/** What the server tells of a player. */
interface RoleReply {
  rid: number;
  factionName?: string;
  power?: number;
  mainLineId?: number;
  formationInfo?: { entities?: Fighter[] }[];
}

const SLOTS = 6;
const FIRST_STAGE = 10101;
const ARENA_DEFENCE = 90;

/** A player at a glance: who it is, how far and how strong, and the six heroes in front. */
export class FriendRoleInfoView extends AComponent {
  private rid = 0;
  private lineUp: Fighter[] = [];

  override getObservers(): string[] {
    return [EEvent.Role_101015, EEvent.jjc_110009];
  }
  override handleMessage(name: string, body: unknown): void {
    const reply = body as RoleReply;
    if (Number(reply.rid) !== this.rid) return;
    if (name === EEvent.Role_101015) this.showReply(reply);
    else this.showLineUp(reply.formationInfo?.[0]?.entities);
  }

  protected override onCreate(): void {
    this.com_head.cusClick = HeadClickType.NONE;
    this.popUp.showClose(this, () => R.notifyView(EEvent.Friend_close_roleInfo));
    for (let slot = 0; slot < SLOTS; slot++) this.iconAt(slot).on('click', this, () => this.onHero(slot));
  }

  setData({ roleInfo, type, power = 0 }: RoleCard): void {
    const { rid, name, head, level, headFrame } = roleInfo;
    this.rid = Number(rid);
    const isOwn = RoleData.checkIsMy(rid);
    this.com_head.setHead(head, level, name);
    this.com_head.setHeadFrameId(isOwn ? RoleSetData.getFrame() : (headFrame ?? 0));
    this.lbl_name.text = name;
    this.lbl_id.text = `ID:${rid}`;
    this.showFacts('', 0, power);
    this.showLineUp();
    if (isOwn) this.showOwn();
    else RoleSetModel.OtherPlayerInfoReq_101015(this.rid);
    const isArena = type !== HeadClickType.Normal && type !== HeadClickType.CFriend;
    this.lbl_id.visible = !isArena;
    if (isArena && !isOwn) R.notifyView(EEvent.jjc_get_formation, { rid });
  }

  private showFacts(guild: string, stage: number, power: number): void {
    this.lbl_guild.text = L.getLanFM(1820064, guild || '无');
    this.lbl_stage.text = L.getLan(1880051) + passed(stage);
    this.lbl_power.text = AUtils.numberFormat(power);
  }

  private showOwn(): void {
    const stage = HangUpData.maxMainLine.id;
    this.showFacts(RoleData.factionName, stage, RoleData.power);
    const { team } = BattleSetData.getBattleTeamData(ARENA_DEFENCE);
    const heroes = team.flatMap((id, pos) => {
      const hero = HeroData.getHeroById(id);
      return hero ? { ...hero, pos } : [];
    });
    this.showLineUp(heroes);
  }

  private showReply({ factionName = '', power = 0, mainLineId = 0, formationInfo }: RoleReply): void {
    this.showFacts(factionName, mainLineId, power);
    // The arena's own line-up comes by itself.
    if (this.lbl_id.visible) this.showLineUp(formationInfo?.[0]?.entities);
  }

  // --- Heroes ------------------------------------------------------------------------------

  private iconAt(slot: number): HeroIcon {
    return this.box_heroes.childAt(slot) as HeroIcon;
  }

  private showLineUp(entities: readonly Fighter[] = []): void {
    this.lineUp = Array.from({ length: SLOTS }, (_, pos) => {
      return entities.find(fighter => fighter.pos === pos) ?? { pos, cardId: 0, level: 0 };
    });
    for (const { pos, cardId, level } of this.lineUp) {
      if (cardId) this.iconAt(pos).setHeroCardId(cardId, level);
      else this.iconAt(pos).setDefaultIcon();
    }
  }

  private onHero(slot: number): void {
    const info = this.lineUp[slot];
    if (info?.cardId) R.notifyView(EEvent.jjc_get_hero_info, { rid: this.rid, info });
  }
}

/** The stage behind a player who has come to one, as chapter and number. */
function passed(stage: number): string {
  const stages = rowsOf(C.MainLineCfg);
  const before = stage > FIRST_STAGE && stages[stages.findIndex(({ id }) => id === stage) - 1];
  return before ? `${before.chap}-${before.id % 100}` : '1-0';
}
