import { ShopCtrl } from '#app/controllers/ShopCtrl';
import { JJCCrossData } from '#app/data/JJCCrossData';
import { JJCData } from '#app/data/JJCData';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTimeData } from '#app/data/JJCTimeData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FormationModel } from '#app/model/FormationModel';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { JJCModel } from '#app/model/JJCModel';
import { JJCTimeModel } from '#app/model/JJCTimeModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { JJCCrossState } from '#enums/arenas';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SoundIds } from '#enums/sound';
import type { Nodes } from '#generated/nodes';
import { hasDefence, LadderDefence } from './arena/LadderDefence';
import { TeamBanner } from './team/TeamBanner';

export interface JJCMainView extends Nodes<'jjc/JJCMain'> {}

/** The arena hub: a banner for each arena, and the way to the arena shop. */
export class JJCMainView extends AView {
  override $viewName = 'JJCMainView';

  private readonly team = new TeamBanner(this);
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
    this.box_cross.on('click', this, () => R.notifyView(EEvent.jjc_cross_main));
    this.box_time.on(
      'click',
      this,
      () => FuncUtils.FuncOpen(EFuncType.JJC_TIME, true) && R.notifyView(EEvent.JJCTimeMain),
    );
    this.btn_shop.on('click', this, () => ShopCtrl.OpenShop(EFuncType.JJC_Shop));

    this.askArenas();
    this.showRedPoint();
  }

  override onRefresh(): void {
    this.visible = true;
    this.showRedPoint();
    this.team.refresh();
  }

  protected override doDestroy(): void {
    JJCTeamData.recruitTeamId = 0;
    RedPointMgr.updateRedPoint(EFuncType.JJC);
    SoundUtils.play(SoundIds.Music_Main);
  }

  protected override reactions(): Reactions {
    const showRedPoint = () => this.showRedPoint();
    return {
      [EEvent.jjc_110001]: showRedPoint,
      [EEvent.jjc_261005]: showRedPoint,
      [EEvent.jjc_261010]: showRedPoint,
      [EEvent.jjc_261013]: showRedPoint,
      [EEvent.jjc_363001]: showRedPoint,
      [EEvent.jjc_261014]: () => {
        if (JJCCrossData.matchState === JJCCrossState.PREMATCH_B && !JJCCrossData.meleeData)
          JJCCrossModel.ArenaCrossPreMatchGetInfoReq_261005();
        this.showRedPoint();
      },
      ...this.team.reactions,
      [FormationModel.SetUpdate]: formation => this.defence.onFormation(formation, this.visible),
    };
  }

  private showEntries(): void {
    const hasTeam = this.team.start();
    this.box_time.visible = FuncUtils.FuncBtnShow(EFuncType.JJC_TIME);
    this.btn_shop.visible = FuncUtils.FuncBtnShow(EFuncType.JJC_Shop);
    this.lbl_shop.text = L.getLan(C.FunctionOpenCfg[EFuncType.JJC_Shop]?.name ?? 0);
    this.entrance.play();
    if (hasTeam) this.teamEntrance.play();
  }

  private askArenas(): void {
    OpeningRequests.askUnless(JJCData.arenaData, () => JJCModel.ArenaGetInfoReq_110001());
    JJCCrossModel.ArenaGetTimeInfoReq_261014();
    if (!this.box_time.visible) return;
    JJCTimeModel.TimeArenaGetSeasonReq_363011();
    // The banner shows before the arena opens, and the server would refuse.
    if (!JJCTimeData.arenaData && FuncUtils.FuncOpen(EFuncType.JJC_TIME)) JJCTimeModel.TimeArenaGetInfoReq_363001();
  }

  private showRedPoint(): void {
    this.img_red.visible = JJCData.checkJJCShowRed();
    this.img_crossRed.visible = JJCCrossData.checkJJCCrossShowRed();
    this.img_timeRed.visible = JJCTimeData.checkJJCTimeShowRed();
  }

  private onLadder(): void {
    this.defence.check();
  }

  private onDefenceSaved(): void {
    if (!hasDefence()) return;
    R.notifyView(EEvent.jjc_arena_main);
    this.visible = false;
  }
}
