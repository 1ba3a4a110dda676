import type { Person } from '../Player';
import type { Match } from './Tournament';

/** Who has won the match, once it is fought. */
export const winnerOf = ({ left, result, right }: Match): Person => (result?.leftWins ? left : right);
