/*
 * Lays out a sheet with a two-column list of selectable options; the title is empty here because
 * the panel writes it on each opening.
 */
import { LineCell } from '#classes';
import { FullList, SmallSheet } from '#kit';

/**
 * LineCell fills name and words.
 */
const option = (
  <LineCell width={332} height={72}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <label name="name" x={24} centerY={0} width={150} height={30} />
    <label name="words" right={24} centerY={0} width={140} height={30} bold textAlign="right" />
  </LineCell>
);

/** For an `OptionPanel`. */
export default (
  <SmallSheet title="" height={620}>
    <FullList var="listOption" cell={option} columns={2} gapX={14} gapY={12} selectEnabled />
  </SmallSheet>
);
