import { XSTaskData } from '#app/data/XSTaskData';
import { BountyUseType } from '#enums/bounty';
import { prop } from '../../server/tables/give';
import { Item } from '../../server/tables/items';
import type { Openings } from '.';

export default {
  XSTaskInfoView: () => {
    XSTaskData.setData([{ id: 1, rid: 1, taskId: 401, msgPartakeHero: [], locking: false, endTime: 0 }]);
    return 1;
  },
  XSAddMoreTask: () => ({ itemData: prop(Item.BountyScroll, 3), num: 3, useType: BountyUseType.Normal }),
} satisfies Openings;
