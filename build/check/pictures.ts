import { PathMgr } from '#core/utils/PathMgr';
import type { Cfg, TableName } from '#formats/records';
import { cellProblem } from './cell';
import type { Problem } from './problem';
import type { Source } from './sources';

type Addresses = { readonly [T in TableName]?: { readonly [Column in keyof Cfg<T>]?: (file: string) => string } };

const aimages = (folder: string) => (file: string) => PathMgr.getAImages(`${folder}/${file}`);
const shop = (file: string) => PathMgr.getRes(`shop/${file}`);
const campaign = (folder: string) => (file: string) => PathMgr.getUnRes(`hangUp/${folder}/${file}`);

/** The columns that name a picture, and how the client makes its address. */
const COLUMNS: Addresses = {
  BattleLostTempalte: { btn: PathMgr.getFailTipsIcon },
  BuffCfg: { bufficon: PathMgr.getBuffIcon },
  BusActShowTypeCfg: { bg: aimages('activity/activityBg'), btn: PathMgr.getActivityTabIcon },
  ChuringaCfg: { icon: PathMgr.getShenqiIcon },
  CrisCfg: { icon: PathMgr.getCrystalIcon },
  EquipCfg: { icon: PathMgr.getEquipIcon },
  FunctionOpenCfg: { funIcon: file => PathMgr.getFuncIcon(file, true) },
  HeadBoxCfg: { head: PathMgr.getPropIcon },
  HeroCfg: {
    icon: PathMgr.getPropIcon,
    trialIcon: PathMgr.getPropIcon,
    maxLvDes: file => PathMgr.getRes(`hero/${file}`),
  },
  HeroFetterTypeCfg: { back: aimages('fetter') },
  HeroSkinCfg: { skinIcon: PathMgr.getPropIcon },
  MainLineCharCfg: {
    res: campaign('MapBlock'),
    res2: campaign('map'),
    hangMap: campaign('hangMap'),
    mainMap: campaign('hangMap'),
  },
  MainUiBtnTempalte: { btn: PathMgr.getActivityIcon, btn2: PathMgr.getActivityIcon },
  MapCfg: { res: PathMgr.get3dBg },
  MingCfg: { icon: PathMgr.getMingIcon },
  PropCfg: { icon: PathMgr.getPropIcon },
  RegularActCfg: { icon: PathMgr.getActivityIcon },
  RewalevelCfg: { logoId: PathMgr.getFuncIcon },
  ShopTypeCfg: { icon: shop },
  SkillCfg: { icon: PathMgr.getSkillIcon },
  SociatyFlagCfg: { flagIcon: PathMgr.getGuildFlogIcon },
  SociatySkillCfg: { icon: PathMgr.getGuildSkillIcon },
  SparkGiftCfg: { bg: aimages('triggerGift') },
  StrengshopCfg: { icon: shop },
  StrengthzyCfg: { img1: PathMgr.getPropIcon },
  TotemHaroCfg: { icon: PathMgr.getSkillIcon },
  TotemUpCfg: { pic: PathMgr.getTotemIcon },
  VIPCfg: { icon: file => `pack/vipIcon/${file}` },
  WarSpiritEquipCfg: { icon: PathMgr.getWarSpiritIcon },
};

type Rows = Readonly<Record<string, ReadonlyMap<unknown, object>>>;

/** Pictures that tables name must be drawn. */
export function checkTablePictures(tables: Rows, pictures: ReadonlySet<string>): Problem[] {
  const problems: Problem[] = [];
  for (const [table, columns] of Object.entries(COLUMNS))
    for (const [column, addressOf] of Object.entries(columns as Record<string, (file: string) => string>))
      for (const [key, row] of tables[table]) {
        const file = (row as Record<string, string>)[column];
        const address = file && addressOf(file);
        if (address && !pictures.has(address))
          problems.push(cellProblem(table as TableName, key, column, `nobody draws ${address}`));
      }
  return problems;
}

const BY_FUNCTION = /\bPathMgr\.(\w+)\('([^']*)'(?:, '([^']*)')?\)/g;
const BY_ADDRESS = /'((?:pack|res)\/[^']*)'/g;
const PICTURE = /\.(?:png|jpg)$/;

/** Pictures that code names in full must be drawn. */
export function checkCodePictures(sources: readonly Source[], pictures: ReadonlySet<string>): Problem[] {
  const rules = PathMgr as unknown as Record<string, ((...parts: string[]) => string) | undefined>;
  return sources.flatMap(({ file, text }) => {
    const made = [...text.matchAll(BY_FUNCTION)].map(([, rule, ...parts]) => rules[rule]?.(...parts) ?? '');
    const written = [...text.matchAll(BY_ADDRESS)].map(([, address]) => address);
    return [...made, ...written]
      .filter(address => PICTURE.test(address) && !pictures.has(address))
      .map(address => ({ file, node: address, reason: 'nobody draws this picture' }));
  });
}
