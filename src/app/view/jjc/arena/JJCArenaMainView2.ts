import { GameRuleType } from '#app/config/GameRulesConfig';
import { L } from '#app/config/L';
import type { FormationReply } from '#app/data/BattleSetData';
import { JJCData } from '#app/data/JJCData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { FormationModel } from '#app/model/FormationModel';
import { JJCModel } from '#app/model/JJCModel';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SoundIds } from '#enums/sound';
import type { Nodes } from '#generated/nodes';
import { TICKET, ticketsOwned } from './challenge';
import { defencePower, hasDefence, LadderDefence } from './LadderDefence';

export interface JJCArenaMainView2 extends Nodes<'jjc/arena/v2/JJCArenaMain2'> {}

const TEXT_WEEK = 1091086;
const TEXT_BEST_RANK = 1091106;

/** The ladder: the player's standing, the week's boxes and the ranking. */
export class JJCArenaMainView2 extends AView {
  /** Null until a record has reached this screen. */
  private seenRank: number | null = null;
  private hasChangedMusic = false;
  private readonly defence = new LadderDefence(JJCModel.ArenaGetInfoReq_110001, () => this.onRefresh());

  private readonly reactions: Record<string, (body: never) => void> = {
    [EEvent.jjc_110001]: () => this.showRecord(),
    [EEvent.jjc_110002]: () => this.list_rank.update(JJCData.arenaRanks),
    [EEvent.jjc_110005]: () => this.showFight(),
    [EEvent.jjc_110012]: ({ show }: { show: boolean }) => (this.btn_record.redPoint = show),
    [EEvent.ItemBuyTipsSucc]: () => this.showFight(),
    [FormationModel.SetUpdate]: (formation: FormationReply) => this.defence.onFormation(formation),
  };

  protected override onCreate(): void {
    this.showBack();
    // Above the bar that comes with the back button.
    this.addChild(this.box_foot);
    this.showCoins(EFuncType.JJC, GameRuleType.JJC_Arena);
    this.hasChangedMusic = !SoundUtils.checkIsPlayBgId(SoundIds.Music_Arena);
    if (this.hasChangedMusic) SoundUtils.play(SoundIds.Music_Arena);
    this.head.setHead(RoleSetData.getHead(), RoleData.level);
    this.head.setHeadFrameId(RoleSetData.getFrame());
    this.bar_week.color = 'gold';
    this.img_ticket.src = PathMgr.getIconJSON(TICKET.attr, TICKET.id);
    this.showFight();

    this.btn_fight.on('click', this, this.onFight);
    this.btn_reward.on('click', this, () => R.notifyView(EEvent.jjc_arena_reward));
    this.btn_record.on('click', this, () => R.notifyView(EEvent.jjc_arena_record));
    this.btn_defence.on('click', this, () => this.defence.edit());
    this.defence.check();
  }

  /** Also runs after the defence was saved. */
  override onRefresh(): void {
    if (!hasDefence()) {
      ViewMgr.history(this);
      return;
    }
    if (this.seenRank === null) JJCModel.ArenaGetInfoReq_110001();
    this.showPower(defencePower());
  }

  protected override doDestroy(): void {
    if (this.hasChangedMusic) SoundUtils.play(SoundIds.Music_Main);
  }

  override getObservers(): string[] {
    return Object.keys(this.reactions);
  }

  override handleMessage(name: string, body: unknown): void {
    this.reactions[name](body as never);
  }

  private showRecord(): void {
    const { rank, point, bestRank, power, pkCount } = JJCData.arenaData!;
    this.lbl_rank.text = rank;
    this.lbl_point.text = point;
    this.lbl_best.visible = Boolean(bestRank);
    this.lbl_best.text = L.getLanFM(TEXT_BEST_RANK, bestRank);
    this.showPower(power ?? 0);
    this.showFight();
    this.showWeek(pkCount);
    if (rank !== this.seenRank) JJCModel.ArenaGetInfoReq_110002();
    this.seenRank = rank;
  }

  private showPower(power: number): void {
    JJCData.myPower = power;
    this.lbl_power.text = AUtils.numberFormat(power);
  }

  private showFight(): void {
    this.btn_fight.redPoint = JJCData.checkJJCShowRed();
    this.lbl_ticket.text = ticketsOwned();
  }

  private showWeek(fights: number): void {
    const boxes = JJCData.getBoxConfig();
    this.lbl_week.text = L.getLanFM(TEXT_WEEK, fights);
    for (const [i, slot] of [this.box_0, this.box_1, this.box_2, this.box_3].entries()) slot.show(boxes[i]);
    this.bar_week.max = boxes.at(-1)?.count ?? 1;
    this.bar_week.value = fights;
  }

  private onFight(): void {
    if (this.seenRank !== null) R.notifyView(EEvent.jjc_arena_match);
  }
}
