import { TeamArenaRecordDetailBox } from '#classes';
import { FullList, PlacedDialog, RecordRow } from '#kit';

/** The fights of one match. */
export default (
  <PlacedDialog width={640} height={1000} title="详情">
    <box flow="column" left={60} right={60} top={92} bottom={70}>
      <FullList
        var="listVideo"
        cell={<RecordRow as={TeamArenaRecordDetailBox} words />}
        gapY={12}
        ink="cat"
        empty="这一场没有留下战报"
      />
    </box>
    <picture var="imgNext" skin="arrow-down" centerX={0} bottom={56} visible={false} />
  </PlacedDialog>
);
