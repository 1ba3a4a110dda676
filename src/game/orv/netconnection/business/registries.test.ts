/*
 * Tests the two command registries against a small schema of its own: what the encoder makes of a
 * body, what the decoder makes of bytes, and what reaches error reports and the traffic log on the
 * way. The registries, the logger and the messages are singletons, so the setup before each test
 * has to prepare them anew. Spies and the captured traffic stand in for the outside world.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ByteBuffer } from '#engine';
import { resetSingles } from '#src/kelto/framework/single';
import type { TrafficRecord } from '#src/kelto/tools/log/Logger';
import { Logger } from '#src/kelto/tools/log/Logger';
import { NetUtils } from '../../render/sysTools/utils/NetUtils';
import { Messages } from '../codec/Messages';
import { RpcDecoderFac } from './RpcDecoderFac';
import { RpcEncoderFac } from './RpcEncoderFac';

/**
 * Each message stands on one line, so Messages parses it as soon as it is added instead of putting
 * it off.
 */
const schema = `syntax = "proto3"; package netData;
message pbPing { int64 sendtime = 1; }
message stUserUpdateToken { string logintoken = 1; uint32 tokencheck = 2; }`;

/**
 * Moves the number by one, so that a result tells whether the customizer ran. It must pass null
 * on.
 */
class AddOne {
  customizeBody(old: { sendtime: number } | null): { sendtime: number } | null {
    return old && { sendtime: old.sendtime + 1 };
  }
}

class Never extends AddOne {
  override customizeBody(): null {
    return null;
  }
}

let traffic: TrafficRecord[] = [];
const submit = vi.spyOn(NetUtils, 'submitErrorInfo').mockReturnValue();

// The reset comes first: the logger settings and the schema must land on the instances that the
// test will get.
beforeEach(() => {
  resetSingles();
  submit.mockClear();
  traffic = [];
  Logger.getMe().level = 'OFF';
  Logger.getMe().onTraffic = (_, record) => traffic.push(record);
  Messages.getMe().add([schema]);
});

// In the expected bytes, 8 is the tag of field 1 as a varint (1 << 3 | 0), and 5 its value. An
// empty list means a valid command without content, null a refused one.
test.each<[what: string, path: string, body: unknown, bytes: number[] | null, customizer?: typeof AddOne]>([
  ['a body', 'netData.pbPing', { sendtime: 5 }, [8, 5]],
  ['nothing', 'netData.pbPing', null, []],
  ['a body at its default', 'netData.pbPing', { sendtime: 0 }, []],
  ['a command without a body', 'nullCmd', { sendtime: 5 }, []],
  ['a reshaped body', 'netData.pbPing', { sendtime: 5 }, [8, 6], AddOne],
  ['a body that its customizer drops', 'netData.pbPing', { sendtime: 5 }, [], Never],
  ['an unknown message', 'netData.pbPong', { sendtime: 5 }, null],
  ['a wrong body', 'netData.pbPing', { sendtime: 'x' }, null],
])('encodes %s', (_, path, body, bytes, customizer) => {
  const encoders = RpcEncoderFac.getMe();
  encoders.registerEncoder('2.48', path, customizer);
  // A second registration of the same command: the results below still follow the first path.
  encoders.registerEncoder('2.48', 'nullCmd');
  const data = encoders.getEncodeData('2.48', body);
  expect(data && [...data.bytes]).toEqual(bytes);
});

test('a refused body is reported without what opens the account', () => {
  const encoders = RpcEncoderFac.getMe();
  encoders.registerEncoder('1.8', 'netData.stUserUpdateToken');
  encoders.getEncodeData('1.8', { logintoken: 'secret', tokencheck: 'wrong' });
  expect(submit.mock.calls).toEqual([
    [
      'cmd body verify failed\ncmd: 1.8\ncmdPath: netData.stUserUpdateToken\nerror: tokencheck: integer of 32 bits expected\n' +
        'body: {\n  "logintoken": "***",\n  "tokencheck": "***"\n}',
    ],
  ]);
  // Now the body is valid and reaches the traffic log, masked too. The refused one left no record
  // there, so one entry is expected.
  encoders.getEncodeData('1.8', { logintoken: 'secret', tokencheck: 5 });
  expect(traffic.map(({ body }) => body)).toEqual([{ logintoken: '***', tokencheck: '***' }]);
});

test('decodes by the first registration of a command', () => {
  const decoders = RpcDecoderFac.getMe();
  decoders.registerDecoder('2.48', 'netData.pbPing', AddOne as never, 0);
  decoders.registerDecoder('2.48', 'netData.pbPing');
  // The schema has no such message: the body becomes null, while the priority is still the default
  // 2.
  decoders.registerDecoder('2.49', 'netData.pbPong');
  const decode = (cmd: string, ...bytes: number[]): unknown =>
    decoders.getDecodeData(cmd, bytes.length ? new ByteBuffer(Uint8Array.from(bytes)) : null);
  expect(decode('2.48', 8, 5)).toEqual({ body: { sendtime: 6 }, priority: 0 });
  // No data counts as a message of defaults: sendtime 0, which AddOne makes 1.
  expect(decode('2.48')).toEqual({ body: { sendtime: 1 }, priority: 0 });
  expect(decode('2.49', 8, 5)).toEqual({ body: null, priority: 2 });
  const told = vi.spyOn(Logger.getMe(), 'error');
  // Asked twice, but told once.
  for (let i = 0; i < 2; i++) expect(decode('9.9')).toEqual({ body: null, priority: null });
  expect(told.mock.calls.map(([text]) => text)).toEqual(['cmd is not registered, cmd:9.9']);
  // A tag without its value. Only the start of the text is compared, up to where the cause
  // follows.
  expect(() => decode('2.48', 8)).toThrow('解析出坑，上一个包:2.48 当前包：2.48 e: ');
});

test('there is one of each', () => {
  RpcEncoderFac.getMe();
  RpcDecoderFac.getMe();
  expect(() => new RpcEncoderFac()).toThrow('RpcEncoderFac is a singleton');
  expect(() => new RpcDecoderFac()).toThrow('RpcDecoderFac is a singleton');
});
