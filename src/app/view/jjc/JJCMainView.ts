import { C } from '#app/config/C';
import { L } from '#app/config/L';
import { ShopCtrl } from '#app/controllers/ShopCtrl';
import type { FormationReply } from '#app/data/BattleSetData';
import { JJCData } from '#app/data/JJCData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FormationModel } from '#app/model/FormationModel';
import { JJCModel } from '#app/model/JJCModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { openView } from '#app/utils/openView';
import { AView } from '#core/base/AView';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { GuideId } from '#enums/guide';
import { SoundIds } from '#enums/sound';
import type { Nodes } from '#generated/nodes';
import { hasDefence, LadderDefence } from './arena/LadderDefence';

export interface JJCMainView extends Nodes<'jjc/JJCMain'> {}

/** The arena hub: a banner for each arena, and the way to the arena shop. */
export class JJCMainView extends AView {
  override $viewName = 'JJCMainView';

  private readonly defence = new LadderDefence(
    () => R.notifyView(EEvent.jjc_arena_main),
    () => this.onDefenceSaved(),
  );

  protected override onCreate(): void {
    JJCData.isUsePush = false;
    SoundUtils.play(SoundIds.Music_Arena);
    this.showBack();
    this.showEntries();

    this.arenaNode.on('click', this, this.onLadder);
    this.box_cross.on('click', this, () => openView(EEvent.jjc_cross_main));
    this.box_team.on(
      'click',
      this,
      () => FuncUtils.FuncOpen(EFuncType.JJC_TEAM, true) && openView(EEvent.jjc_team_main),
    );
    this.box_time.on('click', this, () => FuncUtils.FuncOpen(EFuncType.JJC_TIME, true) && openView(EEvent.JJCTimeMain));
    this.btn_shop.on('click', this, () => ShopCtrl.OpenShop(EFuncType.JJC_Shop));

    if (JJCData.arenaData) this.showRedPoint();
    else JJCModel.ArenaGetInfoReq_110001();
  }

  override onRefresh(): void {
    this.visible = true;
    this.showRedPoint();
  }

  protected override doDestroy(): void {
    RedPointMgr.updateRedPoint(EFuncType.JJC);
    SoundUtils.play(SoundIds.Music_Main);
  }

  override getObservers(): string[] {
    return [EEvent.jjc_110001, FormationModel.SetUpdate];
  }

  override handleMessage(name: string, body: unknown): void {
    if (name === EEvent.jjc_110001) this.showRedPoint();
    else if (this.visible) this.defence.onFormation(body as FormationReply);
  }

  private showEntries(): void {
    const hasTeam = FuncUtils.FuncBtnShow(EFuncType.JJC_TEAM);
    this.box_team.gray = !hasTeam;
    this.box_time.visible = FuncUtils.FuncBtnShow(EFuncType.JJC_TIME);
    this.btn_shop.visible = FuncUtils.FuncBtnShow(EFuncType.JJC_Shop);
    this.lbl_shop.text = L.getLan(C.FunctionOpenCfg[EFuncType.JJC_Shop]?.name ?? 0);
    this.entrance.play();
    if (hasTeam) this.teamEntrance.play();
  }

  private showRedPoint(): void {
    this.img_red.visible = JJCData.checkJJCShowRed();
  }

  private onLadder(): void {
    this.defence.check();
    if (ports.guide.isGuideStep(GuideId.JJC)) this.doGuideStep('next');
  }

  private onDefenceSaved(): void {
    if (!hasDefence()) return;
    R.notifyView(EEvent.jjc_arena_main);
    this.visible = false;
  }
}
