/*
 * Lays out one fought match as a row: two fighters side by side, a line about the challenge below
 * them and a button for the details. The caller decides with `stage` whether a label for the
 * peak's stage is added; without it that label doesn't exist at all.
 */
import { JZJCTRcdCell, JZJCTRcdPlayerCell, ViewSwitcher } from '#classes';
import { Button, Caption, place, Verdict, whole } from '#kit';

/**
 * Both halves share one layout. At 318 wide, placed at 14 and 346, they leave 14 between them and
 * at either edge of the 678.
 */
const side = (name: string, x: number) => (
  <JZJCTRcdPlayerCell name={name} {...place(x, 12, 318, 92)}>
    <picture name="imgPort" {...place(7, 7, 64, 64)} />
    <picture name="imgBorder" skin="avatar-frame" {...place(0, 0, 78, 78)} />
    <Caption name="labLev" {...place(20, 60, 54, 24)} size="note" textAlign="right" />
    <label name="labName" {...place(86, 2, 180, 32)} bold />
    <label name="labKRLev" {...place(86, 34, 110, 28)} size="second" tone="soft" />
    <label name="labRank" {...place(86, 60, 150, 26)} size="note" tone="soft" />
    <box name="imgRst" {...place(262, 16, 50, 50)}>
      <ViewSwitcher />
      <Verdict won name="win" width={50} height={50} />
      <Verdict won={false} name="lose" width={50} height={50} />
    </box>
  </JZJCTRcdPlayerCell>
);

/** A match that was fought. */
export const report = ({ stage = false }: { stage?: boolean } = {}) => (
  <JZJCTRcdCell width={678} height={158}>
    <picture skin="row" {...whole} />
    {side('boxLeft', 14)}
    {side('boxRight', 346)}
    <label name="labChlgT" {...place(20, 114, 230, 28)} size="note" tone="soft" />
    {stage && <label name="dfwh" {...place(250, 112, 160, 30)} size="second" bold textAlign="center" />}
    <Button name="btnDetail" kind="mist" small {...place(528, 92, 136, 58)} label="详情" />
  </JZJCTRcdCell>
);
