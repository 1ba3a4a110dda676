import { expect, test } from 'vitest';
import { hideSecrets } from './hideSecrets';

test.each([
  ['/a?roleId=3&token=abc%20d&x=1', '/a?roleId=3&token=***&x=1'],
  ['{"id":1,"passWord":"a\\"b","userSign":77}', '{"id":1,"passWord":"***","userSign":"***"}'],
  ['nothing to hide: sign in', 'nothing to hide: sign in'],
])('hides secrets in %s', (text, hidden) => {
  expect(hideSecrets(text)).toBe(hidden);
});
