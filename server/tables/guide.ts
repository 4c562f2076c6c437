import { GuideId, GuideModelShow, GuideStartType, GuideStepBeginId, GuideType } from '#enums/guide';
import type { Seed, Seeds } from './seeds';

type Step = Seed<'GuideStepCfg'>;

/** The guide figure stands on one side and tells something. */
const talk = (offset: number, storyLan: string, showModel = GuideModelShow.Left): Step => ({
  id: offset,
  showModel,
  showStory: 1,
  storyLan,
  shade: 1,
});
/** Shows nothing, and leaves all input to the window that the step opens. */
const silent = (offset: number): Step => ({ id: offset });

/** A guide that a new player can't leave, except by skipping it. */
interface Forced {
  name: keyof typeof GuideId;
  steps: Step[];
}

/**
 * In the order in which they run. A guide comes with the last screen that it leads to: one that points at a
 * screen that does not exist would lock the player in.
 */
const GUIDES: Forced[] = [
  {
    name: 'GuideTalk',
    steps: [talk(0, '雾散了……你看见灯光了吗？欢迎来到羽沼！这里的每一片羽毛，都写着一位英雄的故事。')],
  },
  {
    name: 'ChangeName',
    steps: [
      talk(0, '我是墨铃，羽沼的记录者。我想为你翻开新的一页……可是，该怎么称呼你呢？'),
      silent(5),
      talk(10, '写好了！从今天起，羽沼会记住这个名字。去城里走走吧，英雄们都在等着你。', GuideModelShow.Right),
    ],
  },
];

const END = 999;

export const guide: Seeds = {
  GuideCfg: GUIDES.map(({ name }, i) => ({
    id: GuideId[name],
    guideType: GuideType.Force,
    startType: GuideStartType.Level,
    start: 1,
    end: END,
    show: 1,
    sort: i + 1,
  })),
  GuideStepCfg: GUIDES.flatMap(({ name, steps }) =>
    steps.map((step, i) => ({
      ...step,
      id: GuideStepBeginId[name] + Number(step.id),
      guideId: GuideId[name],
      guideNum: i + 1,
    })),
  ),
};
