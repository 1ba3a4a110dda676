import { defineConfig } from 'vite';
import { checkScripts } from './tools/ship/checkScripts.ts';
import { limitFirstLoad } from './tools/ship/limitFirstLoad.ts';
import { shipResources } from './tools/ship/shipResources.ts';

export default defineConfig(({ command }) => ({
  base: './',
  experimental: { bundledDev: true },
  plugins: [shipResources('.cache/res'), checkScripts(), limitFirstLoad()],
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 20_000,
    assetsInlineLimit: 0,
    rolldownOptions: {
      // The page with all controls is for developers.
      input: command === 'serve' ? ['index.html', 'controls.html'] : 'index.html',
      output: { keepNames: true, entryFileNames: 'js/[name]-[hash].js', chunkFileNames: 'js/[name]-[hash].js' },
    },
  },
}));
