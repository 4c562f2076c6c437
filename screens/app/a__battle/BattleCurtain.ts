import { COVERS, caption, group, image, type Part, type Place, part, row, type Sample, sprite, view } from '../../kit';

const CARD = { width: 134, height: 178 };
/** Six cards fill the width of the stage. */
const SCALE = 0.84;
const PLACES = [0, 1, 2, 3, 4, 5];

/** A camp's name over its heroes, on the side of the field where they will stand. */
const camp = (side: 'my' | 'be', edge: Place, centerY: number): Part =>
  group({ width: 750, height: 214, centerX: 0, centerY }, [
    sprite('black', { width: 750, height: 166, y: 48, alpha: 0.5 }),
    caption(`lbl_${side}Name`, { fontSize: 30, y: 2, ...edge }),
    row(
      `row_${side}`,
      { gap: 6, centerX: 0, y: 56, height: CARD.height * SCALE },
      PLACES.map(i =>
        part('app/components/extend/HeroBigIcon', `card_${side}${i}`, { ...CARD, scaleX: SCALE, scaleY: SCALE }),
      ),
    ),
  ]);

const dusk = (place: Place): Part =>
  image({ src: 'pack/battle/battle_dusk.png', left: 0, right: 0, height: 420, ...place });

/** A preview of the battle that loads. The loading progress stands between the player's heroes and the tip. */
export default view('app/view/battle/load/BattleCurtain', [
  image('img_field', { width: 750, height: 1700, centerX: 0, centerY: 0, ...COVERS }),
  dusk({ top: 0 }),
  dusk({ bottom: 0, scaleY: -1 }),
  camp('be', { right: 30 }, -240),
  image({ src: 'pack/battle/battle_vs.png', width: 150, height: 150, centerX: 0, centerY: -52 }),
  camp('my', { left: 30 }, 136),
  caption('lbl_tip', { fontSize: 25, wrap: true, width: 640, align: 'center', centerX: 0, centerY: 374 }),
]);

const cards = (side: 'my' | 'be'): Sample =>
  Object.fromEntries(PLACES.map(i => [`card_${side}${i}`, { setHeroCardId: 1160105 }]));

export const sample: Sample = {
  img_field: { src: 'res/assets/a__scene/3dbg/moor.jpg' },
  lbl_myName: '沼地深处旅人',
  lbl_beName: '石楠谷的主人',
  ...cards('my'),
  ...cards('be'),
  lbl_tip: '快速探索能立刻得到两小时的挂机奖励，每天第一次免费',
};
