import { CHAPTER, WORLD } from '#formats/chapter';
import { heroAt, standingIcon } from '../activity/subjects';
import { chapterLandscape, evening, summit } from '../campaign/chapterLandscape';
import { chapterIsland, fogBanks, SKY, skySea } from '../campaign/chapterMap';
import { CHAPTER_PALETTES, type ChapterPalette } from '../campaign/chapterPalettes';
import { BRINK, brink, MEADOW, meadow } from '../campaign/meadow';
import { at, circle, clip, group, type Svg, sheet } from '../draw/svg';
import { icon } from '../icons/icon';
import { framed } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import { PLACES } from '../scenery/places/places';
import { type Picture, pictureWithMargin } from './pictures';

const FOLDER = 'res/assets/hangUp/';
const ISLES = 10;
/** The number of pictures, side by side, that make the map's sky. */
const STRIPS = 6;

/** The campaign's map in a round window: the keep of a chapter's boss. */
const VIEW = { left: 348, top: 126, width: 214, height: 214 };
const view = (land: Svg): Svg =>
  group(land, { clipPath: clip(circle(VIEW.left + VIEW.width / 2, VIEW.top + VIEW.height / 2, VIEW.width / 2 - 2)) });

const chapterPictures = (palette: ChapterPalette, i: number): Picture[] => {
  const land = chapterLandscape(palette);
  return [
    {
      address: `${FOLDER}hangMap/climb_${i + 1}.jpg`,
      svg: sheet(CHAPTER.width, CHAPTER.height + CHAPTER.foot, land),
      scale: 1.25,
      quality: 82,
    },
    {
      address: `${FOLDER}hangMap/field_${i + 1}.jpg`,
      svg: sheet(MEADOW.width, MEADOW.height, meadow(palette)),
      scale: 1.25,
      quality: 82,
    },
    { address: `${FOLDER}brink/chapter_${i + 1}.png`, svg: sheet(BRINK.width, BRINK.height, brink(palette)), scale: 1 },
    {
      address: `${FOLDER}map/chapter_${i + 1}.png`,
      svg: sheet(CHAPTER.width, CHAPTER.height, view(summit(palette) + evening())),
      scale: 0.6,
      part: VIEW,
    },
  ];
};

const { width, height } = WORLD.isle;
const strip = SKY.width / STRIPS;

const tab = (art: Svg): Svg => sheet(88, 88, at(44, 44, art));

const JOURNEY = { width: 550, height: 170 };
/** Three friends on their way to the next treasure. */
const journey = (): Svg =>
  framed(
    cutCorners(5, 5, JOURNEY.width - 10, JOURNEY.height - 10, 16),
    [
      at(390, 142, PLACES.forest('#e0a02c'), 0.6),
      at(0, 152, [
        heroAt('潮音', 92, 0.44, 'stride', { turn: 34 }),
        heroAt('霜鬃', 176, 0.46, 'walk', { turn: 34 }),
        heroAt('烬羽', 276, 0.48, 'run', { turn: 40 }),
        standingIcon('chest', 440, 92),
      ]),
    ],
    7,
  );

/** The campaign: its chapters, and the map on which they lie. */
const hangUpPictures = (sea = sheet(SKY.width, SKY.height, skySea())): Picture[] => [
  ...CHAPTER_PALETTES.flatMap(chapterPictures),
  ...Array.from({ length: ISLES }, (_, i) => ({
    address: `${FOLDER}MapBlock/chapter_${i + 1}.png`,
    svg: sheet(width, height, chapterIsland(i + 1)),
    scale: 1.5,
  })),
  ...Array.from({ length: STRIPS }, (_, i) => ({
    address: `${FOLDER}mapBg/mapBg_0${i + 1}.jpg`,
    svg: sea,
    part: { left: i * strip, top: 0, width: strip, height: SKY.height },
    scale: 1,
    quality: 82,
  })),
  ...fogBanks().map((svg, i) => ({ address: `res/assets/aimages/mine/mine_flog${i + 1}.png`, svg, scale: 0.5 })),
  pictureWithMargin('hangUp/journey.png', JOURNEY, journey(), 1.25),
  { address: 'res/assets/tab/campaign_1.png', svg: tab(icon('castle', 84)), scale: 1.25 },
  {
    address: 'res/assets/tab/campaign_1_grey.png',
    svg: tab(group(icon('castle', 84), { opacity: 0.75 })),
    scale: 1.25,
  },
];

export default hangUpPictures;
