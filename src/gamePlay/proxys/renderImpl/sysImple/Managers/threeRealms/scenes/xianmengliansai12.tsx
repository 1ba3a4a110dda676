import { ThreeRealmsRecordDetailCell, ThreeRealmsRecordDetailPlayerCell } from '#classes';
import { PlacedDialog, place } from '#kit';
import { FoughtLines } from '#scenes/_foughtLines';

/** Both line-ups of a fight, and its replay. */
export default (
  <PlacedDialog width={720} height={640} title="对阵">
    <label var="labLeftName" {...place(64, 100, 270, 40)} size="name" bold textAlign="center" />
    <label var="labRightName" {...place(386, 100, 270, 40)} size="name" bold textAlign="center" />
    <list
      var="listChlgRcd"
      cell={<FoughtLines as={ThreeRealmsRecordDetailCell} side={ThreeRealmsRecordDetailPlayerCell} />}
      {...place(55, 160, 610, 380)}
    />
  </PlacedDialog>
);
