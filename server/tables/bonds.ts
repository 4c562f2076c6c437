import { BattleAttrType as Key } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { roster } from './heroes';
import { numbered } from './lines';
import { amend, type Seeds } from './seeds';

const BONDS: [name: string, heroes: string, des: string, outLine: string][] = [
  ['四方初誓', '烬羽 潮音 石楠 曦冠', '四位旅人在荒原上立下第一个誓言', '3a2060'],
  ['不熄之炉', '烬羽 炉心 焚语', '只要炉火还在，就有归来的地方', '5a1c10'],
  ['深海回响', '裂浪 深锚 潜流', '潮水退去以后，歌声仍在海底', '10305a'],
  ['月下密林', '墨隐 月镰 夜枭 古橡', '林中的守夜人从不点灯', '12402e'],
  ['长空信使', '听风 晴翼 落墨 昼王', '风把每一封信送到该去的地方', '5a3c0c'],
];

const gains = (type: number, health: number, attack: number) => [
  { type, attr: Key.MaxHp, num: health },
  { type, attr: Key.ATTACK, num: attack },
];

const bonds: Seeds = {
  HeroFetterTypeCfg: BONDS.map(([name, heroes, des, outLine], i) => ({
    type: i + 1,
    name,
    fetterHero: heroes.split(' ').map(hero => roster.find(({ name }) => name === hero)!.id),
    des,
    back: `fetter_${i + 1}.png`,
    outLine,
  })),
  HeroFetterCfg: BONDS.flatMap(([, heroes], i) =>
    [
      { step: 1, num: 2, star: 1, attr: gains(1, 800, 80) },
      { step: 2, num: 3, star: 5, attr: gains(2, 200, 200) },
      { step: 3, num: heroes.split(' ').length, star: 8, attr: gains(2, 400, 300) },
    ].map(row => ({ id: 10 * (i + 1) + row.step, type: i + 1, ...row })),
  ),
};

const rules = {
  functionId: EFuncType.HeroFetter,
  desBar: '羁绊说明',
  desCon: numbered(
    '先设置至少一名外援，供其他玩家借用，才能激活羁绊。',
    '放入足够数量和星级的英雄即可激活，羁绊中的每种英雄都获得加成。缺少的英雄可以借用其他玩家的外援。',
    '同一名英雄只能放入一个羁绊。',
  ),
};

export default [bonds, amend({ FunctionOpenCfg: [rules] })];
