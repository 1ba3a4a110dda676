/*
 * The shared raising sheet, worded for a treasure's next level.
 */
import { jewelRaise } from './_jewelRaise';

export default jewelRaise('异宝强化', '强化');
