import { column, frame, group, list, panel, part, type Sample, view } from '../kit';

// Tabs, titles and notices: npm run gallery -- Windows

const KIT = 'app/components/';
/** Each kind of tab, with its height. */
const TABS = { ATabItem: 108, ATabItem1: 74, TabItem1: 72, TabItem2: 74, TabItem3: 47, TabItem4: 59 };

const tabs = Object.entries(TABS).map(([cell, height]) =>
  list(cell, { cell: `${KIT}extend/${cell}`, direction: 'horizontal', width: 620, height, gapX: 4 }),
);

export default view('View', [
  frame('night'),
  column({ left: 40, top: 40, gap: 18 }, tabs),
  panel('paper', { left: 24, right: 24, top: 620, bottom: 24 }, [
    column({ centerX: 0, top: 30, gap: 24, align: 'center' }, [
      part(`${KIT}pop/TitleSplit`, 'gold'),
      part(`${KIT}pop/TitleSplit`, 'steel'),
      group({ width: 600, height: 196 }, [
        part(`${KIT}pop/ItemEmpty`, { centerX: 0 }),
        part(`${KIT}extend/ABtnList`, 'buttons', { right: 20 }),
      ]),
      part(`${KIT}pop/ItemEmpty2`, 'empty'),
    ]),
  ]),
]);

/** A tab as its list would fill it. */
const tab = (text: string, type: number): Sample => ({
  updateCell: { text, type, icon: 'bag', myName: 1880006 },
  selected: type === 1,
});
const cells = ['日常', '周常', '成就'].map(tab);

export const sample: Sample = {
  ...Object.fromEntries(Object.keys(TABS).map(cell => [cell, cells])),
  gold: { setTextCon: '奖励预览' },
  steel: { setTextCon: '属性加成', setLines: 'gray' },
  buttons: { updateList: { list: ['私聊', '加为好友', '查看信息'].map((text, type) => ({ text, type })) } },
  empty: { setTips: '你还没有加入公会。<br>加入公会后，就能领取公会商店的奖励了。' },
};
