import type { PageHost } from '#game';
import { feature } from '#game';
import { BeautyChangePanel } from './BeautyChangePanel';
import { BeautyFormat } from './BeautyFormat';
import { BeautyHome } from './BeautyHome';
import { BeautyManager } from './BeautyManager';
import { BeautyOuting } from './BeautyOuting';

declare module '#game' {
  interface PageHosts {
    beautyManager: PageHost;
  }
}

/** Home: beauties (佳人) who live in the flower pavilion: they are won by gifts, go on outings and help line-ups. */
export default feature({
  managers: {
    beautyManager: BeautyManager,
    beautyHome: BeautyHome,
    beautyFormat: BeautyFormat,
    beautyOuting: BeautyOuting,
    beautyChangePanel: BeautyChangePanel,
  },
  pages: {
    beautyManager: [
      { manager: BeautyHome, tab: 0, label: '花庭', dot: 'BEAUTY_TASKS' },
      { manager: BeautyFormat, tab: 1, label: '方案' },
      { manager: BeautyOuting, tab: 2, label: '出游', dot: 'BEAUTY_OUTINGS' },
    ],
  },
  redDots: ['BEAUTY', 'BEAUTY_TASKS', 'BEAUTY_OUTINGS'],
});
