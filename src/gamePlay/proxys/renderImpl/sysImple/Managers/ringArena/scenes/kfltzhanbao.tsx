import { RingRecordBox } from '#classes';
import { Button, RecordRow } from '#kit';

export default (
  <box width={640} height={1060}>
    <picture skin="dialog" left={0} right={0} top={12} bottom={0} />
    <picture skin="title-label" centerX={0} top={0}>
      <label left={0} right={0} top={0} bottom={0} size="title" brush textAlign="center" text="详情" />
    </picture>
    <label var="labName1" x={64} y={92} width={200} height={36} size="name" bold textAlign="right" />
    <label var="labRes" x={270} y={84} width={100} height={48} size="head" brush textAlign="center" />
    <label var="labName2" x={376} y={92} width={200} height={36} size="name" bold />
    <list
      var="listRecs"
      x={60}
      top={146}
      bottom={70}
      width={520}
      scroll="vertical"
      gapY={12}
      cell={<RecordRow as={RingRecordBox} />}
    />
    <Button var="btnClose" skin="btn-close" right={-10} top={10} />
  </box>
);
