import {
  arrow,
  boardCell,
  boardSign,
  cardBack,
  dice,
  litFrame,
  pedestal,
  roundButton,
  tag,
  tokens,
} from '../activity/gameParts';
import { tabIcon } from '../activity/parts';
import { shape } from '../draw/ink';
import { centred, type Sprites } from '../draw/sprite';
import { at } from '../draw/svg';
import { goldText } from '../draw/text';
import { glyphIcon, type Materials } from '../icons/glyphIcon';
import { type IconName, icon } from '../icons/icon';
import { stamp } from '../kit/word';

const glyphTab = (glyph: string, matter: Materials) => tabIcon({ art: glyphIcon(glyph, matter, { size: 76 }) });
const button = (name: IconName, colour: string) => centred(88, 88, roundButton(41, colour, icon(name, 62)));
const slotBase = (colour: string) => centred(130, 52, at(0, -6, pedestal(60, 11, colour)));

export default {
  'activity/activityTabIcon': (): Sprites => ({
    act_tabIcon_6011001: tabIcon('shop'),
    act_tabIcon_6011002: glyphTab('crystal-ball', 'violet'),
    act_tabIcon_6010001: tabIcon({ art: tokens.lantern(78) }),
    act_tabIcon_6018001: tabIcon({ art: tokens.acorn(76) }),
    act_tabIcon_6202001: glyphTab('anvil', 'steel'),
    act_tabIcon_6012001: glyphTab('greek-temple', 'bone'),
    act_tabIcon_6210001: glyphTab('daemon-skull', 'ruby'),
    act_tabIcon_6222001: tabIcon({ art: tokens.dice(78) }),
    act_tabIcon_6223001: tabIcon({ art: at(0, 0, cardBack(), 0.62, 10) }),
    act_tabIcon_6209001: glyphTab('sun', 'gold'),
  }),
  'activity/trade': (): Sprites => ({
    arrow: centred(40, 40, arrow()),
    arrowDown: centred(40, 40, at(0, 0, arrow(), 1, 90)),
    soldOut: centred(140, 80, stamp('已售罄', '#c8323e', 26)),
    selected: centred(136, 136, litFrame()),
    tasks: button('quest', '#3a78d8'),
  }),
  'activity/a6210': (): Sprites => ({ shop: button('shop', '#7a3ab0'), preview: button('chest', '#7a3ab0') }),
  'activity/fish6222': (): Sprites => ({
    ...Object.fromEntries([1, 2, 3, 4, 5, 6].map(face => [`act6222_${face}`, centred(124, 128, dice(face))])),
    act6222_gird1: centred(112, 116, boardCell('#5cc0c8')),
    act6222_gird2: centred(112, 116, boardCell('#ffc63c')),
    start: centred(90, 90, boardSign('anchor', 'steel', '起点')),
    end: centred(90, 90, boardSign('open-treasure-chest', 'gold', '终点')),
    title: centred(380, 110, goldText(0, 0, '深海寻宝', { size: 80 })),
  }),
  'activity/lucky6223': (): Sprites => ({
    cardBack: centred(112, 112, cardBack()),
    change: centred(48, 48, roundButton(22, '#3a78d8', glyphIcon('cycle', 'paper', { size: 28 }))),
  }),
  'activity/lottery': (): Sprites => ({
    lottery_tb_1: slotBase('#5a78c8'),
    lottery_tb_2: slotBase('#a45ad8'),
    lottery_tb_3: slotBase('#f0a83c'),
    lottery_q_2: centred(64, 44, tag('稀有', '#9a48d8')),
    lottery_q_3: centred(64, 44, tag('大奖', '#e03a3c')),
    lottery_mark: centred(56, 56, at(0, 0, icon('crown', 50), 1, 12)),
    handle: centred(
      96,
      36,
      shape('M-45 15L-31 -15H31L45 15Z', '#c8923c', 3) + shape('M-16 8L0 -9L16 8L0 2Z', '#fff3cf', 2.4),
    ),
    preview: centred(88, 88, roundButton(32, '#3a78d8', shape('M-9 -15L17 0L-9 15Z', '#fff3cf', 2))),
  }),
  'activity/sanctuary': (): Sprites => ({
    pedestal: centred(280, 124, at(0, -22, pedestal(132, 42, '#a8a4d8'))),
    done: centred(170, 96, stamp('已兑换', '#8df05a', 32)),
  }),
};
