import { GuideModelShow } from '#enums/guide';
import { guideRows, silent, talk } from './guideRows';

/** The welcome and the naming. Every other guide stands in the table file of its feature. */
export default [
  guideRows('GuideTalk', { sort: 1 }, [
    talk(0, '雾散了……你看见灯光了吗？欢迎来到羽沼！这里的每一片羽毛，都写着一位英雄的故事。'),
  ]),
  guideRows('ChangeName', { sort: 2 }, [
    talk(0, '我是墨铃，羽沼的记录者。我想为你翻开新的一页……可是，该怎么称呼你呢？'),
    silent(5),
    talk(10, '写好了！从今天起，羽沼会记住这个名字。去城里走走吧，英雄们都在等着你。', GuideModelShow.Right),
  ]),
];
