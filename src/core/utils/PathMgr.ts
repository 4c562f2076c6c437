import { _PathMgr } from '#client/tools/_PathMgr';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { letterName } from '#formats/atlas';
import { prefabScene } from '#formats/scene';
import { sayError } from '../common/log';
import { C } from '../config/C';

const icons = (folder: string) => (file: string) => `res/assets/icon/${folder}/${file}`;
const packed =
  (folder: string) =>
  (name: string, ext = '.png') =>
    `pack/${folder}/${name}${ext}`;

const { getAppSkin, getComSkin, getAtlas, getRes, getUnRes: unpacked, getPropIcon: propIcon } = _PathMgr;

interface HasIcon {
  icon?: string;
}

/** All rules that turn a resource's name into its address. */
export const PathMgr = {
  getAppSkin,
  getComSkin,
  getPrefabPath: prefabScene,

  getAtlas,
  getRes,
  getComUiPath: packed('a__com_ui'),
  getComMainPath: packed('a__com_main'),
  getCommon: packed('a__common'),
  getFont: (letter: string, font: string): string => `pack/font/${font}/${letterName(letter)}.png`,
  getBattleRes: (name: string, ext = 'png'): string => `pack/battle/${name}.${ext}`,
  getBattleNumRes: (name: string): string => `pack/battlenum/${name}`,
  getBuffIcon: packed('battleBar'),
  getBattleIcon: packed('battleBar'),
  getActivityIcon: (file: string): string => `pack/activity/activityIcon/${file}`,
  getActivityTabIcon: (file: string): string => `pack/activity/activityTabIcon/${file}`,
  getFuncTabIcon: (file: string): string => `pack/activity/funcTabIcon/${file}`,
  getVipIcon: (level: number): string => `pack/vipIcon/${C.VIPCfg[level]?.icon || 'icon_vip_1.png'}`,
  getHeroFrame: (name: string | number): string => `pack/heroFrame/${name}.png`,
  getItemFrame: (name: string | number): string => `pack/itemFrame/${name}.png`,
  getHeroHaloIcon: (file: string): string => `pack/heroType/${file}`,
  getHeroTeamIcon: (team: number, big = false): string => `pack/heroType/${big ? 'big_' : ''}heroType_${team}.png`,
  getHeroJobIcon: (job: number): string => `pack/heroType/heroJob_${job}.png`,

  getUnRes: unpacked,
  getAImages: (path: string): string => unpacked(`aimages/${path}`),
  /** The hall of a camp, behind its heroes. */
  getHeroHall: (team: number): string => unpacked(`aimages/bg/hero_bg_team_${team}.jpg`),
  getBattleUnRes: (name: string, ext = 'png'): string => unpacked(`aimages/battle/${name}.${ext}`),
  getWarSpiritPic: (file: string): string => unpacked(`aimages/warSpirit/${file}`),
  getComButtonIcon: (name: string, ext = '.png'): string => unpacked(`buttonIcon/${name}${ext}`),
  getTabIcon: (name: string, ext = '.png'): string => unpacked(`tab/${name}${ext}`),
  getEffects: (name: string, ext = 'png'): string => unpacked(`effects/${name}.${ext}`),
  getSound: (file: string): string => unpacked(`sounds/${file}`),
  getDragonbone: (name: string, inFolder = true): string =>
    unpacked(`a__dragonbone/${inFolder ? `${name}/` : ''}${name}.sk`),

  get3DHero: (name: string): string => unpacked(`model3d/hero/${name}.lh`),
  get3DMaterials: (name: string): string => unpacked(`model3d/materials/${name}.lmat`),
  get3DScene: (name: string): string => unpacked(`model3d/a__scene/${name}.ls`),
  get3DEff: (name: string): string => unpacked(`model3d/effect/${name}.lh`),
  get3DBattleEff: (name: string): string => unpacked(`model3d/effect/battle/${name}.lh`),
  get3dBg: (name: string): string => unpacked(`a__scene/3dbg/${name}`),

  getPropIcon: propIcon,
  getHeroIcon: propIcon,
  getPropIcon2(id: number): string {
    const icon = C.PropCfg[id]?.icon;
    return icon ? propIcon(icon) : '';
  },
  getHeroBagItemIcon: icons('heroIcon'),
  getEquipIcon: icons('equipIcon'),
  getShenqiIcon: icons('shenqiIcon'),
  getCrystalIcon: icons('crystalIcon'),
  getMingIcon: icons('mingIcon'),
  getWarSpiritIcon: icons('warSpiritIcon'),
  getTotemIcon: icons('totemIcon'),
  getSkillIcon: icons('skillIcon'),
  getFuncIcon: (file: string, big = false): string => icons(big ? 'bigFuncIcon' : 'funcIcon')(file),
  getGuildSkillIcon: icons('guildSkillIcon'),
  getGuildFlogIcon: icons('guildFlog'),
  getFailTipsIcon: icons('failTipsIcon'),
  getChargeRes: (name: string): string => icons('chargeIcon')(`${name}.png`),

  /** The icon of a currency: gold, diamonds, experience and the like. */
  getAttributeIcon(kind: number): string {
    return PathMgr.getPropIcon2(Number(C.RoleAttributeCfg[kind]?.getPath));
  },

  /** The icon of a kind of money; gold and diamonds have those of their props. */
  getProTypeIcon: (kind: number): string =>
    kind === RoleAttrEnum.Gold || kind === RoleAttrEnum.Diamond
      ? PathMgr.getAttributeIcon(kind)
      : propIcon(`icon_item_money_${kind}.png`),

  /** The icon of a reward entry. */
  getIconJSON(kind: number, id: number): string {
    const from = (table: string, row: HasIcon | undefined, path: (file: string) => string): string => {
      if (row) return path(row.icon ?? '');
      sayError(`${table} == null,id`, id);
      return '';
    };
    switch (kind) {
      case RoleAttrEnum.Hero:
        return from('HeroCfg', C.HeroCfg[id], propIcon);
      case RoleAttrEnum.Prop:
        return from('PropCfg', C.PropCfg[id], propIcon);
      case RoleAttrEnum.Equip:
        return from('EquipCfg', C.EquipCfg[id], PathMgr.getEquipIcon);
      case RoleAttrEnum.Shenqi:
        return from('ChuringaCfg', C.ChuringaCfg[id], PathMgr.getShenqiIcon);
      case RoleAttrEnum.Crystal:
        return from('CrisCfg', C.CrisCfg[id], PathMgr.getCrystalIcon);
      case RoleAttrEnum.Gold:
      case RoleAttrEnum.Diamond:
      case RoleAttrEnum.Exp:
      case RoleAttrEnum.FactionExp:
      case RoleAttrEnum.Skin:
      case RoleAttrEnum.Score:
      case RoleAttrEnum.Vip:
        return PathMgr.getAttributeIcon(kind);
      default:
        return '';
    }
  },
};
