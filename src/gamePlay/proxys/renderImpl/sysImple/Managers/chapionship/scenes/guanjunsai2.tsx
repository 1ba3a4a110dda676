import { Button, RaceDialog } from '#kit';

/** Two who meet, before and after their fight. */
export default (
  <RaceDialog title="对阵" extra={136}>
    <Button var="btnData" kind="neutral" x={48} y={14} label="战报" />
    <Button var="btnLook" x={376} y={14} label="观战" />
  </RaceDialog>
);
