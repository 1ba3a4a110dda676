import { WgRecBox } from '#classes';
import { PlacedDialog, place, RecordRow } from '#kit';

/** A fight, game by game. */
export default (
  <PlacedDialog width={640} height={1060} title="详情">
    <label var="labName1" {...place(44, 92, 220, 36)} size="name" bold textAlign="right" />
    <label var="labRes" {...place(270, 84, 100, 48)} size="head" brush textAlign="center" />
    <label var="labName2" {...place(376, 92, 220, 36)} size="name" bold />
    <list
      var="listRecs"
      x={60}
      top={146}
      bottom={70}
      width={520}
      scroll="vertical"
      gapY={12}
      cell={<RecordRow as={WgRecBox} />}
    />
  </PlacedDialog>
);
