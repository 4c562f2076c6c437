import { type Colour, dark, light } from '../draw/colour';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { linear, path, type Svg } from '../draw/svg';
import { bronze, cutCorners, steel } from '../kit/outline';
import { captionedButton } from '../kit/word';
import { crest } from '../vip/crest';

/** A level in the list, 130 by 90. */
const levelPlate = (colour: Colour, rim: string): Svg =>
  path(cutCorners(0, 0, 130, 90, 12), { fill: '#150c24' }) +
  path(cutCorners(2, 2, 126, 86, 11), { fill: rim }) +
  path(cutCorners(5, 5, 120, 80, 9), { fill: linear([light(colour, 0.2), [0.5, colour], dark(colour, 0.4)]) });

export default {
  vip: (): Sprites => ({
    taskBg: sprite(130, 90, levelPlate('#453f96', steel())),
    selectBg: sprite(130, 90, levelPlate('#a24ad8', bronze())),
    crest: centred(180, 180, crest()),
    vip_expGet1: sprite(240, 80, captionedButton(240, 80, 'yellow', '立即领取', 30)),
    vip_expGet2: sprite(240, 80, captionedButton(240, 80, 'gray', '计时中', 30)),
  }),
};
