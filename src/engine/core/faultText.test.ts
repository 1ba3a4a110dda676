/*
 * Checks that an error's text holds both message and places, without repeating a message that the
 * stack already includes.
 */
import { expect, test } from 'vitest';
import { faultText } from './faultText';

test.each([
  ['Error: lost\n    at a (b.js:1:2)', 'Error: lost\n    at a (b.js:1:2)'],
  // As Firefox and Safari write it.
  ['a@b.js:1:2', 'Error: lost\na@b.js:1:2'],
])('an error tells what it is and where: %j', (stack, text) => {
  expect(faultText(Object.assign(new Error('lost'), { stack }))).toBe(text);
});
