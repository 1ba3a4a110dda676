import { load } from '../load';
import { askKeeper } from './askKeeper';

const HELP = `npm run walk -- [panels] [sizes]
  bag           opens the panels whose names hold the word, and leaves their pictures in .cache/walk
  450x975       on a screen of this size, too; 450x975-26 has a notch of 26
Without a panel it plays the way in and opens all of them.`;

/** Plays the way in and opens every panel, or only those whose names hold one of the words. */
export default async function main(words: string[]): Promise<number> {
  if (words.includes('--help')) {
    console.log(HELP);
    return 0;
  }
  if (words.length) return askKeeper(words);
  // The whole game comes with it: who looks at one panel doesn't wait for that.
  const { walk } = await load<typeof import('./walk')>('tools/walk/walk.ts');
  const { passed, failed } = await walk();
  // To the whole test, which it is a part of.
  process.send?.({ passed, failed });
  return failed ? 1 : 0;
}
