import { PageHost } from '#engine';
import { start } from './start';

/** The page's entry: nothing may import it, so that the gameplay code stays a chunk of its own. */
start({
  host: new PageHost(),
  startFonts: [
    ['Ma Shan Zheng', false, new URL('../.cache/startFonts/Ma Shan Zheng.woff2', import.meta.url).href],
    ['Noto Sans SC', false, new URL('../.cache/startFonts/Noto Sans SC.woff2', import.meta.url).href],
    ['Noto Sans SC', true, new URL('../.cache/startFonts/Noto Sans SC Bold.woff2', import.meta.url).href],
  ],
  loadGamePlay: async () => (await import('./gamePlay/index')).gamePlayCode,
});
