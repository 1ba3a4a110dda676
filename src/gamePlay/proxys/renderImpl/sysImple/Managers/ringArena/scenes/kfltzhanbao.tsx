import { RingRecordBox } from '#classes';
import { FullList, PlacedDialog, RecordRow } from '#kit';

/** The fights of one series. */
export default (
  <PlacedDialog width={640} height={1060} title="详情">
    <label var="labName1" x={64} y={92} width={200} height={36} size="name" bold textAlign="right" />
    <label var="labRes" x={270} y={88} width={100} height={44} size="head" bold tone="notice" textAlign="center" />
    <label var="labName2" x={376} y={92} width={200} height={36} size="name" bold />
    <box flow="column" left={60} right={60} top={146} bottom={70}>
      <FullList var="listRecs" cell={<RecordRow as={RingRecordBox} />} gapY={12} />
    </box>
  </PlacedDialog>
);
