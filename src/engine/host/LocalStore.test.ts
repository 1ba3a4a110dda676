import { expect, test } from 'vitest';
import { localStore } from './LocalStore';

test('stored texts: none, empty, and JSON', () => {
  localStore.set('empty', '');
  localStore.setJSON('record', { a: [1] });
  localStore.set('broken', '{');
  expect([localStore.get('none'), localStore.get('empty'), localStore.getJSON('record')]).toEqual([
    null,
    '',
    { a: [1] },
  ]);
  expect([localStore.getJSON('broken'), localStore.getJSON('none')]).toEqual([null, null]);
  localStore.remove('record');
  expect(localStore.get('record')).toBeNull();
});
