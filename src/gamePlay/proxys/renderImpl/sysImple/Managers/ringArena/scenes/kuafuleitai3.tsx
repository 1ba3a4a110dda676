import { Button, Choice, MeetingPanel } from '#kit';

export default (
  <MeetingPanel title="递帖">
    <label
      x={0}
      y={8}
      width={480}
      height={30}
      size="second"
      tone="soft"
      text="先胜两场为赢。上下拖动己方阵容，可以换对手"
    />
    <box right={0} y={-10} width={170} height={72} mouseThrough>
      <Choice var="btnSkip" label="跳过战斗" width={170} />
    </box>
    <Button var="btnFmt" kind="neutral" x={60} y={78} label="换阵" />
    <Button var="btnChlg" kind="gold" x={398} y={78} label="挑战" />
    <Button var="btnChlg2" x={398} y={78} label="免费挑战" />
    <label
      var="boxCost"
      x={398}
      y={52}
      width={220}
      height={26}
      size="note"
      tone="soft"
      textAlign="center"
      text="用1张跨泽战帖"
    />
  </MeetingPanel>
);
