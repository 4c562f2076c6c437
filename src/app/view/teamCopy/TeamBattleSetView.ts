import type { HeroIconData } from '#app/components/extend/HeroIcon';
import { MsgTips } from '#app/components/pop/MsgTips';
import { RoleData } from '#app/data/RoleData';
import { type PickEcho, TeamCopyData } from '#app/data/TeamCopyData';
import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { AUtils } from '#app/utils/AUtils';
import { TextUtils } from '#app/utils/TextUtils';
import type { BattleHeroItem } from '#app/view/battleSet/comp/BattleHeroItem';
import { PlaceDrag, type Places } from '#app/view/battleSet/PlaceDrag';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { DESIGN, subjects, timers } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { PICK_SECONDS } from '#enums/teamDungeon';
import type { Reply } from '#formats/messages';
import type { GChatMsg } from '#formats/messages/chat';
import type { Nodes } from '#generated/nodes';
import { iconOf, totalPower } from './heroIcon';
import { TeamChatNotice } from './script/TeamChatNotice';
import { TeamHeroSetChatScript } from './script/TeamHeroSetChatScript';
import { type PickHero, TeamPick } from './TeamPick';
import type { TeamPickRow } from './TeamPickRow';

export interface TeamBattleSetView extends Nodes<'teamCopy/TeamBattleSetView'> {}

/** The start of a pick, or the return into a running one, which also has what is chosen already. */
export type PickOpening = Partial<Reply<ProtoDef.onReEnterTeam>>;

const TEXT_FIGHT = 1140022;
const TEXT_FILL = 1140026;
const TEXT_LEADER_PICKS = 1140055;
const TEXT_TIME_LEFT = 1140056;
const TEXT_CANNOT_LEAVE = 1140062;
const TEXT_LEADER_TOTEM = 1140074;
const TEXT_AUTO_FIGHT = 1140083;

const TICK_MS = 1000;
const AUTO_FIGHT_SECONDS = 5;

const sendHero = ({ rid, heroCode }: PickHero, slot: number) => TeamCopyModel.selectHero(rid, true, heroCode, slot);
const sendEmpty = ({ rid }: PickHero, slot: number) => TeamCopyModel.selectHero(rid, true, 0, slot);

/** The team's hero pick. Only the leader edits; every member's screen follows the server's echoes. */
export class TeamBattleSetView extends AView<PickOpening> implements Places {
  override $viewName = 'TeamBattleSetView';

  private pick = new TeamPick([], 0);
  private craftId = 0;
  /** The camp that the lists show, 0 for all. */
  private m_pType = 0;
  /** Whether the fight button shows that it fights. Else it fills the empty slots. */
  private canFight = false;
  /** When the leader's client fights by itself, or 0. */
  private autoFightTime = 0;
  private isCancelled = false;

  protected override onCreate(): void {
    const { isLeader } = TeamCopyData;
    R.notifyView(EEvent.HeroHideDanMu);
    this.showBack(true, () => (isLeader ? this.giveUp() : MsgTips.tipsError2Tag(TEXT_CANNOT_LEAVE)), this);
    // Its buttons lie on the back button's bar.
    this.addChild(this.box_leader).visible = isLeader;
    this.keepBelowNotch(this.box_page);
    this.addScript(TeamHeroSetChatScript);
    if (isLeader) new PlaceDrag(this, this.box_team);
    for (const [slot, place] of this.places.entries()) place.setPos(slot + 1);
    for (const row of this.rows) row.on('hero', this, this.onHeroTap);
    this.lbl_wait.visible = !isLeader;
    this.box_totemMask.visible = !isLeader && this.com_totem.visible;
    this.addChild(this.lbl_wait);
    this.box_totemMask.on('click', this, () => MsgTips.tipsError2Tag(TEXT_LEADER_TOTEM));
    this.btn_fight.on('click', this, this.onFight);
    this.dimWhileWaiting(this.btn_fight, ProtoDef.onTeamFight);
    this.btn_send.on('click', this, this.onSend);
    this.input_chat.on('enter', this, this.onSend);
    this.check_fight.check = TeamCopyData.autoFight;
    this.check_fight.setCheckCallback(this, this.onAutoFight);
    this.m_pSort.init(TypeSort.Team, (camp: number) => {
      this.m_pType = camp;
      this.showPick();
    });
    timers.loop(TICK_MS, this, this.tick);
  }

