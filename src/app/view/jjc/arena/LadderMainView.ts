import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { ItemModel } from '#app/model/ItemModel';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { ticketsOwned } from './challenge';
import type { Ladder } from './Ladder';

export interface LadderMainView extends Nodes<'jjc/arena/v2/JJCArenaMain2'> {}

const TEXT_WEEK = 1091086;
const TEXT_BEST_RANK = 1091106;

/** The main screen of a ladder: the player's standing, the week's boxes and the ranking. */
export abstract class LadderMainView extends AView {
  protected abstract readonly ladder: Ladder;
  /** Null until a record has reached this screen. */
  protected seenRank: number | null = null;
  /** A fight has changed the standing, and is still being shown. */
  private isOutdated = false;

  /** Asks for the record; or first for the defence, without which nobody takes part. */
  protected abstract enter(): void;
  protected abstract editDefence(): void;

  protected override onCreate(): void {
    const { popups, ticket } = this.ladder;
    this.showBack();
    // Above the bar that comes with the back button.
    this.addChild(this.box_foot);
    this.head.setHead(RoleSetData.getHead(), RoleData.level);
    this.head.setHeadFrameId(RoleSetData.getFrame());
    this.bar_week.color = 'gold';
    this.img_ticket.src = PathMgr.getIconJSON(ticket().attr, ticket().id);
    this.showFight();

    this.btn_fight.on('click', this, this.onFight);
    this.btn_reward.on('click', this, () => R.notifyView(popups.reward));
    this.btn_record.on('click', this, () => R.notifyView(popups.record));
    this.btn_defence.on('click', this, this.editDefence);
  }

  protected override reactions(): Reactions {
    const { events, data } = this.ladder;
    return {
      [events.info]: () => this.showRecord(),
      [events.ranks]: () => this.list_rank.update(data.arenaRanks),
      [events.fight]: () => {
        // Behind the closing curtain, the new rank would tell the outcome.
        this.isOutdated = ports.battle.isInBattle;
        if (!this.isOutdated) this.renew();
      },
      [EEvent.Battle_BattleClose]: () => this.isOutdated && this.renew(),
      [events.boxes]: () => this.showFight(),
      [events.attacked]: ({ show }: { show: boolean }) => (this.btn_record.redPoint = show),
      [ItemModel.ItemChange]: () => this.showFight(),
    };
  }

  /** Without a record a tap asks for it again: the first request may have been refused. */
  private onFight(): void {
    if (this.seenRank === null) this.enter();
    else R.notifyView(this.ladder.popups.match);
  }

  private renew(): void {
    this.isOutdated = false;
    this.ladder.askInfo();
    this.ladder.askRanks();
  }

  private showRecord(): void {
    const { rank, point, bestRank, power, pkCount } = this.ladder.data.arenaData!;
    this.lbl_rank.text = rank;
    this.lbl_point.text = point;
    this.lbl_best.visible = Boolean(bestRank);
    this.lbl_best.text = L.getLanFM(TEXT_BEST_RANK, bestRank);
    this.showPower(power);
    this.showFight();
    this.showWeek(pkCount);
    if (rank !== this.seenRank) this.ask(this.ladder.askRanks);
    this.seenRank = rank;
  }

  /** Asks for what this screen shows, also when another reply had to come first: midnight repeats the request. */
  protected ask(request: () => void): void {
    OpeningRequests.during(this, request);
  }

  /** After a change of the defence. The player's row in the ranking names its power, too. */
  protected renewPower(power: number): void {
    if (this.seenRank !== null && power !== this.ladder.data.myPower) this.ladder.askRanks();
    this.showPower(power);
  }

  private showPower(power: number): void {
    this.ladder.data.myPower = power;
    this.lbl_power.text = AUtils.numberFormat(power);
  }

  private showFight(): void {
    const { data } = this.ladder;
    this.btn_fight.redPoint = data.checkFightShowRed() || data.checkBoxShowRed();
    this.lbl_ticket.text = ticketsOwned(this.ladder);
  }

  private showWeek(fights: number): void {
    const boxes = this.ladder.data.getBoxConfig();
    this.lbl_week.text = L.getLanFM(TEXT_WEEK, fights);
    for (const [i, slot] of [this.box_0, this.box_1, this.box_2, this.box_3].entries()) slot.show(boxes[i]);
    this.bar_week.max = boxes.at(-1)?.count ?? 1;
    this.bar_week.value = fights;
  }
}
