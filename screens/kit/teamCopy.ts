import { panel } from './boxes';
import { comButton } from './components';
import { type Part, type Parts, type Place, part } from './node';
import { image } from './pictures';
import { rich } from './texts';
import { item } from './windows';

export const TEAM_VIEWS = 'app/view/teamCopy/';

export const headOf = (name: string, size: number, place: Place): Part =>
  part('app/components/extend/HeadComp', name, { scaleX: size / 121, scaleY: size / 121, ...place });

/** A check box on a dark ground. */
export const lightCheckBox = (name: string, place: Place): Part =>
  part<object>('app/components/base/ACheckBox', name, { textColor: '#fff3cf', ...place });

/** The scene of a subclass of `TeamCard`. */
export const teamCard = (type: string): Part =>
  item(`${TEAM_VIEWS}${type}`, { width: 480, height: 92, mouseEnabled: true, ground: 'paper' }, [
    image({ src: 'pack/teamCopy/card.png' }),
    rich('lbl_title', { fontSize: 22, color: 'orange', wrap: false, x: 18, y: 14 }),
    rich('lbl_text', { fontSize: 19, wrap: false, x: 18, y: 50 }),
    comButton('btn_refuse', { text: 1140040, state: 'red_small', width: 88, right: 102, centerY: 0 }),
    comButton('btn_agree', { text: 1140039, state: 'yellow_small', width: 88, right: 10, centerY: 0 }),
  ]);

/** A page of the window in which a team hires and invites. */
export const playersPage = (type: string, children: Parts): Part =>
  item(`${TEAM_VIEWS}${type}`, { width: 690, height: 940, ground: 'paper' }, [
    panel('paper', { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true }),
    ...children,
  ]);
