import { expect, test } from 'vitest';
import { Urls } from './Urls';

const LISTS = `res/${'0a'.repeat(16)}/`;

test.each([
  ['icon/a.png?v=1a2b3', 'res/icon/1a2b3-a.png?v=1a2b3'],
  ['template/words?v=1a2b3', 'res/template/1a2b3-words?v=1a2b3'],
  // The lists belong to one build.
  ['update/allfiles.txt?v=1', `${LISTS}update/allfiles.txt?v=1`],
])('a finished build has %s at %s', (path, address) => {
  const urls = new Urls();
  urls.basePath = LISTS;
  expect(urls.resolve(path)).toBe(address);
  urls.basePath = `https://files.example/${LISTS}`;
  expect(urls.resolve(path)).toBe(`https://files.example/${address}`);
  urls.basePath = 'res/';
  expect(urls.resolve(path)).toBe(`res/${path}`);
});
