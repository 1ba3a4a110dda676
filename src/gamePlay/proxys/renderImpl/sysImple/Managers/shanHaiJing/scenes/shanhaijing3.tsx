/*
 * Lays out a dialog of lists within lists: an outer row is one area, and its inner list holds that
 * area's lines. The cells are built from the inside out, since the outer one takes the inner one
 * as its template.
 */
import { ShanHaiJingChapterTipsCell, ShanHaiJingExploredCell } from '#classes';
import { PlacedDialog, place, whole } from '#kit';

const kind = (
  <ShanHaiJingChapterTipsCell width={510} height={34}>
    <label name="labEvent" {...place(0, 0, 90, 34)} bold />
    <label name="lab" {...place(100, 0, 80, 34)} size="second" text="探索度" />
    <label name="labEachValue" {...place(176, 0, 80, 34)} size="second" bold />
    <label name="labEventProgress" {...place(410, 0, 100, 34)} bold textAlign="right" />
  </ShanHaiJingChapterTipsCell>
);

/**
 * Three lines of 34 fill 102 of the inner list's 104, and four of these cells with gaps of 10 take
 * 710 of the outer list's 712.
 */
const area = (
  <ShanHaiJingExploredCell width={560} height={170}>
    <picture skin="card" {...whole} />
    <label name="labTitle" {...place(24, 12, 510, 36)} size="name" bold />
    <list name="listEvent" cell={kind} columns={1} rows={3} gapY={0} {...place(24, 54, 510, 104)} />
  </ShanHaiJingExploredCell>
);

/** How far a chapter is explored. */
export default (
  <PlacedDialog width={680} height={880} titleVar="labTitle">
    <list var="listArea" cell={area} columns={1} rows={4} gapY={10} {...place(60, 96, 560, 712)} />
  </PlacedDialog>
);
