import { JJCCrossData } from '#app/data/JJCCrossData';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { ComScene } from '#app/scene/ComScene';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { ArenaKing4Proto } from '#formats/messages/crossArena';
import type { Nodes } from '#generated/nodes';
import { openFigureScene, placeFigures } from './Figure';
import { showTeams, TeamsKind } from './showAthlete';

export interface JJCCrossKingRankView extends Nodes<'jjc/cross/JJCCrossKingRank'> {}

const TEXT_SEASON = 1091058;
const TEXT_NO_SEASON = 1091059;

/** The four best of each past season. */
export class JJCCrossKingRankView extends AView {
  private readonly sceneKey = ComScene.freeKey(ComScene.KeyJJCCrossKing);
  /** The season shown; 0 until the server has named the latest, and before the first one has ended. */
  private phase = 0;
  /** The season to which the player has turned: late answers for others are only stored. */
  private wanted = 0;
  /** Undefined until the server has answered. */
  private kings?: ArenaKing4Proto[];

  private get figures() {
    return [this.item_1, this.item_2, this.item_3, this.item_4];
  }

  protected override onCreate(): void {
    this.showBack();
    // Above the bar that comes with the back button.
    this.addChild(this.btn_more);
    openFigureScene(this.box_scene, this.figures, this.sceneKey);
    this.btn_left.on('click', this, () => this.turnTo(this.phase - 1));
    this.btn_right.on('click', this, () => this.turnTo(this.phase + 1));
    this.btn_more.on('click', this, this.onMore);
    for (const figure of this.figures)
      figure.on('click', this, () => showTeams({ info: figure.shown!, type: TeamsKind.King, seasonId: this.phase }));
    OpeningRequests.sendOnce(() => this.requestSeason());
    ServiceBuilder.registerProxy(ProtoDef.onTryLine, this.requestSeason, this);
  }

  /** For season 0 the server answers with the latest. */
  private requestSeason(): void {
    JJCCrossModel.ArenaGetKing4Req_261012(this.wanted);
  }

  override onResizeAfter(): void {
    placeFigures(this.figures, this.box_fixed, this.sceneKey);
  }

  override toDestroy(): void {
    for (const figure of this.figures) figure.releaseModel();
    ComScene.removeScene(this.sceneKey);
  }

  protected override reactions(): Reactions {
    return { [EEvent.jjc_261012]: ({ phase }) => [0, phase].includes(this.wanted) && this.showSeason(phase) };
  }

  /** Without an answer a tap asks again: the first request may have been refused. */
  private onMore(): void {
    if (this.kings) R.notifyView(EEvent.jjc_cross_king_more, this.kings);
    else this.requestSeason();
  }

  private turnTo(season: number): void {
    this.wanted = season;
    if (JJCCrossData.getKingData(season)) this.showSeason(season);
    else JJCCrossModel.ArenaGetKing4Req_261012(season);
  }

  private showSeason(season: number): void {
    this.phase = this.wanted = season;
    const kings = [...(JJCCrossData.getKingData(season) ?? [])].sort((a, b) => a.rank - b.rank);
    this.kings = kings;
    this.lbl_title.text = season ? L.getLanFM(TEXT_SEASON, season) : L.getLan(TEXT_NO_SEASON);
    this.btn_left.visible = season > 1;
    this.btn_right.visible = season > 0 && season < JJCCrossData.maxKingPhase;
    for (const [i, figure] of this.figures.entries()) {
      const king = kings.find(({ rank }) => rank === i + 1);
      if (king) figure.show(king);
      else figure.hide();
    }
  }
}
