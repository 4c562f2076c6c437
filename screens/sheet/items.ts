import * as HorizontalBox from '../components/HorizontalBox';
import * as ItemIcon from '../components/ItemIcon';
import * as ListItemIcon from '../components/ListItemIcon';
import * as SpAwardItem from '../components/SpAwardItem';
import { exhibit, goods } from './exhibit';

export const items = [
  exhibit(ItemIcon, {
    prop: goods('prop', 11007, 123456),
    currency: goods('gold', 0, 800),
    pieces: goods('prop', 1160105, 30),
    gear: goods('gear', 5010, 2),
    'for a job': goods('gear', 7030, 1),
    artifact: goods('relic', 2, 1),
    crystal: goods('crystal', 4, 1),
    rune: goods('rune', 303, 4),
    spirit: goods('spirit', 1152, 1),
    hero: goods('hero', 2460105, 1),
    empty: { setEmpty: null },
    glowing: { ...goods('prop', 11003, 10), showAsk: true },
    'icon only': { ...goods('prop', 11021, 2), iconStateOnly: null },
    grey: { ...goods('gems', 0, 50), setGray: true },
    done: { ...goods('gems', 0, 50), showFlog: true },
  }),
  exhibit(ListItemIcon, { '': { updateCell: { itemData: { attr: 2, id: 11003, num: 10 } } } }),
  exhibit(SpAwardItem),
  exhibit(HorizontalBox, {
    '': { m_Panel: [{ type: 'app/components/extend/ItemIcon', setScale: 0.8, ...goods('gold', 0, 5) }] },
  }),
];
