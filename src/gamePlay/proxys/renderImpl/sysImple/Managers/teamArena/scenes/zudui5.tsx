import { TeamArenaRecordDetailBox } from '#classes';
import { FullList, PlacedDialog, place, RecordRow } from '#kit';

/** The fights of one match. */
export default (
  <PlacedDialog width={640} height={1000} title="详情">
    <box flow="column" left={60} right={60} top={92} bottom={70}>
      <FullList
        var="listVideo"
        cell={
          <RecordRow as={TeamArenaRecordDetailBox} words>
            <label name="labRank1" {...place(14, 212, 92, 26)} size="note" tone="soft" />
            <label name="labRank2" {...place(414, 212, 92, 26)} size="note" tone="soft" textAlign="right" />
          </RecordRow>
        }
        gapY={12}
        ink="cat"
        empty="这一场没有留下战报"
      />
    </box>
    <picture var="imgNext" skin="arrow-down" centerX={0} bottom={56} visible={false} />
  </PlacedDialog>
);
