import { BracketPlace } from '#kit';

/** The bracket of a knockout between servers. */
export default (
  <BracketPlace
    stages={['六十四强', '八强']}
    groups={['一组', '二组', '三组', '四组', '五组', '六组', '七组', '八组']}
  />
);
