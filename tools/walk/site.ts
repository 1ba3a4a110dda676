import { build } from 'vite';
import { keep } from '../keep';
import { stampOf } from '../stampOf';

const SOURCES = [
  'src',
  'test/walk',
  'public',
  '.cache/*',
  'index.html',
  'vite.config.ts',
  'tools',
  'package-lock.json',
];

/** The client as it is shipped, and beside it the code that shows its panels one by one. Gives the folder. */
export async function buildSite(): Promise<string> {
  const site = `.cache/site/${stampOf(SOURCES)}`;
  await keep(site, bundle);
  return site;
}

async function bundle(outDir: string): Promise<void> {
  const names =
    (folder: string) =>
    ({ name }: { name: string }) =>
      `${folder}/${name === 'walk' ? name : `${name}-[hash]`}.js`;
  await build({
    mode: 'walk',
    logLevel: 'error',
    build: {
      outDir,
      emptyOutDir: true,
      minify: true,
      rolldownOptions: {
        input: { index: 'index.html', walk: 'test/walk/page.ts' },
        preserveEntrySignatures: 'allow-extension',
        output: { entryFileNames: names('js') },
      },
    },
  });
}
