import { entryOfRole } from '#app/components/ranking/RankingRow';
import { RoleData } from '#app/data/RoleData';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ROADS } from '#enums/trials';
import type { Nodes } from '#generated/nodes';

export interface SuperTaskRankView extends Nodes<'superTask/SuperTaskRankView'> {}

const TEXT_OWN_RANK = 5000103;
const TEXT_UNRANKED = 3000018;

const green = (value: number): string => TextUtils.setColorString(value, '31be1e');

/** The players who climbed highest, with a tab for each road. */
export class SuperTaskRankView extends AView {
  protected override onCreate(): void {
    this.ranking.list.emptyText = '暂时没有排行信息';
    this.list_tab.array = ROADS.map(road => ({ text: SuperTaskData.getNameByType(road) }));
    this.list_tab.selectHandler = index => {
      this.ranking.list.scrollTo(0);
      R.notifyView(EEvent.SuperRankInfo, ROADS[index]);
    };
    this.list_tab.selectedIndex = 0;
  }

  override getObservers(): NotificationName[] {
    return [EEvent.SuperRankResp];
  }

  override handleMessage(): void {
    const ranks = SuperTaskData.rankData[SuperTaskData.rankType];
    // Level 0 hides the head's level.
    const entries = ranks.map(({ ranking, check, roleBase }) => entryOfRole({ ...roleBase, level: 0 }, ranking, check));
    const own = ranks.find(({ roleBase }) => RoleData.checkIsMy(roleBase.rid));
    this.ranking.show({ entries });
    this.lbl_rank.text = L.getLanFM(TEXT_OWN_RANK, own ? green(own.ranking) : L.getLan(TEXT_UNRANKED));
    this.lbl_level.text = own ? `我的层数：${green(own.check)}` : '';
  }
}
