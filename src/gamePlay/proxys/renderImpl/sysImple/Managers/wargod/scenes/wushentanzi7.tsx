import { Button, place, RaceDialog } from '#kit';

/** Two who meet, and who might be worth a bet. */
export default (
  <RaceDialog title="对阵" extra={160}>
    <Button var="btnBet0" x={58} y={14} label="押他胜" />
    <Button var="btnBet1" x={386} y={14} label="押他胜" />
    <label var="labHint" {...place(33, 104, 600, 30)} size="second" tone="soft" textAlign="center" />
  </RaceDialog>
);
