/*
 * Checks meetsCondition with all three comparisons, the swapped camps, and kinds that count jobs,
 * stars or levels.
 */
import { expect, test } from 'vitest';
import { meetsCondition } from './starCondition';

/**
 * By default a hero has too few stars for kind 13 and levels enough for kind 14.
 */
const hero = (camp: number, job = 0, star = 5, level = 20) => ({ camp, job, star, level });

// Kind 9 looks for job 3 (9 - 6): two such heroes are more than the one allowed.
test.each([
  ['two of camp 1 (kind 0), at least', { kind: 0, compare: 2, count: 2 }, [hero(1), hero(1), hero(0)], true],
  ['one too few', { kind: 1, compare: 2, count: 2 }, [hero(0), hero(1)], false],
  ['at most one healer', { kind: 9, compare: 1, count: 1 }, [hero(0, 3), hero(1, 3)], false],
  ['exactly one of camp 4', { kind: 4, compare: 0, count: 1 }, [hero(4), hero(3)], true],
  ['one who has ascended', { kind: 13, compare: 2, count: 1 }, [hero(0, 0, 13)], true],
  ['a level counts for all', { kind: 14, compare: 0, count: 9 }, [hero(0), hero(0, 0, 5, 13)], false],
  ['nobody meets what is at most', { kind: 2, compare: 1, count: 0 }, [], true],
])('%s', (_, condition, heroes, met) => expect(meetsCondition(condition, heroes)).toBe(met));
