import type { PageHost } from '#game';
import { feature } from '#game';
import { WelfareManager } from './WelfareManager';

declare module '#game' {
  interface PageHosts {
    welfareManager: PageHost;
  }
}

export default feature({ managers: { welfareManager: WelfareManager } });
