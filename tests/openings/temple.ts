import { DungeonData } from '#app/data/DungeonData';
import { WorldBossData } from '#app/data/WorldBossData';
import { C, rowsOf } from '#core/config/C';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EItemId } from '#enums/common';
import type { Openings } from '.';

const unit = (grid: number) => ({ grid, cardId: 1160105, level: 100, power: 20_000, curHp: 60, curEnergy: 40 });
const GOODS = { goodsCode: 1, goodsId: 1 };

/** A running cycle that exists only on the client. */
function holdRecord(): void {
  DungeonData.setDungeonInfo({
    power: 40_000,
    retainHeros: [unit(0), unit(1)],
    useGrid: 0,
    curLevel: 5,
    monsterHeros: [unit(0)],
    merchantType: 0,
    handTimes: 3,
    templeBuffs: [],
    hasGotTimes: [],
    endTime: DungeonData.getDungeonOpen() ? DungeonData.getEndTime() : TimeUtils.getServerTime() + 3600,
  });
}

function holdBoss() {
  const bossId = rowsOf(C.BossCfg)[0].id;
  WorldBossData.setData({
    bossInfos: [{ bossId, maxHp: 100, curHp: 50, leftTimes: 3, bossRanks: [] }],
    openTimeType: 1,
  });
  return { bossId };
}

export default {
  DungeonMainView: holdRecord,
  DungeonMonsterView: holdRecord,
  DungeonRewardView: holdRecord,
  DungeonShopView() {
    holdRecord();
    DungeonData.setGoodsDic([GOODS]);
  },
  DungeonSingleShopView: () => GOODS,
  DungeonBuyTips: () => EItemId.ITEM_11034,
  WorldBossRoomView: holdBoss,
  WorldBossInfoView: holdBoss,
} satisfies Openings;
