/*
 * Lists charms to pick from in a grid of five columns, inside a small sheet.
 */
import { FullList, SmallSheet } from '#kit';
import { charmCell } from './_charmCell';

export default (
  <SmallSheet title="选择运势" height={760}>
    <FullList
      var="listCharm"
      cell={charmCell}
      columns={5}
      gapX={26}
      gapY={14}
      empty="没有可以融合的运势"
      selectEnabled
    />
  </SmallSheet>
);
