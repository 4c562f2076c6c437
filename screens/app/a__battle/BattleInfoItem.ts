import { frame, group, image, item, label, type Part, type Place, part, type Sample } from '../../kit';

const BAR = 176;

/** Each side is laid out from its outer edge to the middle. */
const box = (side: 'my' | 'be'): Part => {
  const from = (distance: number): Place => (side === 'my' ? { left: distance } : { right: distance });
  const align = { align: side === 'my' ? 'left' : 'right' } as const;
  return group(`box_${side}`, { width: 358, height: 94, centerY: 0, mouseEnabled: true, ...from(0) }, [
    part('app/components/extend/HeroIcon', `icon_${side}`, {
      width: 121,
      height: 121,
      scaleX: 0.72,
      scaleY: 0.72,
      y: 3,
      mouseEnabled: false,
      ...(side === 'my' ? { x: 4 } : { x: 267 }),
    }),
    label(`lbl_${side}Name`, { fontSize: 21, y: 4, ...from(100), ...align }),
    frame('bar', { width: BAR + 6, y: 33, ...from(98) }, [
      frame(side === 'my' ? 'barBlue' : 'barRed', `img_${side}Bar`, { width: BAR, height: 18, y: 3, ...from(3) }),
    ]),
    label(`lbl_${side}Value`, { fontSize: 19, color: 'note', y: 62, ...from(100), ...align }),
    image(`img_${side}Best`, { src: 'pack/battle/battle_best.png', y: 20, ...from(292), visible: false }),
  ]);
};

export default item('app/view/battle/info/BattleInfoItem', { width: 728, height: 100, ground: 'paper' }, [
  frame('row', { top: 2, bottom: 2 }),
  box('my'),
  box('be'),
]);

const side = (name: string) => ({
  [`icon_${name}`]: { setHeroCardId: 1160105 },
  [`lbl_${name}Name`]: '荆棘守望者',
  [`lbl_${name}Value`]: '123.4万 (38.2%)',
  [`img_${name}Bar`]: { width: 96 },
});
export const sample: Sample = { ...side('my'), ...side('be'), img_myBest: { visible: true } };
