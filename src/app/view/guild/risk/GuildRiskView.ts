import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildData } from '#app/data/GuildData';
import { GuildRiskData } from '#app/data/guild/GuildRiskData';
import { GuildBossModel } from '#app/model/GuildBossModel';
import { GuildModel } from '#app/model/GuildModel';
import { ComScene } from '#app/scene/ComScene';
import { AUtils } from '#app/utils/AUtils';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { STAGES_PER_CHAPTER } from '#enums/guildModes';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';
import { RiskBoxButton } from './RiskBoxButton';

export interface GuildRiskView extends Nodes<'guild/risk/GuildRiskView'> {}

const TEXT_CHAPTER = 5000097;
const TEXT_UNFINISHED = 5000236;

/** The adventure: one chapter's five bosses on their road, and a box for each. */
export class GuildRiskView extends GuildView {
  override $viewName = 'GuildRiskView';

  private readonly sceneKey = ComScene.freeKey(ComScene.KeyGuildRisk);
  private chapter = 1;
  private hasData = false;
  private boxes: RiskBoxButton[] = [];

  protected override onCreate(): void {
    this.showBack();
    this.keepBelowNotch(this.box_top);
    ComScene.openScene(this.box_scene, this.sceneKey);
    for (const boss of this.bosses) boss.sceneKey = this.sceneKey;
    this.boxes = [this.img_box1, this.img_box2, this.img_box3, this.img_box4, this.img_box5].map((picture, i) => {
      picture.parent!.on('click', this, () => this.onBox(this.stageAt(i)));
      return new RiskBoxButton(picture);
    });
    this.btn_left.on('click', this, this.onPrevious);
    this.btn_right.on('click', this, this.onNext);
    this.btn_repair.on('click', this, () => R.notifyView(EEvent.GuildRepairTipsOpen));
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.GuildRisk));
    this.showChapter();
    GuildBossModel.ReqRiskInfo();
    OpeningRequests.askUnless(GuildData.getGuildDetail(), () => GuildModel.ReqFactionHall());
  }

  override onResizeAfter(): void {
    for (const boss of this.bosses) boss.placeModel();
  }

  override toDestroy(): void {
    ComScene.removeScene(this.sceneKey);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.ReceiveRiskInfo, EEvent.UpdateRiskChapter, EEvent.GuildCtrl_128055];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.UpdateRiskChapter) GuildBossModel.ReqRiskInfo();
    else if (name === EEvent.ReceiveRiskInfo) this.onStages();
    else this.showBoxes();
  }

  // --- What is shown -----------------------------------------------------------------------

  private get bosses() {
    return [this.m_Boss1, this.m_Boss2, this.m_Boss3, this.m_Boss4, this.m_Boss5];
  }

  private get currentChapter(): number {
    if (GuildData.getGuildRiskIsPass()) return GuildRiskData.getRiskMaxChapter();
    return GuildRiskData.getOpenChapter() ?? 1;
  }

  private stageAt(index: number): number {
    return (this.chapter - 1) * STAGES_PER_CHAPTER + index + 1;
  }

  private onStages(): void {
    this.btn_repair.visible = GuildRiskData.getRiskRepairState();
    const boxChapter = this.hasData ? undefined : GuildRiskData.getFirstBoxChapter();
    this.chapter = boxChapter ?? this.currentChapter;
    this.hasData = true;
    this.showChapter();
  }

  private showChapter(): void {
    const { chapter } = this;
    const stages = GuildRiskData.getRiskCfgByChapter(chapter);
    const titles = [this.m_BossLvComp1, this.m_BossLvComp2, this.m_BossLvComp3, this.m_BossLvComp4, this.m_BossLvComp5];
    for (const [i, boss] of this.bosses.entries()) {
      const stage = stages[i];
      if (stage) {
        boss.index = i + 1;
        boss.setRiskBoss(stage.riskId);
        titles[i].setData(stage.riskId);
      } else {
        boss.hideMain();
        titles[i].hide();
      }
    }
    this.lbl_title.text = L.getLanFM(TEXT_CHAPTER, AUtils.getCapInt(chapter));
    this.btn_left.visible = chapter > 1;
    this.btn_right.visible = GuildRiskData.isChapterFinished(chapter) && chapter < GuildRiskData.getRiskMaxChapter();
    this.img_leftRed.visible = GuildRiskData.hasWaitingBox(1, chapter - 1);
    this.img_rightRed.visible = GuildRiskData.hasWaitingBox(chapter + 1, this.currentChapter);
    this.showBoxes();
  }

  private showBoxes(): void {
    const labels = [this.lbl_box1, this.lbl_box2, this.lbl_box3, this.lbl_box4, this.lbl_box5];
    for (const [i, box] of this.boxes.entries()) {
      box.show(GuildRiskData.getBoxState(this.stageAt(i)));
      labels[i].text = this.stageAt(i);
    }
  }

  // --- Taps --------------------------------------------------------------------------------

  private onPrevious(): void {
    this.turnTo(Math.max(1, this.chapter - 1));
  }

  private onNext(): void {
    if (GuildRiskData.isChapterFinished(this.chapter))
      this.turnTo(Math.min(GuildRiskData.getRiskMaxChapter(), this.chapter + 1));
    else MsgTips.tipsError2Tag(TEXT_UNFINISHED);
  }

  private turnTo(chapter: number): void {
    this.chapter = chapter;
    this.showChapter();
  }

  private onBox(riskId: number): void {
    if (GuildRiskData.getRiskInfo(riskId)) R.notifyView(EEvent.GuildRiskBoxReward, { riskId });
  }
}
