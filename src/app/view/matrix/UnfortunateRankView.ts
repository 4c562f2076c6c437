import { MatrixData } from '#app/data/MatrixData';
import { RoleData } from '#app/data/RoleData';
import { MatrixModel } from '#app/model/MatrixModel';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { clamp } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface UnfortunateRankView extends Nodes<'matrix/UnfortunateRankView'> {}

const TEXT_OWN_RANK = 2090002;
const TEXT_UNRANKED = 2090003;
const TEXT_OWN_COUNT = 2090007;
const PAGE_SIZE = 5;
const LONG_STEP = 10;

/** The week's longest runs of summons without a five-star hero, and their rewards. */
export class UnfortunateRankView extends AView {
  private page = 1;

  protected override onCreate(): void {
    this.popUp.ruleType = GameRuleType.UnfortunateRank;
    this.btn_back10.on('click', this, () => this.showPage(this.page - LONG_STEP));
    this.btn_back.on('click', this, () => this.showPage(this.page - 1));
    this.btn_on.on('click', this, () => this.showPage(this.page + 1));
    this.btn_on10.on('click', this, () => this.showPage(this.page + LONG_STEP));
    this.list_reward.array = rowsOf(C.BadluckrewardCfg);
    this.list_tab.array = [{ text: '排行展示' }, { text: '奖励预览' }];
    this.list_tab.selectHandler = index => {
      this.box_rank.visible = index === 0;
      this.list_reward.visible = index === 1;
    };
    this.list_tab.selectedIndex = 0;
    this.showPage(1);
    MatrixModel.SummonHeroBadLuckRankReq();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.MatrixUnfortunateRankBack];
  }

  override handleMessage(): void {
    this.showPage(this.page);
  }

  private showPage(wanted: number): void {
    const { unfortunateRankData, unfortunateRankTimes } = MatrixData;
    const ranks = unfortunateRankData ?? [];
    const lastPage = Math.max(1, Math.ceil(ranks.length / PAGE_SIZE));
    this.page = clamp(1, lastPage, wanted);
    this.lbl_page.text = this.page;
    this.btn_back.gray = this.btn_back10.gray = this.page === 1;
    this.btn_on.gray = this.btn_on10.gray = this.page === lastPage;
    const own = ranks.find(({ name }) => name === RoleData.nick);
    this.lbl_ownRank.text = own ? L.getLanFM(TEXT_OWN_RANK, own.rank) : L.getLan(TEXT_UNRANKED);

    if (!unfortunateRankData) return;
    this.list_rank.array = ranks
      .slice((this.page - 1) * PAGE_SIZE, this.page * PAGE_SIZE)
      .map(row => ({ ...row, score: row.value }));
    this.lbl_ownCount.text = L.getLanFM(TEXT_OWN_COUNT, unfortunateRankTimes);
  }
}
