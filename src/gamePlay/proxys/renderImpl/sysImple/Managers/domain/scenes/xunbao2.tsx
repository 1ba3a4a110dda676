/*
 * Lays out the dialog for choosing an area: a line on the camp's limit above a scrolling list of
 * selectable area cards, with an arrow below it that starts hidden.
 */
import { DomainTypeCell } from '#classes';
import { Caption, PlacedDialog, place, whole } from '#kit';

/**
 * The picture is 750 wide and the card 562, so -94 centres it: half of the 188 left over. Parts
 * are found by name, not var, because the list repeats the card.
 */
const area = (
  <DomainTypeCell width={562} height={250} ground="ink" mouseEnabled>
    <box name="place" {...whole}>
      <picture name="imgBg" {...place(-94, -230, 750, 2000)} />
    </box>
    <picture skin="shade-foot" left={0} right={0} bottom={0} height={130} />
    <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} />
    <label name="labName" {...place(24, 160, 360, 46)} size="title" brush tone="title" outline="dark" />
    <label name="labDesc" {...place(24, 208, 510, 30)} size="second" outline="dark" />
    <picture name="lock" skin="lock" {...place(498, 20, 42, 42)} />
    <Caption name="labNeed" {...place(130, 26, 358, 32)} tone="notice" textAlign="right" />
  </DomainTypeCell>
);

/** The areas of a camp. */
export default (
  <PlacedDialog width={690} height={760} title="选一片地">
    <label var="labCampLimit" {...place(64, 92, 562, 34)} tone="soft" textAlign="center" />
    <list var="listType" cell={area} scroll="vertical" selectEnabled gapY={18} {...place(64, 140, 562, 520)} />
    <picture var="imgTipNext" skin="arrow-down" centerX={0} y={668} visible={false} />
  </PlacedDialog>
);
