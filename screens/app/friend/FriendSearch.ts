import {
  caption,
  comButton,
  countdown,
  frame,
  friendPage,
  group,
  image,
  input,
  label,
  list,
  row,
  type Sample,
} from '../../kit';
import { sample as player } from './FriendRecommandListItem';

const BELOW_TABS = { left: 0, right: 0, top: 68, bottom: 0 };
const rows = (name: string, cell: string, top: number, emptyText: number) =>
  list(name, {
    cell: `app/view/friend/${cell}`,
    left: 0,
    right: 0,
    top,
    bottom: 0,
    gapY: 8,
    emptyText,
    emptyKind: 'people',
  });

const refresh = frame('blue', 'btn_refresh', { right: 0, y: 68, width: 160, height: 60, pressed: true }, [
  row({ centerX: 0, centerY: -3, gap: 4 }, [
    image('img_refresh', { src: 'pack/friend/friend_renew.png', width: 36, height: 40 }),
    caption({ text: '刷新', strokeColor: '#052a61' }),
    countdown('lbl_wait', { color: '#fffdf5', stroke: 3, strokeColor: '#2a2a2a', visible: false }),
  ]),
]);

export default friendPage('FriendSearchView', [
  list('list_tab', {
    cell: 'app/view/friend/FriendTabItem',
    direction: 'horizontal',
    rows: 1,
    selectEnable: true,
    centerX: 0,
    y: 0,
    width: 440,
    height: 60,
  }),
  group('box_search', BELOW_TABS, [
    input('input_name', { prompt: '输入玩家名字或编号', maxChars: 20, x: 0, y: 3, width: 470, height: 54 }),
    comButton('btn_search', { text: '查找', state: 'yellow_small', right: 0, y: 0 }),
    label({ text: 1820032, x: 8, y: 84 }),
    refresh,
    rows('list_players', 'FriendRecommandListItemView', 136, 1820068),
  ]),
  group('box_black', { ...BELOW_TABS, visible: false }, [
    label('lbl_blackCount', { x: 8, y: 8 }),
    rows('list_black', 'FriendBlackListItemView', 52, 1820069),
  ]),
]);

export const sample: Sample = {
  list_tab: [{ lbl_text: '查找好友' }, { lbl_text: '黑名单' }],
  lbl_blackCount: '黑名单：0/50',
  list_players: [player, player],
};
