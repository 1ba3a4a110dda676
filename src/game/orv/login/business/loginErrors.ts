import type { StartTextId } from '../../render/sysTools/utils/startText';
import { startText } from '../../render/sysTools/utils/startText';

const loginErrors: Readonly<Record<number, StartTextId>> = {
  [-1]: 490,
  [-2]: 491,
  [-4]: 492,
  [-5]: 493,
  [-6]: 494,
  [-7]: 495,
  [-8]: 496,
  [-15]: 497,
  [-20]: 498,
  [-25]: 499,
  [-26]: 504,
  [-27]: 505,
  [-30]: 507,
  [-50]: 508,
  [-51]: 509,
  [-55]: 510,
  [-56]: 511,
  [-100]: 513,
  [-101]: 512,
};
const createErrors: Readonly<Record<number, StartTextId>> = {
  246: 453,
  245: 454,
  244: 455,
  243: 456,
  242: 453,
  241: 460,
  240: 461,
  235: 462,
  225: 464,
  224: 466,
  223: 462,
  222: 468,
  221: 471,
};
const deleteResults: Readonly<Record<number, StartTextId>> = {
  0: 476,
  [-10]: 481,
  [-11]: 486,
  [-12]: 487,
  [-31]: 488,
  [-32]: 489,
};

const textOf = (ids: Readonly<Record<number, StartTextId>>, code: number): string =>
  Object.hasOwn(ids, code) ? startText(ids[code]) : startText(379) + code;

/** What the player reads when the login server refuses, by its code. */
export const getLoginErrorInfo = (code: number): string => textOf(loginErrors, code);
export const getCreateErrorInfo = (code: number): string => textOf(createErrors, code);
export const getDeleteMsg = (code: number): string => textOf(deleteResults, code);
/** The role can't be chosen: the login server uses its login codes here too. */
export const getSelectErrorInfo = (code: number): string => textOf(loginErrors, code);
