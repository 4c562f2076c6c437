import { caption, digits, group, image, type Place, part, type Sample, view } from '../../kit';

const battle = (name: string) => `pack/battle/battle_${name}.png`;
/** Wide stages show more than the controls take. */
const WIDE = { left: -300, right: -300 };
/** Energy runs from the medal of a totem to the right. */
const BAR = { x: 66, width: 196, height: 24 };
const SLICE = '0,14,0,14';

const totem = (prefix: string, names: { ground: string; energy: string; icon: string }, at: Place) => [
  image(names.ground, { src: 'pack/a__common/bar.png', slice: SLICE, ...BAR, ...at }, [
    image(names.energy, { src: 'pack/a__common/bar_blue.png', slice: '0,11,0,11', x: 3, y: 3, width: 190, height: 18 }),
  ]),
  image(prefix, { src: battle('medal'), width: 90, height: 90, x: 9 }, [
    image(names.icon, { width: 66, height: 66, centerX: 0, centerY: 0 }),
  ]),
];

const halo = (box: string, emblem: string, place: Place) =>
  group(box, { width: 96, height: 96, ...place }, [part('app/view/battleSet/comp/BattleHaloComp2', emblem)]);

const key = { width: 80, height: 84, pressed: true };

export default view('app/view/battle/layer/BattleUiLayer', [
  image({ src: 'pack/battle/battle_dusk.png', ...WIDE, top: 0, height: 150, alpha: 0.8 }),
  image({ src: 'pack/battle/battle_dusk.png', ...WIDE, bottom: 0, height: 334, scaleY: -1 }),
  ...totem('img_bett', { ground: 'img_topbg', energy: 'img_beEnergy', icon: 'img_bettIcon' }, { top: 41 }),
  image('img_round', { src: battle('round'), width: 192, height: 90, centerX: 0, top: 7 }, [
    digits('lab_round', { font: 'bmFont1', centerX: 0, y: 20 }),
    caption('lab_batnum', { fontSize: 18, color: '#d9e2ff', centerX: 0, y: 10 }),
  ]),
  halo('box_beHalo', 'comp_beHalo', { right: 12, top: 3 }),
  group({ left: 0, right: 0, bottom: 184, height: 90 }, [
    ...totem('img_mytt', { ground: 'img_btbg', energy: 'img_myEnergy', icon: 'img_myttIcon' }, { top: 33 }),
    halo('box_halo', 'comp_myHalo', { x: 296, y: -3 }),
    group('box_keys', { x: 556, y: 3, width: 184, height: 84 }, [
      image('img_speed', { src: battle('speed'), x: 0, y: 0, ...key }, [
        caption('lab_speed', { text: 'x1', fontSize: 22, strokeColor: '#5d3600', centerX: 0, y: 43 }),
      ]),
      image('img_skip', { src: battle('skip'), x: 104, y: 0, ...key }),
    ]),
  ]),
  part('app/components/chat/ChatComp', 'chatcomp', { left: 0, bottom: 0 }),
]);

export const sample: Sample = {
  img_bettIcon: { src: 'res/assets/icon/totemIcon/totem_1_1.png' },
  img_myttIcon: { src: 'res/assets/icon/totemIcon/totem_2_1.png' },
  img_beEnergy: { width: 90 },
  lab_round: '回合3',
  lab_batnum: '2/3场',
  lab_speed: 'x2',
};
