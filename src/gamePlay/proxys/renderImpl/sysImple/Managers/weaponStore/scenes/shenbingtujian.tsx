/*
 * Lays out the library: quality tabs over a grid with four weapons to a row.
 */
import { LibraryBox } from '#classes';
import { FullList, FullPanel, SubTabs } from '#kit';
import { qualities, weaponParts } from './_weapon';

/**
 * The star row ends at 140 + 4 + 15 = 159, which leaves 9 before the name.
 */
const weapon = (
  <LibraryBox width={140} height={200}>
    {weaponParts(140)}
    <label name="labName" x={0} y={168} width={140} height={30} bold textAlign="center" />
  </LibraryBox>
);

/** All divine weapons. */
export default (
  <FullPanel title="神兵图鉴" coins={[]}>
    <SubTabs var="tabShenbing" gap={6} items={qualities} />
    <FullList var="listShenbing" cell={weapon} columns={4} gapX={36} gapY={18} selectEnabled />
  </FullPanel>
);
