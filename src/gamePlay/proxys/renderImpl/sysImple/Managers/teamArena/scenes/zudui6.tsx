import { Button, MeetingPanel } from '#kit';

export default (
  <MeetingPanel title="排兵">
    <label x={0} y={8} width={440} height={30} size="second" tone="soft" text="按住己方阵容上下拖动，可以换对手" />
    <label var="labGot" x={440} y={6} width={238} height={34} bold tone="notice" textAlign="right" />
    <Button var="btnFmt" kind="neutral" x={60} y={70} label="换阵" />
    <Button var="btnChlg2" x={398} y={70} label="开打" />
  </MeetingPanel>
);
