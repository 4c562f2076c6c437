import { group, image, type Part, type Place, row, sprite, view } from '../../kit';

const arrow = (name: string, scaleX: number, place: Place): Part =>
  group(name, { width: 64, height: 110, y: 180, mouseEnabled: true, pressed: true, ...place }, [
    image({ src: 'pack/hero/hero_arrow.png', width: 44, height: 78, anchorX: 0.5, scaleX, x: 32, centerY: 0 }),
  ]);

export default view('app/view/triggerGift/TriggerGiftMain', [
  group('box_bg', { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true }),
  group({ width: 750, height: 840, centerX: 0, centerY: -20 }, [
    group('box_pages', { width: 750, height: 840 }),
    arrow('btn_left', -1, { left: 0 }),
    arrow('btn_right', 1, { right: 0 }),
    sprite('close', 'btn_close', { right: 52, top: -16, pressed: true }),
    row('box_dots', { gap: 24, centerX: 0, y: 862 }),
  ]),
]);