  /** Also runs for the open screen, when the connection has come back. */
  override onShow(): void {
    const { memberHeros = [], selectHeros, selectedTotem } = this.viewInfo?.data ?? {};
    this.pick = new TeamPick(memberHeros, TeamCopyData.teamInfo?.leaderRid ?? 0);
    this.showTotem(selectedTotem?.totemId ?? 0);
    for (const { belongRid: rid, heroCode, grid } of selectHeros ?? []) this.pick.apply({ rid, heroCode, grid });
    for (const echo of TeamCopyData.pickEchoes) this.applyEcho(echo);
    if (TeamCopyData.isLeader && !selectHeros?.length)
      OpeningRequests.sendOnce(() => this.repeatLastPick(!selectedTotem?.totemId));
    this.showPick();
    this.planAutoFight();
  }

  private repeatLastPick(withTotem: boolean): void {
    const { pick } = this;
    const { sHeros, sCraft, autoFight } = TeamCopyData;
    for (const [rid, heroes] of Object.entries(sHeros ?? {}))
      for (const { heroCode, pos } of heroes) pick.apply({ rid: Number(rid), heroCode, grid: pos });
    // Without those whom their owners no longer have.
    for (const [slot, hero] of pick.tempBattleSet.entries()) if (hero) sendHero(hero, slot);
    if (autoFight) this.fillSlots();
    if (sCraft && withTotem) this.sendTotem(sCraft);
  }

  override onResize(): void {
    this.box_chat.visible = R.app.stage.height >= DESIGN.height;
  }

  override onRefresh(): void {
    TeamChatNotice.running?.setChatVisible(true);
  }

