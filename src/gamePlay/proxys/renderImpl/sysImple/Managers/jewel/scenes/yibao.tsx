/*
 * The shared raising sheet, worded for a treasure's next grade.
 */
import { jewelRaise } from './_jewelRaise';

export default jewelRaise('异宝升阶', '升阶');
