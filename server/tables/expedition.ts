import { EFuncType } from '#enums/EFuncType';
import { CHEST_FLOORS, DEGREES, FLOORS } from '#enums/expedition';
import { GuideModelShow } from '#enums/guide';
import type { GItem } from '#formats/records';
import { defineRefusals } from './errors';
import { certainDrop, diamonds, gold, prop } from './give';
import { finishing, guideRows, point, talk, toCity } from './guideRows';
import { idsOf } from './ids';
import { Item } from './items';
import type { Seeds } from './seeds';

const id = idsOf('expedition');
/** By difficulty. */
const OPEN_LEVELS = [32, 55, 80];

export const expeditionRefusals = defineRefusals('expedition', {
  Closed: '虚空远征正在休整',
  Chosen: '本次远征的难度已经选定',
  NotBegun: '请先选择难度',
  Finished: '本次远征已经完成',
  Fallen: '阵亡的英雄不能出战',
  TooStrong: '这名英雄的战力过高',
});

const floors = DEGREES.flatMap(degree =>
  Array.from({ length: FLOORS }, (_, i) => {
    const floor = i + 1;
    const key = degree * 100 + floor;
    const hasChest = CHEST_FLOORS.some(chestFloor => chestFloor === floor);
    const openLevel = OPEN_LEVELS[degree - 1];
    return { id: key, floor, degree, openLevel, passDropId: id(key), boxId: hasChest ? id(1000 + key) : 0 };
  }),
);

const prizeOf = (degree: number, floor: number): GItem[] => [
  prop(Item.ExpeditionCoin, (10 + 2 * floor) * degree),
  prop(Item.Spirit, (4000 + 600 * floor) * degree ** 2),
];

const chestOf = (degree: number, floor: number): GItem[] => [
  gold(10_000 * floor * degree ** 2),
  diamonds(2 * floor * degree),
  prop(Item.BreakStone, 10 * floor * degree),
  ...(floor === FLOORS ? [prop(Item.HighTicket, degree)] : []),
];

const expedition: Seeds = {
  ExploreCfg: floors,
  DropCfg: floors.flatMap(({ degree, floor, passDropId, boxId }) => [
    certainDrop(passDropId, prizeOf(degree, floor)),
    ...(boxId ? [certainDrop(boxId, chestOf(degree, floor))] : []),
  ]),
};

export default [
  expedition,
  expeditionRefusals.seeds,
  guideRows('YuanZheng', { sort: 232, start: OPEN_LEVELS[0], funType: EFuncType.YuanZheng }, [
    toCity,
    talk(5, '山顶的飞船升起了帆，通往虚空的航路开启了！我们也去看看吧。'),
    point(10),
    // For a run that has begun already this is the last step.
    finishing(talk(15, '航路上有十五座浮岛。英雄受的伤会带到下一战，记得让大家轮流上场。', GuideModelShow.Right)),
    point(20),
    point(25),
    point(30),
  ]),
];
