/*
 * Collects the addresses of the pictures the battlefield needs, grouped by resource folder, so
 * that they can be loaded ahead of drawing.
 */
import { mapTiles, ResUrls, ThreeRealmsInfo } from '#game';
import { allSteps } from './FortLinesStatus';

/** Around protected forts. */
const WARD = 'fortWard.png';

export function getLoadMapUrl(letters?: readonly string[], count?: number) {
  return { uiCommon: mapTiles(letters, count).flatMap((name) => urlsOf('uiCommon', name)) };
}

/** What the map shows at first sight: its ground, forts and roads. */
export function battlefieldPictures() {
  // Many forts may share one picture; the set asks for each file once.
  const forts = new Set([...ThreeRealmsInfo.fortTpl.values()].map(({ fortImg }) => `${fortImg}.png`));
  return {
    ...getLoadMapUrl(),
    uiOvCode: allSteps.flatMap((file) => urlsOf('uiOvCode', file)),
    uiClip: [...forts, WARD].flatMap((file) => urlsOf('uiClip', 'threeRealms', file)),
  };
}

const urlsOf = (...path: Parameters<ResUrls['getFullResUrl']>): string[] => {
  const url = ResUrls.getMe().getFullResUrl(...path);
  // An address that can't be resolved becomes an empty list, which flatMap drops without a gap.
  return url ? [url] : [];
};
