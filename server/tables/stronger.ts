import { FormatType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { CHEST_FLOORS } from '#enums/expedition';
import { FORMATION_SIZE } from '#enums/formation';
import { GuideModelShow } from '#enums/guide';
import { TEAM_SIZE } from '#enums/teamDungeon';
import { formOf } from './battle/monsters';
import { JUMP_TO_DIAMONDS } from './coupons';
import { afterStage, guideRows, point, talk } from './guideRows';
import { roster } from './heroes';
import { idsOf } from './ids';
import { shopJump } from './jumps';
import { inWords } from './lines';
import { EXPLORED_HOURS, MILESTONE_STEP, TEAM_DUNGEON } from './rules';
import type { Seeds } from './seeds';
import { RISK_PRICES } from './settings';

const id = idsOf('becomeStronger');

/**
 * One for each camp, in their order: the heroes of the front row, then of the back, as the text recommends. A card shows
 * the first line of the text, its window all.
 */
const FORMATIONS: [name: string, heroes: string, ...text: string[]][] = [
  [
    '炽焰强攻',
    '铁翎 晴翼 烬羽 听风 焚语 琴歌',
    '三名炽焰英雄压阵，趁对手立足未稳时猛攻。',
    '前排站守卫和战士，撑过第一轮；炽焰的输出英雄站后排。',
    '材料先集中给一名输出英雄，他的星级决定这套阵容的上限。',
  ],
  [
    '潮汐控场',
    '裂浪 晴翼 深锚 石楠 潮音 潜流',
    '以潮汐英雄为核心，堆高速度，抢先打乱对手。',
    '速度高的英雄先出手。把提升速度的装备和战灵留给带控制技能的英雄。',
    '前排有一名守卫就够，其余位置留给输出和控制。',
  ],
  [
    '林野消耗',
    '古橡 晴翼 深锚 狐灯 琴歌 石楠',
    '林野英雄顶住前排，回合越久越占上风。',
    '前排放两名耐打的英雄，后排至少带一名祭司。',
    '对手伤害不高却很难打倒时，用这套阵容最稳。',
  ],
  [
    '晨曦守护',
    '古橡 晴翼 深锚 逐日 曦冠 石楠',
    '晨曦英雄稳住阵脚，适合需要全员存活的关卡。',
    '守卫和祭司都要上阵，再带一名输出英雄收尾。',
    '仍然有人倒下时，先提升他的防具，再调整站位。',
  ],
  [
    '暮影突袭',
    '墨隐 骨闸 月镰 夜枭 星杖翁 石楠',
    '暮影英雄集中出手，先击倒最危险的敌人。',
    '输出英雄都站后排，前排只要撑住两三个回合。',
    '一轮打不倒对手时，先给输出英雄换上更好的武器。',
  ],
];

const HERO_POWER = 25_000;

/** Screens read a formation from a group of monsters. */
function groupOf(group: number, heroes: string): Seeds {
  const monsters = heroes.split(' ').map((hero, slot) => {
    const { cardId, lel } = formOf(roster.find(({ name }) => name === hero)!.id, HERO_POWER);
    return { id: 10 * group + slot + 1, cardId, lel };
  });
  const members = Object.fromEntries(monsters.map(({ id }, slot) => [`m${slot + 1}`, id]));
  return { MonsterCfg: monsters, MonsterGroupCfg: [{ id: group, ...members, type: FormatType.common }] };
}

type Way = [name: string, des: string, star: number, jump: EEvent | number];

const RESOURCES: [icon: string, name: string, des: string, ways: Way[]][] = [
  [
    'coin',
    '金币',
    '升级英雄、合成装备都要用到',
    [
      ['战役挂机', '离线也有收益，关卡越高越多', 5, EEvent.HangUpView],
      ['点金手', '每天都有免费次数', 4, EEvent.MidaOpen],
      ['金币副本', '通关一次以后就能扫荡', 4, EEvent.Daily_Main],
      ['迷雾矿区', '占领矿脉，记得回来收取矿车', 3, EEvent.Mine_MineEnterOpen],
      ['血色神殿', '每一层都有金币，越深越多', 4, EEvent.DungeonOpen],
      ['公会冒险', '每次挑战首领都有金币', 3, EEvent.GuildRiskViewOpen],
      ['虚空远征', `航路上的${inWords(CHEST_FLOORS.length)}个宝箱装满了金币`, 4, EEvent.EYuanZhengMain],
      ['阵营试炼', '最近通过的一关每天都能扫荡', 3, EEvent.SuperTeam],
    ],
  ],
  [
    'gem',
    '钻石',
    '用于召唤、购物和增加次数',
    [
      ['悬赏栏', '派出空闲的英雄，到时领取报酬', 4, EEvent.XSTaskView],
      ['日常任务', '每天完成任务，还能领召唤券', 5, EEvent.DailyTasksMain],
      ['成就', '每达成一步都有钻石', 4, EEvent.AchievementView],
      ['无尽之塔', '一层层往上爬，领取通关奖励', 4, EEvent.TowerMain],
      ['竞技场', '排名越高，结算奖励越多', 4, EEvent.jjc_arena_main],
      ['职业试炼', `每通过${inWords(MILESTONE_STEP)}关，领取里程碑奖励`, 3, EEvent.SuperTask],
      ['阵营试炼', '每一关的首次通关都有钻石', 3, EEvent.SuperTeam],
      ['世界首领', '伤害越高，排名奖励越多', 4, EEvent.WBossMain],
      ['公会寻宝', '击败自己发现的首领', 3, EEvent.GuildExploreBossListOpen],
      ['幸运问答', '每天中午答题，猜中越多奖励越多', 2, EEvent.LuckyQueOpen],
      ['邀请好友', '好友达成目标，双方都有奖励', 2, EEvent.Share_MainOpen],
      ['充值', '立刻获得钻石，并提升VIP等级', 5, JUMP_TO_DIAMONDS],
    ],
  ],
  [
    'scroll_5',
    '英雄',
    '更高星级的英雄是战力的根本',
    [
      ['召唤法阵', '别忘了每天的免费召唤', 5, EEvent.MatrixView],
      ['虚空法阵', '指定阵营，召唤想要的英雄', 4, EEvent.XKFZView],
      ['英雄合成', '把多余的英雄合成更高的星级', 4, EEvent.HeroComView],
      ['每日签到', '坚持签到，领取高级召唤券', 3, EEvent.SignMain],
      ['狂欢月', '提升狂欢等级，领取召唤券', 3, EEvent.CrazyMoonView],
      ['英雄副本', '每天收集五星英雄的碎片', 3, EEvent.Daily_Main],
    ],
  ],
  [
    'spirit_flame',
    '灵焰与突破石',
    '提升英雄的等级和等级上限',
    [
      ['快速探索', `立刻获得${inWords(EXPLORED_HOURS)}小时的挂机奖励`, 5, EEvent.HangUpFastView],
      ['升级副本', '每天获得灵焰和突破石', 4, EEvent.Daily_Main],
      ['虚空远征', '每座浮岛都有灵焰，宝箱里有突破石', 4, EEvent.EYuanZhengMain],
      ['血色神殿', '守卫掉落灵焰，商人出售突破石', 4, EEvent.DungeonOpen],
      ['悬赏栏', '不少委托以灵焰和突破石为报酬', 3, EEvent.XSTaskView],
      ['英雄祭坛', '分解用不到的英雄，收回材料', 3, EEvent.HeroResolveView],
    ],
  ],
  [
    'helm',
    '装备',
    '穿齐一套，还有套装属性',
    [
      ['战役挂机', '挂机时会不断掉落装备', 5, EEvent.HangUpView],
      ['装备合成', '把低级装备合成更好的装备', 4, EEvent.Equip_ComposeMain],
      ['集市', '货架会刷新，常去看看', 3, EEvent.ShopMain],
      ['迷雾矿区', '开采矿晶锭，在矿区商店换装备', 3, EEvent.Mine_MineEnterOpen],
    ],
  ],
  [
    'spirit_soul',
    '战灵',
    '集齐同一套装，唤醒战灵之力',
    [
      ['战灵试炼', '每一关都会掉落战灵', 5, EEvent.WarSpiritRiskEnterView],
      ['战灵祈福', '累计祈福必得稀有战灵', 4, EEvent.WarSpiritPray],
      ['战灵商城', '用战灵之魂换取缺少的部位', 4, EEvent.WarSpiritShop],
    ],
  ],
  [
    'crystal',
    '水晶与图腾',
    '收集水晶粉末和图腾的材料',
    [
      [
        '噩梦地宫',
        `${inWords(TEAM_SIZE)}人组队，每天${inWords(TEAM_DUNGEON.rewards)}次通关奖励`,
        5,
        EEvent.team_MainView,
      ],
      ['职业试炼', '修罗之路的每一关都有水晶粉末', 3, EEvent.SuperTask],
      ['试炼商店', '用试炼的报酬换取残片和图腾之心', 4, shopJump(EFuncType.TaskShop)],
      ['许愿池', '许愿有机会得到图腾残片和图腾之心', 3, EEvent.Fountain_FountainView],
    ],
  ],
  [
    'relic_oil',
    '圣油与圣尘',
    '提升圣器，强化整个阵营',
    [['圣器试炼', '每天都能挑战或扫荡，每周还有排名奖励', 5, EEvent.ShengqiTaskView]],
  ],
  [
    'guildCoin',
    '公会币',
    '学习公会科技，提升整个职业',
    [
      ['公会捐献', '每天捐献一次，公会也得到经验', 5, EEvent.GuildDonateViewOpen],
      [
        '公会冒险',
        `每天${inWords(RISK_PRICES.filter(price => !price).length)}次免费挑战，还有通关宝箱`,
        5,
        EEvent.GuildRiskViewOpen,
      ],
      ['公会寻宝', '帮伙伴打首领也有奖励', 4, EEvent.GuildExploreBossListOpen],
      ['公会争霸', '每次进攻都有奖励，争霸结束再领一份', 4, EEvent.GuildBattleMainViewOpen],
    ],
  ],
  [
    'skin2',
    '皮肤',
    '改变英雄的外观，还能增加属性',
    [
      ['圣物商店', '每周都能购买皮肤碎片', 5, shopJump(EFuncType.Sacred_Shop)],
      ['竞技商店', '用竞技币换取典藏皮肤的碎片', 4, shopJump(EFuncType.JJC_Shop)],
    ],
  ],
];

/** What a hero can be measured by, in the order of `GrowthKind`. */
const GROWTH: [icon: string, name: string, des: string, jump: EEvent][] = [
  ['spirit_flame', '英雄等级', '用灵焰提升等级', EEvent.HeroBag],
  ['rune_night', '英雄突破', '用突破石提高等级上限', EEvent.HeroBag],
  ['scroll_5', '英雄星级', '合成更高星级的英雄', EEvent.HeroComView],
  ['helm', '装备', '合成并穿上更好的装备', EEvent.Equip_ComposeMain],
  ['crystal', '水晶', '用水晶粉末提升水晶', EEvent.HeroBag],
  ['sun_stone', '神器', '佩戴并强化神器', EEvent.HeroBag],
  ['guildCoin', '公会科技', '学习本职业的公会科技', EEvent.GuildSkillViewOpen],
];

const MARKET = [
  ['gold', '集市里什么值得买？', '先买用金币标价的灵焰和突破石。<br>用钻石标价的商品，等到打折再买更划算。'],
  ['soul', '英魂怎么用？', '分解英雄会得到英魂。<br>把它攒起来，在祭坛商店换取主力英雄的碎片。'],
  ['arena', '竞技币换什么？', '竞技币来自竞技场的排名奖励和每周宝箱。<br>优先换取五星英雄的碎片。'],
  ['spirit', '战灵之魂换什么？', '先补齐套装里缺少的部位，再换洗练石。<br>战灵商城的限购次数每周一恢复。'],
];

const QUESTIONS = [
  [
    'swords',
    '关卡打不过怎么办？',
    '先给上阵的英雄升级、穿好装备，再调整站位：耐打的英雄放在前排，输出和治疗放在后排。',
  ],
  ['helm', '应该先培养哪些英雄？', '把材料集中给上阵的英雄，尤其是一名五星输出。英雄点赞排行榜可以作为参考。'],
  ['hero_soul', '多余的英雄要分解吗？', '一星的可以放心分解。二星及以上的英雄是合成和觉醒的材料，最好留着。'],
  [
    'banner',
    '阵营有什么用？',
    `${inWords(FORMATION_SIZE)}名英雄全部上阵，就会激活阵型光环。同阵营的英雄越多，全队的加成越高。`,
  ],
  ['hourglass', '速度重要吗？', '速度高的英雄先出手。带有控制技能的英雄抢到先手，往往能决定胜负。'],
  ['spirit_soul', '战灵怎样搭配？', '两件同套装的战灵激活属性，四件激活更强的效果。套装的星级以其中最低的一件为准。'],
  [
    'guildCoin',
    '加入公会有什么好处？',
    '公会科技能提升同一职业的所有英雄。捐献、冒险和争霸带来公会币，用来学习公会科技，或在公会商店换取材料。',
  ],
  ['calendar', '每天上线先做什么？', '领取挂机奖励，用掉免费的召唤、点金手和快速探索，再去打日常副本和竞技场。'],
];

export default [
  {
    StrenghzrtjCfg: FORMATIONS.map(([nameId, , ...text], i) => ({
      id: i + 1,
      monsterId: id(i + 1),
      type: 1,
      nameId,
      desId: text.join('\n'),
    })),
    StrengthzyCfg: RESOURCES.map(([icon, typenId, des1Id], i) => ({ id: i + 1, img1: `${icon}.png`, typenId, des1Id })),
    StrengthzytjCfg: RESOURCES.flatMap(([, , , ways], i) =>
      ways.map(([nameId, desId, star, jump], n) => ({
        id: 100 * (i + 1) + n,
        type: i + 1,
        nameId,
        desId,
        star,
        getPath: Number(jump),
      })),
    ),
    StrengthyxtsCfg: GROWTH.map(([icon, nameId, des1Id, jump], i) => ({
      id: i + 1,
      img2: `${icon}.png`,
      nameId,
      des1Id,
      goPath: Number(jump),
    })),
    StrengshopCfg: MARKET.map(([icon, questionId, desId], i) => ({
      id: i + 1,
      icon: `guide_${icon}.png`,
      questionId,
      desId,
    })),
    // The table has no column for a picture, so the text begins with it.
    StrengthqaCfg: QUESTIONS.map(([icon, question, desId], i) => ({
      id: i + 1,
      questionId: `[img]res/assets/icon/itemIcon/${icon}.png#92#92[/img]　${question}`,
      desId,
    })),
  },
  ...FORMATIONS.map(([, heroes], i) => groupOf(id(i + 1), heroes)),
  guideRows('PSP', { sort: 208, ...afterStage(2, 5), funType: EFuncType.Stronger }, [
    talk(0, '敌人越来越强了。不知道该怎么变强？我这里有一本秘籍。'),
    point(1),
    point(5),
    talk(10, '推荐的阵容、各种资源的来处，都写在这里。卡关的时候就来翻一翻吧！', GuideModelShow.Right),
  ]),
];
