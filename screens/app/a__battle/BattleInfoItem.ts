import { frame, group, image, item, label, type Part, type Place, part, type Sample } from '../../kit';

type Side = 'my' | 'be';

const BAR = 176;

/** One fighter's figure, laid out from its side's outer edge to the middle. */
export function figure(side: Side, icon: Part, bar: 'barBlue' | 'barRed' | 'barGold', kind: '' | 'Totem' = ''): Part {
  const from = (distance: number): Place => (side === 'my' ? { left: distance } : { right: distance });
  const align = { align: side === 'my' ? 'left' : 'right' } as const;
  const best = { src: 'pack/battle/battle_best.png', x: 179, anchorX: 0.5, scaleX: side === 'my' ? 1 : -1 };
  return group(`box_${side}${kind}`, { width: 358, height: 94, centerY: 0, mouseEnabled: true, ...from(0) }, [
    image(`img_${side}${kind}Best`, { ...best, visible: false }),
    group({ width: 88, height: 88, y: 3, ...from(4) }, [icon]),
    label(`lbl_${side}${kind || 'Name'}`, { fontSize: 20, color: 'note', y: 5, ...from(100), ...align }),
    frame('bar', { width: BAR + 6, y: 33, ...from(98) }, [
      frame(bar, `img_${side}${kind}Bar`, { width: BAR, height: 18, y: 3, ...from(3) }),
    ]),
    label(`lbl_${side}${kind}Value`, { fontSize: 21, y: 61, ...from(100), ...align }),
  ]);
}

/** Of an icon in a figure. */
export const ICON = { width: 121, height: 121, scaleX: 0.72, scaleY: 0.72 };

const fighter = (side: Side): Part =>
  part('app/components/extend/HeroIcon', `icon_${side}`, { ...ICON, mouseEnabled: false });

export default item('app/view/battle/info/BattleInfoItem', { width: 728, height: 100, ground: 'paper' }, [
  frame('row', { top: 2, bottom: 2 }),
  figure('my', fighter('my'), 'barBlue'),
  figure('be', fighter('be'), 'barRed'),
]);

const side = (name: string) => ({
  [`icon_${name}`]: { setHeroCardId: 1160105 },
  [`lbl_${name}Name`]: '荆棘林守望者',
  [`lbl_${name}Value`]: '123.4万 (38.2%)',
  [`img_${name}Bar`]: { width: 96 },
});
export const sample: Sample = { ...side('my'), ...side('be'), img_myBest: { visible: true } };
