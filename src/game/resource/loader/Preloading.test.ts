import { zlibSync } from 'fflate';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { host, loader, mainLoop, reportTo, resetEngine, timer, urls } from '#engine';
import { resetSingles } from '#src/kelto/framework/single';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { Logger } from '#src/kelto/tools/log/Logger';
import { GamePlay } from '../../GamePlay';
import { decodeMessage } from '../../orv/netconnection/codec/decodeMessage';
import { encodeMessage } from '../../orv/netconnection/codec/encodeMessage';
import { Messages } from '../../orv/netconnection/codec/Messages';
import { Preloading } from './Preloading';
import type { ResLoader } from './ResLoader';
import { ResourceStored } from './ResourceStored';

const schema = `syntax = "proto3"; package netData;
message pbSingleRound { int32 id = 1; }
message pbFightRounds { repeated pbSingleRound rounds = 1; }
message pbFightCompressRounds { bytes compressdata = 1; }
message pbFightResult {
  int32 ver = 1; repeated pbSingleRound rounds = 2; pbFightRounds newrounds = 3; pbFightCompressRounds compressedrounds = 4;
}`;

const text = (value: string): Uint8Array => new TextEncoder().encode(value);
const int32 = (value: number): number[] => [...new Uint8Array(new Int32Array([value]).buffer)];
const words = text('Fool\r\n坏人');
const packed = [...zlibSync(text('x'))];

let files: Record<string, Uint8Array>;
beforeEach(() => {
  resetEngine();
  resetSingles();
  reportTo(() => {});
  Logger.getMe().level = 'OFF';
  GameArgs.args = { loadUI: 'true' };
  GamePlay.load = async () => ({}) as never;
  files = {
    'update/allfiles.txt': text('/font/a.ttf\r\n/protobuf/fight.proto'),
    'protobuf/fight.proto': text(schema),
    'mapCfg/mapCfg': new Uint8Array([1, 0x31, ...int32(packed.length), ...packed]),
    'template/bannedWords': zlibSync(new Uint8Array([0, 0, ...int32(words.length), ...words])),
    'uiCfg/ui.json': text('{}'),
    'res/atlas/ui/baseUI.json': text('{"frames":{},"meta":{"image":"a.png","scale":1}}'),
    'res/atlas/ui/a.png': new Uint8Array([0x89, 0x50, 0x4e, 0x47, ...Array(36).fill(1)]),
    'template/templates': zlibSync(new Uint8Array()),
  };
  loader.fetcher = (address, done) => {
    const file = files[address.split('?')[0]];
    done(file ? (file.slice().buffer as ArrayBuffer) : null, 'status 404');
    return () => {};
  };
});

afterAll(() => {
  GamePlay.code = null;
});

/** Loads to the end; answers the notices sent, without the progress. */
async function preload(frames = 500): Promise<string[]> {
  const sent: string[] = [];
  const leader = {
    send: (name: string) => name === 'showProgress' || sent.push(name),
    preLoadingFailed: () => sent.push('failed'),
    preLoadingRests: (isLate: boolean) => sent.push(isLate ? 'rests' : 'goes on'),
  };
  let isOver = false;
  new Preloading(leader as unknown as ResLoader).run().then(() => {
    isOver = true;
  });
  for (let i = 0; i < frames && !isOver; i++) {
    mainLoop.step(16);
    await Promise.resolve();
  }
  return isOver ? sent : [...sent, 'hangs'];
}

const half = ['resVerOk', 'preLoadingOK', 'throwStatistics', 'gamePlayLoaded'];

test('loads stage by stage, up to the tables', async () => {
  expect(await preload()).toEqual([...half, 'baseLoadingOk']);
  expect(ResourceStored.bannedWords).toEqual(['FOOL', '坏人']);
  expect([...ResourceStored.mapCfg.keys()]).toEqual(['1']);
});

test.each([
  ['update/filetable.bin', [...half, 'baseLoadingOk']],
  ['template/bannedWords', [...half, 'baseLoadingOk']],
  ['update/allfiles.txt', ['resVerOk', 'failed']],
  ['protobuf/fight.proto', ['resVerOk', 'failed']],
  ['template/templates', [...half, 'failed']],
])('without %s the player either gets in or is told', async (missing, notices) => {
  delete files[missing];
  expect(await preload()).toEqual(notices);
});

test('a finished build whose lists are gone says so before the login, which would have no pictures', async () => {
  urls.basePath = `res/${'0a'.repeat(16)}/`;
  expect(await preload()).toEqual(['failed']);
});

test.each([
  ['template/bannedWords', [...half, 'baseLoadingOk']],
  ['protobuf/fight.proto', ['resVerOk', 'failed']],
  ['mapCfg/mapCfg', [...half, 'failed']],
  ['template/templates', [...half, 'failed']],
])('with an empty or damaged %s as well', async (damaged, notices) => {
  const alert = vi.spyOn(host, 'alert');
  for (const bytes of [new Uint8Array(), text('<html>')]) {
    resetSingles();
    Logger.getMe().level = 'OFF';
    files[damaged] = bytes;
    expect([bytes.length, await preload()]).toEqual([bytes.length, notices]);
  }
  expect(alert).not.toHaveBeenCalled();
});

test('who waits for a file that rests can begin again, until it comes', async () => {
  const { fetcher } = loader;
  loader.fetcher = (address, done, progress) => {
    if (!address.startsWith('protobuf/')) return fetcher(address, done, progress);
    timer.once(12_000, {}, () => void fetcher(address, done, progress));
    return () => {};
  };
  const [resVerOk, ...others] = half;
  expect(await preload(1000)).toEqual([resVerOk, 'rests', 'goes on', ...others, 'baseLoadingOk']);
});

test('who waits for code that never comes can begin again, too', async () => {
  GamePlay.load = () => new Promise(() => {});
  expect(await preload(5000)).toEqual([...half.slice(0, 3), 'rests', 'hangs']);
});

test('battles carry their rounds in the open, however they were sent', async () => {
  await preload();
  const record = Messages.getMe().find('netData.pbFightResult')!;
  const roundsOf = (fight: object) =>
    (decodeMessage(record, encodeMessage(record, fight)) as unknown as { rounds: { id: number }[] }).rounds;
  const rounds = Messages.getMe().find('netData.pbFightRounds')!;
  const compressdata = zlibSync(encodeMessage(rounds, { rounds: [{ id: 7 }] }));
  const own = [{ id: 1 }];
  const newrounds = { rounds: [{ id: 2 }] };
  expect(roundsOf({ ver: 0, rounds: own, newrounds })).toEqual(own);
  expect(roundsOf({ ver: 1, rounds: own, newrounds })).toEqual([{ id: 2 }]);
  expect(roundsOf({ ver: 1, newrounds, compressedrounds: { compressdata } })).toEqual([{ id: 7 }]);
  expect(roundsOf({ ver: 1, newrounds, compressedrounds: { compressdata: new Uint8Array() } })).toEqual([{ id: 2 }]);
  // Damaged ones cost the show, not the battle.
  for (const damaged of [compressdata.slice(0, 5), zlibSync(new Uint8Array([10, 99])), new Uint8Array([1, 2, 3])])
    expect(roundsOf({ ver: 1, compressedrounds: { compressdata: damaged } })).toEqual([]);
});
