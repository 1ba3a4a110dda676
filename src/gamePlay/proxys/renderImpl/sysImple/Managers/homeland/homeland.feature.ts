import type { PageHost } from '#game';
import { feature } from '#game';
import { ManHuangZhiDiManager } from './ManHuangZhiDiManager';

declare module '#game' {
  interface PageHosts {
    manHuangZhiDiManager: PageHost;
  }
}

export default feature({ managers: { manHuangZhiDiManager: ManHuangZhiDiManager } });
