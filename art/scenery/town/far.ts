/** Farthest parallax layer of the city: sky, peaks, hills and mist. Low in contrast, because icons lie on top of it. */
import { at, type Svg } from '../../draw/svg';
import { cloud, glow, mist, peak, rays, ridge, sky } from '../sky';

/** Aligned with the left end of the scroll range. The terraces hide the lower edge. */
export const FAR = { width: 864, height: 1056 };

const heavens = (): Svg =>
  [
    sky(FAR.width, 960, [
      [0, '#1f469c'],
      [0.16, '#2f5fb8'],
      [0.42, '#6aa5ea'],
      [0.6, '#ffe2b8'],
      [0.74, '#ffbf94'],
      [1, '#e9a2a8'],
    ]),
    glow(150, 480, 460, '#fff0c0', 1),
    rays(150, 480, 980, '#fff6da', 12, 0.12),
    at(600, 372, cloud(340, 9)),
    at(640, 528, cloud(250, 3, { colour: '#fff4e4', under: '#e9b4c4' })),
    at(250, 598, cloud(200, 6, { colour: '#fff0dc', under: '#f0bfb8', opacity: 0.75 })),
  ].join('');

const mountains = (): Svg =>
  [
    at(-120, 770, peak(340, 214, '#a3a4dc', 3)),
    at(520, 772, peak(400, 250, '#9a9bd8', 8)),
    at(150, 772, peak(250, 128, '#b4acde', 5)),
    at(370, 774, peak(230, 164, '#aaa6dc', 12)),
    ridge(FAR.width, 762, 70, 23, '#a59acb', 1060, 84),
    mist(FAR.width, 640, 170, '#ffe6d2', 0.8),
    ridge(FAR.width, 830, 50, 7, '#a08cae', 1060, 120),
    mist(FAR.width, 720, 190, '#f6cdbc', 0.7),
    mist(FAR.width, 880, 220, '#f6cdbc', 0.5),
  ].join('');

export const farPicture = (): Svg => heavens() + mountains();
