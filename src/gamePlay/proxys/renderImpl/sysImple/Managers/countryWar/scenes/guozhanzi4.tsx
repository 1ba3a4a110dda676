import { CountryRecordCell } from '#classes';
import { FullList, PlacedDialog, place, whole } from '#kit';

const record = (
  <CountryRecordCell width={580} height={72}>
    <picture skin="row" {...whole} />
    <label name="labDesc" {...place(22, 20, 400, 34)} size="second" bold />
    <label name="labTime" {...place(430, 22, 132, 30)} size="note" tone="soft" textAlign="right" />
  </CountryRecordCell>
);

/** What has happened to the player. */
export default (
  <PlacedDialog width={700} height={900} title="战报">
    <box flow="column" {...place(60, 100, 580, 720)}>
      <FullList var="listRec" cell={record} gapY={10} empty="还没有打过仗" ink="cat" />
    </box>
  </PlacedDialog>
);
