import { AGREEMENT } from './agreement';
import { publication } from './publication';
import { HOSTS, released, type Settings } from './settings';

const partner = {
  ...released,
  configUrl: HOSTS.partnerArchives,
  platformHost: HOSTS.partner,
  platform: 'moravel',
  configFile: 'moravel',
  platformSign: 'moravel-pwdn',
} satisfies Settings;

const partnerPackage = {
  ...released,
  configUrl: HOSTS.partnerArchives,
  platformHost: HOSTS.partnerPackage,
  platform: 'mvapk',
  configFile: 'mv-apk',
  platformSign: 'apk-mv-pwdn',
} satisfies Settings;

/** The configurations by build key. The page takes everything but its texts from its address. */
export const BUILDS: Record<string, Settings> = {
  page: { ...publication, DealContent: AGREEMENT },

  apk_mv_hf_velp: { ...partner, ...publication, VERSION: '20200720' },
  apk_mv_zf_orlu: { ...partnerPackage, ...publication, VERSION: '20200714', _isPay: true, DealContent: AGREEMENT },
  'native-mv': { ...partnerPackage, ...publication, VERSION: '20200714', Packaged_Version: '1.2.3' },
  'native-mv_tarnios': {
    ...partner,
    ...publication,
    platform: 'mvios',
    VERSION: '20200709',
    Packaged_Version: '1.2.4',
    loadBgImg: 'mv_tarnios_bg',
    logoImg: 'mv_tarnios_logo',
    os: 'ios',
  },
  'native-mvios': {
    ...partner,
    VERSION: '20200609',
    Packaged_Version: '1.2.3',
    loadBgImg: 'mvios_bg',
    os: 'ios',
  },
  wx: {
    platformHost: HOSTS.test,
    VERSION: '20190126',
    isProto: false,
    DEBUG: false,
    // As its platform: hosts refuse plain connections outside of their own test mode.
    isHttps: !/^http:/.test(HOSTS.test),
    RES_SERVER_CNF: `${HOSTS.miniGameFiles}/`,
  },
};
