import { build } from 'vite';

export const SITE = '.cache/site';

/** The client as it is shipped, and beside it the code that shows its panels one by one. */
export async function buildSite(): Promise<void> {
  const names =
    (folder: string) =>
    ({ name }: { name: string }) =>
      `${folder}/${name === 'walk' ? name : `${name}-[hash]`}.js`;
  await build({
    mode: 'walk',
    logLevel: 'error',
    build: {
      outDir: SITE,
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
