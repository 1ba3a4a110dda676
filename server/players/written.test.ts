import { expect, test } from 'vitest';
import type { Sends } from '#netData';
import { guildsOf, toBytes } from '#sample';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import { samples } from '../../.cache/samples';
import type { Role } from '../game/Role';

/** How each text goes to the server, how others read it, and what its writer hears when it can't stand. */
const places: readonly (readonly [
  what: string,
  cmd: keyof Sends,
  body: (text: string) => object,
  read: (heard: ReturnType<typeof hear>, writer: Role) => unknown,
  refused: readonly (readonly [text: string, code: number])[],
])[] = [
  [
    'a line of the chat',
    '2.9',
    (szChatMsg) => ({ btChatType: 7, szChatMsg }),
    (heard) => heard.last('2.9')?.szChatMsg,
    [
      ['\u200b \u2800', 8],
      ['长'.repeat(500), 6],
    ],
  ],
  [
    "a guild's notice",
    '6.13',
    (szNotice) => ({ szNotice }),
    (_, writer) => guildsOf(writer).of(writer)?.notice,
    [
      ['\u202e', 19],
      ['长'.repeat(201), 20],
      ['官&#26041;在此', 21],
    ],
  ],
  [
    'a wish',
    '28.154',
    (wish) => ({ barrage: [{ barrage: toBytes(wish) }] }),
    (heard) => new TextDecoder().decode(heard.last('28.154')?.barrage[0].barrage),
    [
      [' ', 1],
      ['长'.repeat(21), 2],
      ['加我代 练', 3],
    ],
  ],
  [
    'the name of a page',
    '3.162',
    (szName) => ({ pageVal: 0, szName }),
    (heard) => heard.last('3.169')?.info.szName,
    [
      ['', 7],
      ['我是客服', 8],
    ],
  ],
];

test.each(places)('%s reaches others as it was typed, or its writer hears why not', (_, cmd, body, read, refused) => {
  const realm = new TestRealm(Object.values(samples), { allEvents: true });
  const [writer, other] = realm.join('阿苇', '老何');
  for (const role of [writer, other]) realm.enter(role);
  guildsOf(writer).found(writer, '灯下客', '来坐');
  const results = hear(writer);
  const heard = cmd === '3.162' ? results : hear(other);
  const say = (text: string) => {
    realm.clock.now += 60;
    writer.answer(cmd, body(text) as never);
  };
  say('<b>\u202e灯\u0007{c}');
  const typed = read(heard, writer);
  expect(['<b>灯{c}', '&lt;b&gt;灯{c}']).toContain(typed);
  for (const [text, code] of refused) {
    say(text);
    expect([results.last('2.6').code, read(heard, writer)]).toEqual([code, typed]);
  }
});

test('banned words of the chat are masked, whatever client has sent them', () => {
  const realm = new TestRealm(Object.values(samples));
  const [writer, other] = realm.join('阿苇', '老何');
  for (const role of [writer, other]) realm.enter(role);
  const heard = hear(other);
  writer.answer('2.9', { btChatType: 7, szChatMsg: '我是ＧＭ，Sigma 的客\u200b服' } as never);
  expect(heard.last('2.9').szChatMsg).toBe('我是*，Sigma 的*');
});
