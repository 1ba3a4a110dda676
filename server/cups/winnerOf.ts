import type { Person } from '../sample';
import type { Match } from './Tournament';

/** Who has won the match, once it is fought. */
export const winnerOf = ({ left, result, right }: Match): Person => (result?.leftWins ? left : right);
