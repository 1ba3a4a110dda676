import { expect, test } from 'vitest';
import { resetSingles } from '#src/kelto/framework/single';
import { OwnBuild } from './OwnBuild';

const LISTS = 'https://game.example/res/0123456789abcdef0123456789abcdef/update/allfiles.txt';

test.each([
  [LISTS, 'status 404', '客户端版本过旧，请更新'],
  ['res/icon/1a2b3-item_1.png?v=1a2b3', 'status 404', '客户端版本过旧，请更新'],
  ['res/icon/1a2b3-item_1.png?v=1a2b3', 'status 403', '客户端版本过旧，请更新'],
  ['res/icon/1a2b3-item_1.png?v=1a2b3', 'no connection', '网络超时，请重试'],
  // No build ever had it.
  ['res/icon/item_1.png', 'status 404', '网络超时，请重试'],
])('for %s with "%s" the player reads %s', (address, fault, words) => {
  resetSingles([]);
  const own = OwnBuild.getMe();
  const load = own.watched((_, done) => {
    done(null, fault);
    return () => {};
  });
  load(
    address,
    () => {},
    () => {},
  );
  expect(own.fault).toBe(words);
});
