import { column, frame, group, panel, part, row, type Sample, view } from '../kit';

// Filters of lists, and small amounts beside them: npm run gallery -- Filters

const KIT = 'app/components/extend/';
const cost = (name: string) => part(`${KIT}ItemCost`, name);

export default view('View', [
  frame('night'),
  column({ centerX: 0, top: 40, gap: 16 }, [
    part(`${KIT}TypeSelectList`, 'camps'),
    part(`${KIT}TypeSelectList`, 'colours'),
    part(`${KIT}SortTypeSelect`, 'stars'),
    part(`${KIT}TypeSelectList2`, 'runes'),
    group({ width: 640, height: 270 }, [part(`${KIT}sort/SortComp`, 'sort', { x: 0, bottom: 0 })]),
  ]),
  panel('night', { left: 24, right: 24, top: 720, height: 330 }, [
    column({ left: 30, top: 30, gap: 16 }, [
      row({ gap: 24 }, [cost('cheap'), cost('dear'), part(`${KIT}ItemNum`, 'tickets')]),
      part(`${KIT}BattleStarItem`, 'won'),
      part(`${KIT}BattleStarItem`, 'lost'),
      part(`${KIT}ItemTimeLimit`, 'limit'),
    ]),
  ]),
  panel('paper', { left: 24, right: 24, top: 1070, height: 160 }, [
    row({ left: 40, top: 30, gap: 40 }, [part(`${KIT}CouponIcon`, 'coupon'), part(`${KIT}CouponIcon`, 'beside')]),
  ]),
]);

export const sample: Sample = {
  camps: { init: 1 },
  colours: { init: 3 },
  stars: { setStarBaseIndex: 5, init: [4, 1] },
  runes: { init: 5, showRed: { 2: 1 } },
  sort: { init: [1, 5], m_SortPanel: { visible: true } },
  cheap: { setItemJSON: { attr: 6, id: 0, num: 0 } },
  dear: { setItemJSON: { attr: 7, id: 0, num: 150000 } },
  tickets: { setIcon: { attr: 2, id: 11021 }, setNum: 12 },
  won: { lbl_des: '10回合内获胜', img_star: { src: 'pack/a__com_main/com_star8.png' } },
  lost: { lbl_des: '没有英雄阵亡', img_star: { src: 'pack/a__com_main/com_star9.png' }, img_line: { visible: false } },
  limit: { lbl_time: '有效期剩余3天 05:20:11，到期后自动消失' },
  coupon: { setCoupon: 11021, leftTime: '59:05' },
  beside: { setCoupon: 11021, leftTime: '2天', setLayout: false },
};
