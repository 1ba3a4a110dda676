import { globalOf } from '#engine';
import type { PfApi } from './PfApi';

type Load = () => Promise<PfApi>;

/** By the platform code of the launch. */
const byPlatform: Readonly<Record<string, Load>> = {
  Hib: async () => new (await import('./app/PFApiHibApp')).PFApiHibApp(),
  Hib_H5: async () => new (await import('./web/PfApiWeb')).PfApiWeb(),
  Hib_WX: async () => new (await import('./mini/PfApiWX')).PfApiWX(),
  Hib_QQ: async () => new (await import('./mini/PfApiQQ')).PfApiQQ(),
  Hib_OPPO: async () =>
    globalOf('qgPF') === 'BILI'
      ? new (await import('./mini/PfApiBili')).PfApiBili()
      : new (await import('./mini/PfApiOppo')).PfApiOppo(),
  Hib_TT: async () => new (await import('./mini/PfApiTT')).PfApiTT(),
  Gurn: async () => new (await import('./app/PFApiGurnApp')).PFApiGurnApp(),
  Gurn_H5: async () => new (await import('./web/PFApiGurnH5')).PFApiGurnH5(),
  Gurn_WX: async () => new (await import('./mini/PFApiGurnWX')).PFApiGurnWX(),
  Gurn_KS: async () => new (await import('./mini/PFApiGurnKS')).PFApiGurnKS(),
  Gurn_DY: async () => new (await import('./mini/PFApiGurnTT')).PFApiGurnTT(),
  Cindra_H5: async () => new (await import('./web/PFApiCindraH5')).PFApiCindraH5(),
  Lorrim_APK: async () => new (await import('./app/PFApiLorrimApp')).PFApiLorrimApp(),
  DRAVIN_APK: async () => new (await import('./app/PFApiDravinApp')).PFApiDravinApp(),
  DRAVIN_WX: async () => new (await import('./mini/PFApiDravinWX')).PFApiDravinWX(),
  DRAVIN_TT: async () => new (await import('./mini/PFApiDravinTT')).PFApiDravinTT(),
  DRAVIN_KS: async () => new (await import('./mini/PFApiDravinKS')).PFApiDravinKS(),
  Quellan_WX: async () => new (await import('./mini/PFApiVosWX')).PFApiVosWX(),
  Quellan_H5: async () => new (await import('./web/PFApiVosH5')).PFApiVosH5(),
  Quellan_APK: async () => new (await import('./app/PFApiVosApk')).PFApiVosApk(),
  MURT_APK: async () => new (await import('./app/PFApiMurtApp')).PFApiMurtApp(),
  TOLBE_APK: async () => new (await import('./app/PFApiTolbeApp')).PFApiTolbeApp(),
  CARROW_APK: async () => new (await import('./app/PFApiCarrowApp')).PFApiCarrowApp(),
  CARROW_IOS: async () => new (await import('./app/PFApiCarrowiOS')).PFApiCarrowiOS(),
  CARROW_H5: async () => new (await import('./web/PFApiCarrowH5')).PFApiCarrowH5(),
  SERK_APK: async () => new (await import('./app/PFApiSerkApp')).PFApiSerkApp(),
};

const welk: Load = async () => new (await import('../gamePlay/proxys/welk/PfApiWelk')).PfApiWelk();

/** By the version code, where the platform code says nothing. */
const byVersion: Readonly<Record<string, Load>> = {
  WELK: welk,
  WELK_TEST: welk,
  ...Object.fromEntries(
    ['Hib', 'Hib_TEST', 'HibSC', 'HibSC2', 'HibSC3', 'HibSC4'].map((code) => [code, byPlatform.Hib]),
  ),
  HibH5: byPlatform.Hib_H5,
  WECHAT: byPlatform.Hib_WX,
};

/** Those of the table; the Pelk channel's stand for themselves. */
export const platformCodes: readonly string[] = Object.keys(byPlatform);

/** Null for a plain page. Each adapter loads by itself, so that no host waits for those of others. */
export function adapterFor(platform: string, version: string): Load | null {
  if (platform === 'Pelk_H5') return async () => new (await import('./web/PFApiPelkH5')).PFApiPelkH5();
  if (platform === 'Pelk_BILI') return async () => new (await import('./mini/PFApiPelkBILI')).PFApiPelkBILI();
  if (platform.startsWith('Pelk_')) return async () => new (await import('./mini/PFApiPelkRPK')).PFApiPelkRPK(platform);
  return own(byPlatform, platform) ?? own(byVersion, version);
}

/** Codes come from the page: "constructor" names no adapter. */
const own = (loads: Readonly<Record<string, Load>>, code: string): Load | null =>
  Object.hasOwn(loads, code) ? loads[code] : null;
