import type { PageHost } from '#game';
import { feature } from '#game';
import { CrossServerManager } from './CrossServerManager';
import { CSBossZhuManager } from './CSBossZhuManager';

declare module '#game' {
  interface PageHosts {
    csBossZhuManager: PageHost;
  }
}

export default feature({ managers: { csBossZhuManager: CSBossZhuManager, csManager: CrossServerManager } });
