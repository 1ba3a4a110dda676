import { load } from '../load';
import { askKeeper } from './askKeeper';

/** Plays the way in and opens every panel, or only those whose names hold one of the words. */
export default async function main(words: string[]): Promise<number> {
  if (words.length) return askKeeper(words);
  // The whole game comes with it: who looks at one panel doesn't wait for that.
  const { walk } = await load<typeof import('./walk')>('tools/walk/walk.ts');
  const { passed, failed } = await walk();
  // To the whole test, which it is a part of.
  process.send?.({ passed, failed });
  return failed ? 1 : 0;
}
