/*
 * Checks with a fake fetcher that fonts are asked for again after a failure, and in which order
 * they come.
 */
import { expect, test } from 'vitest';
import { loader, mainLoop, reportTo, resetEngine } from '#engine';
import { resetSingles } from '#src/kelto/framework/single';
import { loadFonts } from './loadFonts';
import { ResUrls } from './ResUrls';

test('fonts that failed while the line was down are asked for when the player is back', () => {
  resetEngine();
  resetSingles();
  reportTo(() => {});
  const urls = ResUrls.getMe();
  urls.listed = () => ['a.woff2'];
  let asked = 0;
  loader.fetcher = (_, done) => {
    asked++;
    done(null, 'offline');
    return () => {};
  };
  loadFonts();
  mainLoop.step(16);
  const before = asked;
  expect(before).toBeGreaterThan(0);
  loadFonts();
  mainLoop.step(16);
  // The second call makes as many fetches as the first, because its entries carry `again`;
  // otherwise the earlier failures would stand.
  expect(asked).toBe(2 * before);
});

test('fonts come one at a time, those of most texts first', () => {
  resetEngine();
  resetSingles();
  // The brush is listed first, so the order asked for below comes from the sorting.
  ResUrls.getMe().listed = () => ['Ma Shan Zheng.woff2', 'Noto Sans SC.woff2'];
  const asked: string[] = [];
  let arrive = (): void => {};
  loader.fetcher = (address, done) => {
    asked.push(address);
    // Holding back `done` keeps the first font open, which shows that the second waits for it.
    arrive = () => done(new ArrayBuffer(1));
    return () => {};
  };
  loadFonts();
  mainLoop.step(16);
  expect(asked).toEqual(['font/Noto Sans SC.woff2']);
  arrive();
  mainLoop.step(16);
  mainLoop.step(16);
  expect(asked.length).toBe(2);
});
