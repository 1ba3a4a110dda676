import { Button, PlacedDialog, place } from '#kit';

/** Asks before the fortune god begins anew. */
export default (
  <PlacedDialog title="重新祈福" width={700} height={360}>
    <richText var="htmlTip" {...place(55, 112, 590, 36)} size="name" textAlign="center" />
    <richText var="htmlCnt" {...place(55, 160, 590, 36)} size="name" textAlign="center" />
    <Button var="btnCancel" kind="neutral" x={70} y={226} width={260} label="取消" />
    <Button var="btnReset" x={370} y={226} width={260} label="重新祈福" />
  </PlacedDialog>
);
