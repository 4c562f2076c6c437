import { DEFAULT_DICE, DEFAULT_KEY } from '#enums/activityGames';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { kindOf } from './activityCalendar';
import { prop } from './give';
import { idsOf } from './ids';
import { plainProp } from './items';
import type { Seed, Seeds } from './seeds';

const id = idsOf('activityGames');

/** The currencies of activities. */
export const ActProp = {
  Dice: DEFAULT_DICE,
  Key: DEFAULT_KEY,
  Acorn: id(1),
  Lantern: id(2),
  Mooncake: id(3),
  Horn: id(4),
};

/** The activities that these props belong to. */
export const Act = {
  Exchange: 6010001,
  Drop: 6018001,
  Boss: 6210001,
  Dice: 6222001,
  Cards: 6223001,
};

/** Every stage of the campaign has this drop. Each of its items falls only while its activity runs. */
export const ACTIVITY_DROP = id(1);

const RED_WHEN_NEW = 1;
const IDLING = EEvent.HangUpView;
/** The jump to an activity's tab has the activity's id. */
const to = (activityId: number): string => String(activityId);
const jump = (activityId: number, desId: string): Seed<'InterfaceIdCfg'> => ({
  id: activityId,
  actType: kindOf(activityId),
  activeId: [activityId],
  functionId: EFuncType.Activity,
  desId,
});

/** `actId` keeps the prop's red point in the bag off while its activity is closed. */
const activityProp = (id: number, actId: number, icon: string, name: string, des: string, getPath: string) =>
  plainProp({
    id,
    icon: `act_${icon}.png`,
    name,
    des,
    quality: 4,
    redPoint: RED_WHEN_NEW,
    value: [{ actId }],
    getPath,
  });

const props: Seed<'PropCfg'>[] = [
  activityProp(ActProp.Dice, Act.Dice, 'dice', '珊瑚骰子', '在深海寻宝中投掷一次。完成活动任务获得。', to(Act.Dice)),
  activityProp(ActProp.Key, Act.Cards, 'key', '幸运钥匙', '在幸运寻宝中翻开一张牌。完成活动任务获得。', to(Act.Cards)),
  activityProp(ActProp.Acorn, Act.Drop, 'acorn', '金橡果', '挂机获得，在“奇遇”的掉落兑换中使用。', IDLING),
  activityProp(ActProp.Lantern, Act.Exchange, 'lantern', '节日花灯', '挂机获得，在“奇遇”的节日兑换中使用。', IDLING),
  activityProp(ActProp.Mooncake, Act.Exchange, 'cake', '蜜糖月饼', '挂机获得，在“奇遇”的节日兑换中使用。', IDLING),
  activityProp(ActProp.Horn, Act.Boss, 'horn', '魔王之角', '挑战魔王获得，在魔王来袭的兑换商店使用。', to(Act.Boss)),
];

export default {
  PropCfg: props,
  InterfaceIdCfg: [jump(Act.Dice, '深海寻宝'), jump(Act.Cards, '幸运寻宝'), jump(Act.Boss, '魔王来袭')],
  DropCfg: [
    {
      dropId: ACTIVITY_DROP,
      dropItems: [
        { ...prop(ActProp.Acorn, 2), prob: 5000, activityid: Act.Drop },
        { ...prop(ActProp.Lantern), prob: 4000, activityid: Act.Exchange },
        { ...prop(ActProp.Mooncake), prob: 1500, activityid: Act.Exchange },
      ],
    },
  ],
} satisfies Seeds;
