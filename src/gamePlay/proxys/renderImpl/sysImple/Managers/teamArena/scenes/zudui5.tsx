import { TeamArenaRecordDetailBox } from '#classes';
import { Button, RecordRow } from '#kit';

export default (
  <box width={640} height={1000}>
    <picture skin="dialog" left={0} right={0} top={12} bottom={0} />
    <picture skin="title-label" centerX={0} top={0}>
      <label left={0} right={0} top={0} bottom={0} size="title" brush textAlign="center" text="详情" />
    </picture>
    <list
      var="listVideo"
      x={60}
      top={92}
      bottom={70}
      width={520}
      scroll="vertical"
      gapY={12}
      cell={<RecordRow as={TeamArenaRecordDetailBox} words />}
    />
    <picture var="imgNext" skin="arrow-down" centerX={0} bottom={56} visible={false} />
    <Button var="btnClose" skin="btn-close" right={-10} top={10} />
  </box>
);
