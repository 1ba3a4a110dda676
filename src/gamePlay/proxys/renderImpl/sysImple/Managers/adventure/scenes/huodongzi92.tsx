import { Button, FullList, PlacedDialog, place, Row } from '#kit';
import { wayGoods } from '#scenes/_wayGoods';

/** The pedlar, wherever the player is. */
export default (
  <PlacedDialog width={700} height={850} title="货郎">
    <label
      var="labDesc"
      {...place(70, 92, 560, 60)}
      size="second"
      tone="soft"
      wrap
      textAlign="center"
      text="叫货郎换一担货，每样只卖一份。不想要了，也可以请他先走。"
    />
    <hBox centerX={0} y={158} height={36} space={6}>
      <label height={32} text="今日还可换货" />
      <label var="labNum" height={32} size="name" bold tone="notice" />
      <label height={32} text="次" />
    </hBox>
    <FullList
      empty="货郎这会儿不在"
      var="listGoods"
      cell={wayGoods}
      columns={2}
      rows={2}
      gapX={14}
      gapY={14}
      {...place(63, 208, 574, 474)}
    />
    <Row live centerX={0} y={712} gap={40}>
      <Button var="btnNo" kind="neutral" width={220} label="请他走" />
      <Button var="btnSure" width={220} label="换一担货" />
    </Row>
  </PlacedDialog>
);
