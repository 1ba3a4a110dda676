import { afterAll, expect, test } from 'vitest';
import { registerManager, SysRef } from '../../SysRef';
import { SpAttrType } from './SpAttrType';

afterAll(() => Reflect.deleteProperty(SysRef, 'zhuJueGongFa'));

test.each([
  [1, 2550, '25.5%'],
  [1, 1000, '10.0%'],
  [3, 12.5, '13'],
])('kind %d shows %d as %s', (kind, value, text) => {
  expect(SpAttrType.toStr(kind, value)).toBe(text);
});

// The saving is rounded down: 7 * 0.2 saves 1 and leaves 6, while 7 * 1.5 would save 10 and stops
// at 0.
test.each([
  ['gold', 6, 1, 1000, 0.15, 850],
  ['its item', 6, 701001, 1000, 0.15, 850],
  ['another currency', 6, 2, 1000, 0.15, 1000],
  ['hero experience', 7, 8, 7, 0.2, 6],
  ['all of it', 7, 701013, 7, 1.5, 0],
])('techniques lower a cost in %s', (_, kind, id, count, fraction, left) => {
  class Techniques {
    readonly getSpAddByType = (): number => fraction;
  }
  registerManager('zhuJueGongFa', Techniques);
  expect(SpAttrType.getSpEffAdd(kind, id, count)).toBe(left);
});
