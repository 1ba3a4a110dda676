import * as vite from 'vite';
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
export const buildSite = (): Promise<string> => build(true);

/** The same for a quick look: its scripts are as long as they were written. */
export const buildDraft = (): Promise<string> => build(false);

async function build(minify: boolean): Promise<string> {
  const site = `.cache/site/${minify ? '' : 'draft-'}${stampOf(SOURCES)}`;
  await keep(site, (outDir) => bundle(outDir, minify));
  return site;
}

async function bundle(outDir: string, minify: boolean): Promise<void> {
  const names =
    (folder: string) =>
    ({ name }: { name: string }) =>
      `${folder}/${name === 'walk' ? name : `${name}-[hash]`}.js`;
  await vite.build({
    mode: 'walk',
    logLevel: 'error',
    build: {
      outDir,
      emptyOutDir: true,
      minify,
      rolldownOptions: {
        input: { index: 'index.html', walk: 'test/walk/page.ts' },
        preserveEntrySignatures: 'allow-extension',
        output: { entryFileNames: names('js') },
      },
    },
  });
}
