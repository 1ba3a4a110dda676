import { Button, MeetingPanel } from '#kit';

/** Whom the player meets in the peak. */
export default (
  <MeetingPanel title="我的对阵">
    <label var="labStage" x={0} y={8} width={678} height={34} bold textAlign="center" />
    <Button var="btnFmt" kind="neutral" x={60} y={70} label="换阵" />
    <Button var="btnLook" x={398} y={70} label="看战报" />
  </MeetingPanel>
);
