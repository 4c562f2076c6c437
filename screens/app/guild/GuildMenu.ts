import { GUILD_MAP, GUILD_PLOTS, PLOT_FOOT } from '#formats/guildMap';
import { COVERS, group, image, part, type Sample, view } from '../../kit';

/** The box of the buildings stands 145 above the stage's middle. */
const BOX = { width: 750, height: 1400, centerX: 0, centerY: -145 };
const BOX_TOP = (GUILD_MAP.stageHeight - BOX.height) / 2 + BOX.centerY;

const plots = Object.entries(GUILD_PLOTS).sort(([, a], [, b]) => a.y - b.y);

const buildings = plots.map(([type, { x, y, width, height }]) =>
  group(`m_BoxIcon${type}`, { x: x - width / 2, y: y + PLOT_FOOT - height - BOX_TOP, width, height }, [
    part('app/view/guild/comp/GuildBuildIcon', `m_BuildIcon${type}`, { width, height }),
  ]),
);
const plates = plots.map(([type, { x, y }]) =>
  part('app/view/guild/comp/GuildBuildName', `m_NameComp${type}`, { x: x - 82, y: y - BOX_TOP }),
);

export default view('app/view/guild/GuildMenu', [
  image('m_imgBg', {
    src: 'res/assets/aimages/bg/guild_map.jpg',
    width: GUILD_MAP.width,
    height: GUILD_MAP.height,
    centerX: 0,
    centerY: 0,
    ...COVERS,
  }),
  group('m_BoxIcon', BOX, [...buildings, ...plates]),
  image({ src: 'pack/guild/map/shade.png', left: 0, right: 0, top: 0, height: 170 }),
  group('m_BoxButton', { width: 520, height: 100, right: 0, top: 155, mouseThrough: true }),
]);

export const sample: Sample = Object.fromEntries(
  plots.flatMap(([type]) => [
    [`m_BuildIcon${type}`, { img_icon: { src: `pack/guild/map/guildIcon_${type}.png` } }],
    [`m_NameComp${type}`, { lbl_name: '公会大厅' }],
  ]),
);
