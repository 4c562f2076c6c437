import { stroke } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, group, type Svg } from '../draw/svg';
import { inset, row } from '../kit/panel';
import { nibOrnament } from '../kit/plate';
import { mailCrest, openedLetter, sealedLetter, withParcel } from '../mail/letters';

const letter = (art: Svg): Sprite => centred(80, 80, at(0, 0, art, 0.86));
const base = (opacity: number): Sprite =>
  sprite(92, 92, group(inset(92, 91, { light: true, corner: 12 }), { opacity }));
const ground = (kind: 'plain' | 'done'): Sprite => ({ ...sprite(140, 122, row(140, 118, kind)), stretches: true });
const divider = (colour: string): Sprite =>
  centred(594, 20, stroke('M-296 0H-30M30 0H296', colour, 2, 0.7) + at(0, 0, nibOrnament(0.6), 1, 90));

/** Icon names: the first digit is 1 with an unclaimed reward, else 2; the last digit is the read state. */
const mail = (): Sprites => ({
  mail_icon1_0: letter(withParcel(sealedLetter())),
  mail_icon1_1: letter(withParcel(openedLetter())),
  mail_icon2_0: letter(sealedLetter()),
  mail_icon2_1: letter(openedLetter()),
  mail_iconBg0: base(1),
  mail_iconBg1: base(0.6),
  mail_bg1: ground('plain'),
  mail_bg2: ground('done'),
  mail_line1: divider('#b88848'),
  mail_line2: divider('#b0a080'),
  mail_rule: sprite(574, 4, stroke('M1 2H573', '#c9a66a', 1.6, 0.4)),
  mail_crest: centred(200, 132, mailCrest()),
});

export default { mail };
