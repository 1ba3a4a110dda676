import { readdirSync, readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { expect, test } from 'vitest';

const PAID =
  /\.(?:pay|stake)\(|payDraws\(|^ +paid: |new (Task)?Lottery\(|new EventPool\(|wishDraws\(|drawsFrom\(|new HeroExchange\(/m;
const ROLLED =
  /Math\.random\(|\b(?:oneOf|takeOne)\(|new (Task)?Lottery\(|new EventPool\(|wishDraws\(|drawsFrom\(|new HeroExchange\(/;
/** What only scenes with odds have: the way to the shared page, or shares in a list of their own. */
const TOLD = /<Odds\b|<DrawButtons(?![^>]*odds=\{null\})|drawnPrize|"labRate"/;

/** Samples that take something and roll all the same, and why they need no such page. */
const others: Readonly<Record<string, readonly string[]>> = {
  'chance decides foes, robots and what is met on the way': [
    ...['adventure', 'beauty', 'cave', 'clanRedBag', 'clanSecret', 'countryWar', 'domain', 'heroExpd', 'kingsRoad'],
    ...['ladder', 'order', 'shanHaiJing', 'tournament'],
  ],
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
    const scenes = join(dirname(sample), 'scenes');
    return files.some((file) => file.endsWith('.tsx') && dirname(file) === scenes && TOLD.test(read(file)));
  };
  const silent = files.filter((file) => {
    if (!file.endsWith('.sample.ts')) return false;
    const source = read(file);
    return PAID.test(source) && ROLLED.test(source) && !tells(file);
  });
  const names = silent.map((file) => basename(file, '.sample.ts'));
  expect(names.sort()).toEqual(Object.values(others).flat().sort());
});
