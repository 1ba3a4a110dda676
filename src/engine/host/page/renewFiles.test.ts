/*
 * Runs renewFiles on a stubbed page where fetch rejects, and checks which addresses it asks for.
 * The listed resource comes first, then the script; launch.js drops out, as it lies in no js,
 * assets or res folder.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { renewFiles } from './renewFiles';

afterEach(() => vi.unstubAllGlobals());

test('a script that failed is asked for once more, though the browser lists only what came', async () => {
  const fetch = vi.fn().mockRejectedValue(new Error('still no line'));
  vi.stubGlobal('fetch', fetch);
  vi.stubGlobal('performance', { getEntriesByType: () => [{ name: 'https://x/res/ui.json' }] });
  vi.stubGlobal('document', {
    querySelectorAll: () => [{ href: 'https://x/js/gamePlay.js' }, { src: 'https://x/launch.js' }],
  });
  await renewFiles();
  expect(fetch.mock.calls.map(([address]) => address)).toEqual(['https://x/res/ui.json', 'https://x/js/gamePlay.js']);
});
