import { JZJCTSpectatorsCell } from '#classes';
import { PlacedDialog, place, RecordRow } from '#kit';

/** The fights of a match, to be watched again. */
export default (
  <PlacedDialog width={640} height={1060} title="对局">
    <label var="labLeftName" {...place(74, 92, 200, 36)} size="name" bold />
    <label var="labScore" {...place(260, 84, 120, 52)} size="title" brush textAlign="center" />
    <label var="labRightName" {...place(366, 92, 200, 36)} size="name" bold textAlign="right" />
    <list
      var="listChlgRcd"
      x={60}
      top={144}
      bottom={70}
      width={520}
      scroll="vertical"
      gapY={12}
      cell={<RecordRow as={JZJCTSpectatorsCell} words />}
    />
  </PlacedDialog>
);
