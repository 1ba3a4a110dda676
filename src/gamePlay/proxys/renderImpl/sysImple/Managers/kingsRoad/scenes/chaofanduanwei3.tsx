import { KRFightRcdCell, KRFightRcdPlayerCell } from '#classes';
import { PlacedDialog, place } from '#kit';
import { FoughtLines } from '#scenes/_foughtLines';

/** Both line-ups of a fight. */
export default (
  <PlacedDialog width={720} height={640} title="对阵">
    <label var="labLeftName" {...place(64, 100, 230, 40)} size="name" bold textAlign="right" />
    <label var="labScore" {...place(300, 94, 120, 52)} size="big" brush textAlign="center" />
    <label var="labRightName" {...place(426, 100, 230, 40)} size="name" bold />
    <list
      var="listChlgRcd"
      cell={<FoughtLines as={KRFightRcdCell} side={KRFightRcdPlayerCell} />}
      {...place(55, 160, 610, 380)}
    />
    <picture var="imgTipMore" skin="arrow-down" centerX={0} bottom={60} visible={false} />
  </PlacedDialog>
);
