/*
 * Lays out the dialog for a bet: rows for the coins held, the stake and the possible win, with a
 * slider between a minus and a plus button to set the stake.
 */
import { Actions, Button, Dialog, place, Row } from '#kit';

/**
 * One row with a fixed caption, an icon and a number. icon and label become the var names of the
 * two nodes, so each call needs a pair of its own.
 */
const amount = (icon: string, label: string, text: string) => (
  <Row width={470} height={44} gap={10}>
    <label width={170} tone="soft" text={text} />
    <picture var={icon} width={40} height={40} />
    <label var={label} grow size="name" bold />
  </Row>
);

/** How much to bet. */
export default (
  <Dialog title="竞猜">
    <richText var="htmlName" width={470} height={36} size="name" bold textAlign="center" />
    {amount('imgIcon1', 'labWealthNum', '持有')}
    {amount('imgIcon2', 'labCnt', '投入')}
    <box width={470} height={76} mouseThrough>
      <Button var="btnDecrease" skin="btn-minus" {...place(0, 2, 72, 72)} />
      <slider var="sliPully" skin="slider" {...place(88, 28, 294, 20)} min={0} step={1} showLabel={false} />
      <Button var="btnAdd" skin="btn-plus" {...place(398, 2, 72, 72)} />
    </box>
    {amount('imgIcon3', 'labGetNum', '猜中可得')}
    <label var="text" width={470} height={28} size="note" tone="soft" textAlign="center" />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnConfim" label="投入" />
    </Actions>
  </Dialog>
);
