import { expect, test } from 'vitest';
import { Device } from './Device';

test.each([
  [
    'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) Version/17.0 Mobile/15E148 Safari/604.1',
    5,
    ['isIOS', 'isSafari', 'hasLittleMemory'],
  ],
  [
    'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) Version/17.0 Safari/605.1.15',
    5,
    ['isIOS', 'isSafari', 'hasLittleMemory'],
  ],
  [
    'Mozilla/5.0 (Linux; Android 14) Chrome/120.0 Mobile Safari/537.36 MicroMessenger/8.0',
    5,
    ['isAndroid', 'isWeChat', 'hasLittleMemory'],
  ],
  ['Mozilla/5.0 (Windows NT 10.0; Win64; x64) Chrome/120.0 Safari/537.36', 0, ['isPC']],
])('knows the device of %s', (userAgent, maxTouchPoints, flags) => {
  const device = new Device({ userAgent, maxTouchPoints });
  expect(Object.entries(device).flatMap(([name, value]) => (value === true ? name : []))).toEqual(flags);
});
