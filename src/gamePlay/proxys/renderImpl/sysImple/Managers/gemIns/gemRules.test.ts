import { expect, test } from 'vitest';
import { barOf, heroesIn, shownChests } from './gemRules';

const row = (need: number, group: number) => ({ need, group, rwd: '' });
const rows = [row(9, 1), row(18, 1), row(27, 2), row(36, 2)];

test('chests come group by group, and the last group stays', () => {
  const needs = (claimed: number[]) => shownChests(rows, claimed).map(({ need }) => need);
  expect(needs([])).toEqual([9, 18]);
  expect(needs([18])).toEqual([9, 18]);
  expect(needs([9, 18])).toEqual([27, 36]);
  expect(needs([9, 18, 27, 36])).toEqual([27, 36]);
});

test('the bar fills from chest to chest', () => {
  expect(barOf([9, 18], 0)).toBe(0);
  expect(barOf([10, 20], 5)).toBe(0.125);
  expect(barOf([10, 20], 10)).toBe(0.25);
  expect(barOf([30, 40], 25, 20)).toBe(0.125);
  expect(barOf([10, 20], 20)).toBe(1);
});

test('the passage is as narrow as its mode', () => {
  expect([1, 2, 3].map(heroesIn)).toEqual([1, 3, 6]);
});
