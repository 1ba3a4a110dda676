import { defineConfig } from 'vite';
import { beginPage } from './tools/ship/beginPage.ts';
import { checkBrowsers, SYNTAX } from './tools/ship/checkBrowsers.ts';
import { checkScripts } from './tools/ship/checkScripts.ts';
import { keepMaps } from './tools/ship/keepMaps.ts';
import { limitFirstLoad } from './tools/ship/limitFirstLoad.ts';
import { shipResources } from './tools/ship/shipResources.ts';

export default defineConfig(({ command }) => ({
  base: './',
  experimental: { bundledDev: true },
  plugins: [beginPage(), shipResources('.cache/res'), checkScripts(), checkBrowsers(), limitFirstLoad(), keepMaps()],
  build: {
    target: `es${SYNTAX}`,
    chunkSizeWarningLimit: 20_000,
    assetsInlineLimit: 0,
    rolldownOptions: {
      // The page with all controls is for developers.
      input: command === 'serve' ? ['index.html', 'controls.html'] : 'index.html',
      output: { keepNames: true, entryFileNames: 'js/[name]-[hash].js', chunkFileNames: 'js/[name]-[hash].js' },
    },
  },
}));
