import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { JJCCrossData } from '#app/data/JJCCrossData';
import { ItemModel } from '#app/model/ItemModel';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { ComScene } from '#app/scene/ComScene';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { GameRuleType } from '#core/config/GameRulesConfig';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { SCountDown } from '#core/script/SCountDown';
import { CrossFormation, EditorMode, JJCCrossState } from '#enums/arenas';
import { EEvent } from '#enums/event/EEvent';
import { ARENA_TICKET } from '#enums/ladder';
import type { AthleteInfo } from '#formats/messages/crossArena';
import type { Nodes } from '#generated/nodes';
import { pickOpponents } from '../pickOpponents';
import { openFigureScene, placeFigures } from './Figure';
import { showTeams, TeamsKind } from './showAthlete';

export interface JJCCrossMeleeView extends Nodes<'jjc/cross/JJCCrossMelee'> {}

const TEXT_NO_CHALLENGES = 1091025;
const TEXT_NO_MELEE = 1091026;
const CHANGE_PAUSE_SECONDS = 10;

/** Shows the reason when the melee is not running. */
function checkRunning(): boolean {
  const isRunning = JJCCrossData.matchState === JJCCrossState.PREMATCH_B;
  if (!isRunning) MsgTips.tipsInfo2Tag(TEXT_NO_MELEE);
  return isRunning;
}

/** The melee: the player's record, and three of the offered opponents. */
export class JJCCrossMeleeView extends AView {
  private readonly sceneKey = ComScene.freeKey(ComScene.KeyJJCCrossMelee);
  private changePause!: SCountDown;

  private get figures() {
    return [this.role_1, this.role_2, this.role_3];
  }

  protected override onCreate(): void {
    this.showBack();
    // Above the bar that comes with the back button.
    this.addChild(this.box_foot);
    openFigureScene(this.box_scene, this.figures, this.sceneKey);
    this.changePause = this.btn_change.addScript(SCountDown);
    Object.assign(this.changePause, { second: CHANGE_PAUSE_SECONDS, canClick: false, canChangeButtonState: true });
    this.com_tickets.setIcon(ARENA_TICKET);
    this.showTickets();

    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.JJC_Cross));
    this.btn_rank.on('click', this, () => R.notifyView(EEvent.jjc_cross_rank));
    this.btn_log.on('click', this, () => R.notifyView(EEvent.jjc_cross_melee_revenge));
    this.btn_refresh.on('click', this, () => checkRunning() && this.showOpponents());
    this.btn_change.on('click', this, this.onChange);
    for (const figure of this.figures) figure.on('click', this, () => this.onOpponent(figure.shown!));
    JJCCrossModel.ArenaCrossPreMatchGetInfoReq_261005();
  }

  override onResizeAfter(): void {
    placeFigures(this.figures, this.box_fixed, this.sceneKey);
  }

  override toDestroy(): void {
    for (const figure of this.figures) figure.releaseModel();
    ComScene.removeScene(this.sceneKey);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_261005]: () => this.showRecord(),
      [EEvent.jjc_261007]: () => this.showRecord(),
      [ItemModel.ItemChange]: () => this.showTickets(),
      [EEvent.jjc_261004]: () => {
        JJCCrossModel.askOwnFormation(CrossFormation.Attack);
        JJCCrossModel.ArenaCrossPreMatchGetInfoReq_261005();
      },
      [EEvent.jjc_261008]: () => this.changePause.start(),
    };
  }

  private showRecord(): void {
    const record = JJCCrossData.meleeData;
    if (!record) {
      sayError('JJCCrossData.meleeData == null');
      return;
    }
    this.lbl_point.text = record.point;
    // These fonts draw the letters as the words for wins and losses.
    this.lbl_win.text = `wm${record.winNum}`;
    this.lbl_lose.text = `lm${record.lostNum}`;
    this.lbl_free.text = record.challengeNum;
    this.showOpponents(this.figures.flatMap(({ shown }) => shown ?? []));
    this.showTickets();
  }

  private showOpponents(shown: AthleteInfo[] = []): void {
    const opponents = pickOpponents(JJCCrossData.meleeData?.oppoents ?? [], ({ rid }) => rid, shown);
    for (const [i, figure] of this.figures.entries()) {
      if (opponents[i]) figure.show(opponents[i]);
      else figure.hide();
    }
  }

  private showTickets(): void {
    this.com_tickets.setNum(ItemData.getItemNum(ARENA_TICKET.attr, ARENA_TICKET.id));
  }

  private onChange(): void {
    if (checkRunning()) R.notifyView(EEvent.jjc_cross_battle_set, { rid: 0, type: EditorMode.Defence });
  }

  private onOpponent(info: AthleteInfo): void {
    if (!JJCCrossData.canPayChallenge) MsgTips.tipsError2Tag(TEXT_NO_CHALLENGES);
    else if (checkRunning()) showTeams({ info, type: TeamsKind.Opponent });
  }
}
