import { beforeEach, expect, test, vi } from 'vitest';
import { resetEngine, urls } from '#engine';
import { resetSingles } from '#src/kelto/framework/single';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { Logger } from '#src/kelto/tools/log/Logger';
import type { ResType } from './ResType';
import { ResUrls } from './ResUrls';

beforeEach(() => {
  resetEngine();
  resetSingles();
  GameArgs.args = {};
});

const ID = 'a'.repeat(32);
const text = (value: string): ArrayBuffer => new TextEncoder().encode(value).buffer as ArrayBuffer;
const words = (...values: number[]): ArrayBuffer => new Uint32Array(values).buffer;
const idWords = [...new Uint32Array(text(ID))];

/** Reads files that all have the version "1a2b3". */
function readVersions(files: string[], table = words(0xffeeddcc, 1, ...files.flatMap(() => [0x1a, 0x2b3]))): void {
  ResUrls.getMe().readVersions({ assetsid: text(ID), allfiles: text(files.join('\r\n')), filetable: table });
}

test.each<[ResType, string, string, string, string | null]>([
  ['icon', '10002.png', '', '', 'icon/10002.png'],
  ['effect', '1001', '1001.sk', '', 'effect/1001/1001.sk'],
  ['uiAtlas', 'denglu.json', '', '', 'res/atlas/ui/denglu.json'],
  ['bitmapFont', 'num_zhanli', '', '', 'bitmapFont/num_zhanli.fnt'],
  ['map', '1032', '', '', 'map/1032'],
  ['map', 'Cfg1', '', 'pindao', 'smallGame/pindao/map/Cfg1'],
  ['mapCfg', '1', '', 'pindao', 'smallGame/pindao/mapCfg/1'],
  ['none' as ResType, '1', '', '', null],
])('builds the URL of %s %s %s %s', (type, id, clip, sign, url) => {
  expect(ResUrls.getMe().getFullResUrl(type, id, clip, sign)).toBe(url);
});

test.each([
  ['of each file', words(0xffeeddcc, 1, 0x1a, 0x2b3, 0x1, 0x20), ['1a2b3', '120'], ''],
  ['behind the build id', words(0xffeeddcc, 1, 0xffffff, 0, ...idWords, 5, 6), ['56', undefined], ''],
  [
    'of another build',
    words(0xffeeddcc, 1, 0xffffff, 0, 1, 2, 3, 4, 5, 6, 7, 8, 5, 6),
    [undefined, undefined],
    '资源版本号不匹配so=',
  ],
  ['in another format', words(0xffeeddcc, 2), [undefined, undefined], 'dcc.bin file err!  v[0]:4293844428v[1]:2'],
  ['of nothing', words(), [undefined, undefined], 'dcc.bin file err!  v[0]:0v[1]:0'],
])('reads the versions %s', (_, table, versions, fault) => {
  const error = vi.spyOn(Logger.getMe(), 'error').mockReturnValue();
  readVersions(['/a.png', '/b.png'], table);
  expect(['a.png', 'b.png'].map((path) => urls.versions.get(path))).toEqual(versions);
  expect(error.mock.calls.map(([message]) => message)).toEqual(fault ? [expect.stringContaining(fault)] : []);
});

test.each([
  ['icon/a.png', {}, 'icon/a.png?v=1a2b3'],
  ['icon/a.png', { hx: 1 }, 'icon_hx/a.png?v=1a2b3'],
  ['icon/a.png', { hx: 2 }, 'icon_hx2/a.png?v=1a2b3'],
  ['icon/b.png', { hx: 1 }, 'icon/b.png?v=1a2b3'],
  ['icon/b.png', { hx: 3 }, 'icon_hx2/b.png?v=1a2b3'],
  ['icon_hx/a.png', { hx: 2 }, 'icon_hx/a.png?v=1a2b3'],
  ['icon/a.png?v=7', {}, 'icon/a.png?v=7'],
  ['effect/1453/14532.png', { hx: 1 }, 'effect_hx/1453/14532.png'],
  ['avatar/1/1.png', { astc: 1 }, 'avatar/1/1.png.astc6.ktx?v=1a2b3'],
  ['icon/unknown.png', {}, 'icon/unknown.png'],
])('loads for %s with %o: %s', (url, args, loaded) => {
  GameArgs.args = args;
  readVersions([
    ...['/icon/a.png', '/icon_hx/a.png', '/icon_hx2/a.png', '/icon/b.png', '/icon_hx2/b.png'],
    ...['/effect/1453/1453.sk', '/effect_hx/1453/1453.sk', '/avatar/1/1.png.astc6.ktx'],
  ]);
  expect(urls.resolve(url)).toBe(loaded);
});
