/*
 * Lays out a sheet that lists attributes in two columns, to select one as wanted.
 */
import { LineCell } from '#classes';
import { FullList, SmallSheet } from '#kit';

/**
 * The name keeps to the left edge and the words to the right one, on one line.
 */
const attr = (
  <LineCell width={332} height={68}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <label name="name" x={24} centerY={0} width={140} height={30} />
    <label name="words" right={24} centerY={0} width={150} height={30} bold textAlign="right" />
  </LineCell>
);

export default (
  <SmallSheet title="想要的属性" height={620}>
    <FullList var="listAttr" cell={attr} columns={2} gapX={14} gapY={12} selectEnabled />
  </SmallSheet>
);
