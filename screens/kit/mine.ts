import { group } from './boxes';
import { type Part, type Place, part } from './node';
import { image, type PictureOptions } from './pictures';
import { caption } from './texts';

export const MINE = 'app/view/mine/';

export const minePart = (type: string, name: string, place: Place = {}): Part => part(`${MINE}${type}`, name, place);

export const minePicture = (file: string, name = '', options: PictureOptions = {}): Part =>
  image(name, { src: `pack/mine/${file}.png`, ...options });

/** A round button of the foot, with its name across its lower edge. */
export const footButton = (name: string, src: string, label: Part, place: Place, more: Part[] = []): Part =>
  group(name, { width: 96, height: 104, bottom: 4, pressed: true, ...place }, [image({ src }), label, ...more]);

export const footLabel = (name: string, text?: string | number): Part =>
  caption(name, { text, fontSize: 19, centerX: 0, y: 78, maxWidth: 108 });

export const shopButton = (place: Place): Part =>
  footButton('btn_shop', 'pack/shop/icon_shop_11.png', footLabel('lbl_shop'), place);

/** The head of a mine's window: the mine in its cavern. */
export const mineBanner = (): Part =>
  image({ src: 'res/assets/aimages/mine/mine_banner.png', width: 620, height: 170, centerX: 0, y: 48 }, [
    image('img_mine', { src: 'pack/mine/item/mine_item_1.png', centerX: 0, y: 0 }),
  ]);
