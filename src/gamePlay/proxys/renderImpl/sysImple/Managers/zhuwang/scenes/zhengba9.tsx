/*
 * Lays out a dialog with a hint, a grid of prepared arts and a button below the grid.
 */
import { EditorImg, ZhuwangDefaultCell } from '#classes';
import { Button, PlacedDialog, place } from '#kit';

/**
 * Four columns and three gaps of 14 take 594, and two rows with one gap take 514. That is just the
 * size of `listArt`, so eight arts fit in view. The grid ends at 656, and `btnClear` starts at
 * 668.
 */
const art = (
  <ZhuwangDefaultCell width={138} height={250}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <label name="labSkillName" {...place(0, 8, 138, 26)} size="note" tone="soft" textAlign="center" />
    <EditorImg name="imgSkill" {...place(27, 38, 84, 84)} />
    <label name="labArt" {...place(0, 124, 138, 30)} size="second" bold textAlign="center" />
    <label name="labEffect" {...place(0, 154, 138, 26)} size="note" tone="gain" textAlign="center" />
    <Button name="btnOnClick" kind="neutral" small {...place(9, 186, 120, 56)} labelSize="second" label="更换" />
  </ZhuwangDefaultCell>
);

/** The arts that are prepared for all teams. */
export default (
  <PlacedDialog width={720} height={810} title="绝学">
    <label var="labHint" {...place(60, 96, 600, 34)} tone="soft" textAlign="center" />
    <list var="listArt" cell={art} columns={4} gapX={14} gapY={14} {...place(63, 142, 594, 514)} />
    <Button var="btnClear" kind="neutral" small {...place(270, 668, 180, 66)} label="空出这里" />
  </PlacedDialog>
);
