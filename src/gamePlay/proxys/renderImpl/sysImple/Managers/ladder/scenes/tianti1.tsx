import { Button, MeetingPanel } from '#kit';

export default (
  <MeetingPanel title="登梯" bouts={1}>
    <label var="labStake" left={0} right={0} y={8} height={32} tone="soft" textAlign="center" />
    <Button var="btnFmt" kind="neutral" x={60} y={70} label="换阵" />
    <Button var="btnChlg" x={398} y={70} label="挑战" />
  </MeetingPanel>
);
