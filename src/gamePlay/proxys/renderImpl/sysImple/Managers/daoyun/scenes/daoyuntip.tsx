import { EditorImg } from '#classes';
import { Grid, Section, Tip, TipButton } from '#kit';

/** The talent of an ascended hero. */
export default (
  <Tip>
    <Section var="boxHead" flow={undefined} height={150}>
      <picture skin="tip-head-red" x={2} y={2} width={576} height={146} />
      <box x={32} y={26} width={96} height={96}>
        <picture skin="cell-red" x={0} y={0} width={96} height={96} />
        <EditorImg var="imgIcon" x={8} y={8} width={80} height={80} />
      </box>
      <label var="labName" x={150} y={30} width={390} height={42} size="head" bold tone="gilt" />
      <label var="labLev" x={150} y={82} width={390} height={30} bold />
    </Section>
    <Section var="boxDesc" pad={[10, 36]}>
      <richText var="htmlDesc" width={508} height={60} wrap />
    </Section>
    <Section var="boxOper" pad={[16, 36, 4, 36]}>
      <Grid live centred var="boxButtons" width={508} height={72} gapX={14} gapY={12}>
        <TipButton var="btnReset" kind="neutral" label="重置" width={116} />
        <TipButton var="btnChange" kind="neutral" label="更换" width={116} />
        <TipButton var="btnLevels" kind="mist" label="详情" width={116} />
        <TipButton var="btnUp" label="升级" width={116} hint="imgTipRpl" />
      </Grid>
    </Section>
  </Tip>
);
