/*
 * Searches the neighbouring feature folders for samples that both charge and roll, and expects
 * those without a scene that tells odds to be exactly the listed exceptions. Each sample is read
 * together with its own modules, so a price in one file and a roll in another still meet. A listed
 * name that no longer belongs fails the test just as a new silent sample does.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { expect, test } from 'vitest';

/**
 * The `m` flag lets `^ +paid: ` match at the start of any line of the joined sources, not only at
 * the very beginning.
 */
const PAID =
  /\.(?:pay|stake)\(|payDraws\(|^ +paid: |new (Task)?Lottery\(|new EventPool\(|wishDraws\(|drawsFrom\(|new HeroExchange\(/m;
const ROLLED =
  /Math\.random\(|\b(?:oneOf|takeOne)\(|new (Task)?Lottery\(|new EventPool\(|wishDraws\(|drawsFrom\(|new HeroExchange\(/;
/** What only scenes with odds have: the way to the shared page, or shares in a list of their own. */
const TOLD = /<Odds\b|<DrawButtons(?![^>]*odds=\{null\})|drawnPrize|"labRate"/;

/** Samples that take something and roll all the same, and why they need no such page. */
const others: Readonly<Record<string, readonly string[]>> = {
  'chance decides foes, robots and what is met on the way': [
    ...['adventure', 'beauty', 'cave', 'chat', 'clanRedBag', 'clanSecret', 'countryWar', 'domain', 'gradeArena'],
    ...['heroExpd', 'kingsRoad', 'ladder', 'order', 'shanHaiJing', 'threeRealms', 'tournament'],
  ],
  'the lot falls on one of those who take part': ['koi'],
  'players see what they get before they pay': [
    ...['heroSell', 'luckBox', 'market', 'mythShop', 'randShop', 'ringArena'],
  ],
  'something grows, and nothing new comes': ['badge', 'divineGear', 'marks', 'pellet', 'petConstellation'],
  'one chance for all, which stands beside the button': ['Rune', 'chipConvert', 'escort', 'foodRift', 'yinYangTrans'],
};

test('whatever gives prizes by chance and costs something tells its odds', () => {
  const root = dirname(import.meta.dirname);
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' });
  const read = (file: string): string => readFileSync(join(root, file), 'utf8');
  const tells = (sample: string): boolean => {
    // Only `.tsx` files directly in the `scenes` folder beside the sample count, not those in
    // deeper folders.
    const scenes = join(dirname(sample), 'scenes');
    return files.some((file) => file.endsWith('.tsx') && dirname(file) === scenes && TOLD.test(read(file)));
  };
  const silent = files.filter((file) => {
    if (!file.endsWith('.sample.ts')) return false;
    const source = [...withOwn(join(root, file))].map((each) => readFileSync(each, 'utf8')).join('\n');
    return PAID.test(source) && ROLLED.test(source) && !tells(file);
  });
  const names = silent.map((file) => basename(file, '.sample.ts'));
  // Duplicates stay on both sides, so a name listed under two reasons fails.
  expect(names.sort()).toEqual(Object.values(others).flat().sort());
});

/** The file with those of its feature that it is made of. */
function withOwn(file: string, known = new Set<string>()): Set<string> {
  // Marked before its imports are read, so that modules importing each other do not recurse
  // forever.
  known.add(file);
  // Follows one-line imports and exports that start with `./`; type imports, packages and `../`
  // paths are left out.
  for (const [, path] of readFileSync(file, 'utf8').matchAll(/^(?:import|export) (?!type).* from '(\.\/.+)';$/gm)) {
    const own = `${join(dirname(file), path)}.ts`;
    if (!known.has(own) && existsSync(own)) withOwn(own, known);
  }
  return known;
}