  protected override doDestroy(): void {
    TeamChatNotice.running?.setChatVisible(false);
    // Ways to the pages of the main screen close it, too. The team would go on waiting for its leader.
    if (TeamCopyData.isLeader && TeamCopyData.selBeginTime && !this.isCancelled) TeamCopyModel.cancelSelectHero();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.team_heroUp]: echo => this.onEcho(echo),
      [EEvent.Battle_CraftUp]: ({ id, formationType }) => {
        if (formationType === FormationType.TEAM_ATK) this.sendTotem(id);
      },
      [EEvent.chat_teamMsg]: message => this.showChat(message),
      [EEvent.team_enterFight]: () => this.close(),
      [EEvent.team_exitBattleSet]: () => this.close(),
      [EEvent.team_UpdatePlayer]: () => this.cancel(),
    };
  }

  // --- What is shown -----------------------------------------------------------------------

  get places(): readonly BattleHeroItem[] {
    return [this.hero1, this.hero2, this.hero3, this.hero4, this.hero5, this.hero6];
  }

  private get rows(): readonly TeamPickRow[] {
    return [this.row1, this.row2, this.row3];
  }

  heroAt(slot: number): HeroIconData | undefined {
    const hero = this.pick.tempBattleSet[slot];
    return hero && iconOf(hero);
  }

  private showPick(): void {
    const { pick } = this;
    for (const [slot, place] of this.places.entries()) place.show(this.heroAt(slot));
    for (const [i, row] of this.rows.entries()) row.show(pick, i, this.m_pType);
    this.com_power.text = AUtils.numberFormat(totalPower(pick.tempBattleSet));
    this.com_halo.setHalos(pick.tempBattleSet.map(hero => hero?.cardId ?? 0));
    this.canFight = pick.isFull;
    this.btn_fight.lan = this.canFight ? TEXT_FIGHT : TEXT_FILL;
    subjects.set(this.btn_fight, this.canFight, 'decision');
  }

  private showTotem(id: number): void {
    this.craftId = id;
    this.com_totem.setCardId(id, FormationType.TEAM_ATK);
  }

  private applyEcho(echo: PickEcho): void {
    if (echo.isHero) this.pick.apply(echo);
    else this.showTotem(echo.heroCode);
  }

  private onEcho(echo: PickEcho): void {
    this.applyEcho(echo);
    if (!echo.isHero) return;
    this.showPick();
    this.planAutoFight();
  }

  private showChat({ role, chatData }: GChatMsg): void {
    const row = this.rows[this.pick.members.findIndex(({ rid }) => rid === role?.rid)];
    if (row) this.getScript(TeamHeroSetChatScript)!.showChat(row.lbl_name, chatData);
  }

  // --- The leader's edits ------------------------------------------------------------------

  /** A placed hero shows at once, so that a quick second tap takes the next slot. A removal waits for its echo. */
  private onHeroTap(hero: PickHero): void {
    const { pick } = this;
    if (!TeamCopyData.isInTeam) return;
    if (!TeamCopyData.isLeader) MsgTips.tipsError2Tag(TEXT_LEADER_PICKS);
    else if (pick.tempBattleSet.includes(hero)) sendEmpty(hero, pick.tempBattleSet.indexOf(hero));
    else if (!pick.canPlace(hero.rid)) MsgTips.tipsError('该玩家上阵达上限');
    else {
      const slot = pick.tempBattleSet.indexOf(undefined);
      pick.tempBattleSet[slot] = hero;
      sendHero(hero, slot);
      this.showPick();
    }
  }

  onTapped(slot: number): void {
    const hero = this.pick.tempBattleSet[slot];
    if (hero) sendEmpty(hero, slot);
  }

  onMoved(from: number, to: number): void {
    const { [from]: carried, [to]: other } = this.pick.tempBattleSet;
    if (!carried) return;
    if (other) sendHero(other, from);
    else sendEmpty(carried, from);
    sendHero(carried, to);
  }

  private fillSlots(): void {
    for (const slot of this.pick.fill()) sendHero(this.pick.tempBattleSet[slot]!, slot);
  }

  private sendTotem(id: number): void {
    this.craftId = id;
    TeamCopyModel.selectHero(RoleData.rid, false, id, 0);
  }

  private onSend(): void {
    TeamCopyModel.sendTeamMsg(TextUtils.forSending(this.input_chat.text));
    this.input_chat.text = '';
  }

  // --- The end of the pick -----------------------------------------------------------------

  private onFight(): void {
    this.autoFightTime = 0;
    if (!this.canFight) {
      // A second tap shows whom the first has chosen, if their echoes are late or were refused.
      if (this.pick.isFull) this.showPick();
      else this.fillSlots();
      return;
    }
    if (!TeamCopyData.hiredCount) this.rememberPick();
    TeamCopyModel.fight();
  }

  private rememberPick(): void {
    const placed = this.pick.tempBattleSet.flatMap((hero, pos) =>
      hero ? { rid: hero.rid, heroCode: hero.heroCode, pos } : [],
    );
    const byOwner = this.pick.members.map(({ rid }) => [rid, placed.filter(hero => hero.rid === rid)]);
    TeamCopyData.sHeros = Object.fromEntries(byOwner);
    TeamCopyData.sCraft = this.craftId;
  }

  private onAutoFight(): void {
    TeamCopyData.autoFight = this.check_fight.check;
    this.planAutoFight();
  }

  private planAutoFight(): void {
    const isDue = TeamCopyData.isLeader && TeamCopyData.autoFight && this.pick.isFull;
    this.autoFightTime = isDue ? TimeUtils.getServerTime() + AUTO_FIGHT_SECONDS : 0;
    this.showTimes();
  }

  private get secondsLeft(): number {
    return TeamCopyData.selBeginTime + PICK_SECONDS - TimeUtils.getServerTime();
  }

  private showTimes(): void {
    const untilFight = this.autoFightTime - TimeUtils.getServerTime();
    this.check_fight.text = this.autoFightTime ? `${untilFight}秒后自动挑战` : L.getLan(TEXT_AUTO_FIGHT);
    this.lbl_time.text = L.getLanFM(TEXT_TIME_LEFT, Math.max(0, this.secondsLeft));
  }

  private tick(): void {
    if (this.autoFightTime && TimeUtils.getServerTime() >= this.autoFightTime) this.onFight();
    this.showTimes();
    // The pick may have ended while this screen was loading.
    if (!TeamCopyData.selBeginTime) this.close();
    else if (this.secondsLeft < 0) this.giveUp();
  }

  /** The fight's flag is still set if the server refused the fight. */
  private giveUp(): void {
    TeamCopyData.isFighting = false;
    TeamCopyData.autoFight = false;
    this.cancel();
  }

  private cancel(): void {
    this.isCancelled = true;
    TeamCopyModel.cancelSelectHero();
    this.close();
  }
}
