import { EFuncType } from '#enums/EFuncType';
import { GuideModelShow } from '#enums/guide';
import { afterStage, bright, finishing, guideRows, pass, point, talk } from './guideRows';

const { Right } = GuideModelShow;

export default [
  guideRows('HeroHandle', { sort: 70, ...afterStage(1, 6), end: 20 }, [
    talk(0, '战利品里有一把武器。我们去让英雄变得更强吧。'),
    point(5, '去看看你的英雄。', Right),
    point(10, '就选这一位。'),
    bright(point(20, '先升一级试试。', Right)),
    bright(point(25, '再来一次！', Right)),
    talk(30, '升级要用到金币和灵焰。想知道它们从哪里来吗？', Right),
    point(35, '点一下图标。', Right),
    bright(talk(40, '任何道具都可以这样查看，这里还写着它的来处。')),
    bright(point(45, '再点一下就收起来。')),
    talk(50, '接下来，把新得到的武器交给英雄。', Right),
    point(55, '打开“装备”。', Right),
    point(60, '点击武器栏。', Right),
    point(65),
    finishing(point(70, '装备上它！')),
    // More gear may be ready there.
    pass(75),
  ]),
  guideRows('EquipCompose', { sort: 112, start: 10, end: 20, funType: EFuncType.EquipCompose }, [
    talk(0, '铁匠铺开张了！三件相同的装备，可以在那里打造成一件更好的。'),
    point(5),
    bright(point(10, '材料够了，开始合成！')),
    finishing(bright(point(20))),
    // Without material the guide comes straight here.
    bright(point(25, '装备会越打越多。集齐三件相同的，随时再来！')),
  ]),
];
