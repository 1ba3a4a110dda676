import { existsSync, mkdirSync, rmSync, watch } from 'node:fs';
import { UNDRAWN } from '../build/undrawn';
import { load } from '../load';

/** A file for each picture that a story waits for. */
const WISHES = '.cache/wishes';

/** A few tests need few pictures: those that nobody has drawn yet are drawn as their stories ask for them. */
export async function drawOnDemand<T>(run: () => Promise<T>): Promise<T> {
  if (!existsSync(UNDRAWN)) return run();
  const { LatePictures } = await load<typeof import('../start/LatePictures')>('tools/start/LatePictures.ts');
  const pictures = new LatePictures();
  if (!pictures.open()) return run();
  mkdirSync(WISHES, { recursive: true });
  const wishes = watch(WISHES, (_, name) => void pictures.make(decodeURIComponent(name ?? '')));
  try {
    return await run();
  } finally {
    wishes.close();
    rmSync(WISHES, { recursive: true });
    await pictures.close();
  }
}
