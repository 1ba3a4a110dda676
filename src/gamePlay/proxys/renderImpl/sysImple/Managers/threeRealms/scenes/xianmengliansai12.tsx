import { PartnerItem, ThreeRealmsRecordDetailCell, ThreeRealmsRecordDetailPlayerCell } from '#classes';
import { Button, ItemBox, PlacedDialog, place } from '#kit';

const hero = (
  <PartnerItem width={84} height={84}>
    <picture skin="cell-empty" {...place(0, 0, 84, 84)} />
    <ItemBox name="ctn" side={84} />
  </PartnerItem>
);

const side = (name: string, x: number) => (
  <ThreeRealmsRecordDetailPlayerCell name={name} {...place(x, 56, 270, 250)}>
    <list name="listCard" cell={hero} columns={3} gapX={6} gapY={6} {...place(0, 0, 264, 174)} />
    <label name="labCP" {...place(0, 186, 190, 32)} bold tone="notice" />
    <picture name="imgRst" {...place(200, 180, 60, 44)} />
  </ThreeRealmsRecordDetailPlayerCell>
);

const fight = (
  <ThreeRealmsRecordDetailCell width={610} height={380}>
    <picture skin="card" left={0} right={0} top={0} bottom={0} />
    <label name="labChlgT" {...place(24, 14, 260, 30)} size="second" tone="soft" />
    <label name="labRound" {...place(330, 14, 256, 30)} size="second" tone="soft" textAlign="right" />
    {side('boxLeft', 24)}
    {side('boxRight', 322)}
    <Button name="btnFightRcd" kind="mist" small {...place(230, 292, 150, 72)} label="回放" />
  </ThreeRealmsRecordDetailCell>
);

/** Both line-ups of a fight, and its replay. */
export default (
  <PlacedDialog width={720} height={640} title="对阵">
    <label var="labLeftName" {...place(64, 100, 270, 40)} size="name" bold textAlign="center" />
    <label var="labRightName" {...place(386, 100, 270, 40)} size="name" bold textAlign="center" />
    <list var="listChlgRcd" cell={fight} {...place(55, 160, 610, 380)} />
  </PlacedDialog>
);
