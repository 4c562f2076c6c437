import { centred, type Sprites, sprite } from '../draw/sprite';
import { at } from '../draw/svg';
import { FACES, face } from '../icons/face';
import { icon } from '../icons/icon';
import { relic } from '../icons/relic';
import { activityRing } from '../kit/activity';
import { button } from '../kit/button';

export const chat = (): Sprites => ({
  chat_send: sprite(110, 50, button(110, 50, 'blue')),
  chat_em: centred(46, 46, at(0, 0, face(10), 0.88)),
  chat_friend: centred(72, 72, at(0, 0, activityRing(), 0.94) + at(0, 1, icon('friends', 44))),
});

const SIGNS = [
  ['hearts', 'rose'],
  ['star-swirl', 'gold'],
  ['clover', 'leaf'],
  ['trophy', 'gold'],
] as const;

/** What stands between words: "[1]" is the first. */
export const emoticons = (): Sprites => {
  const faces = Array.from({ length: FACES }, (_, i) => face(i + 1));
  const signs = SIGNS.map(([name, matter]) => relic(name, matter, { size: 46 }));
  return Object.fromEntries(
    [...faces, ...signs].map((art, i) => [`emoticon_${i + 1}`, centred(29, 29, at(0, 0, art, 0.58))]),
  );
};

export default { chat, emoticon: emoticons };
