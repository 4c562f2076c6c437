/** What the cards of a friend and of a guild member share. */
import { row } from './boxes';
import { type Part, part } from './node';
import { frame, image } from './pictures';
import { digits } from './texts';

const SLOTS = [0, 1, 2, 3, 4, 5];
const place = { scaleX: 0.76, scaleY: 0.76, mouseEnabled: true };
const hero = (slot: number): Part => part('app/components/extend/HeroIcon', `com_heroIcon_${slot}`, place);

/** The player's power, below the head. */
export const powerPlate = (): Part =>
  frame('inset', { left: 44, right: 44, top: 214, height: 64 }, [
    row({ centerX: 0, centerY: 0, gap: 12 }, [
      image({ src: 'res/assets/icon/itemIcon/swords.png', width: 52, height: 52 }),
      digits('lbl_power', { font: 'power' }),
    ]),
  ]);

/** The six heroes, below the power. */
export const lineUpRow = (): Part => row('box_heroes', { centerX: 0, y: 294, gap: 10 }, SLOTS.map(hero));
