/*
 * Lays out the exchange page inside the shared Exchange frame. btnBag, boxRoll and boxDone use the
 * same strip, so ChipConvertManager has to switch them by whether an antique is chosen and a
 * result has come. It also moves boxHigh to the middle when boxNormal is hidden, and reads x 356
 * back from here to undo that.
 */
import { Button, Cost, Exchange, lineCell, whole } from '#kit';

/**
 * Makes one column of lines; both sides share size and height, so old and new values stand level.
 */
const lines = (name: string, x: number) => (
  <list var={name} free x={x} y={1000} width={240} height={62} cell={lineCell({ width: 240, name: 130 })} gapY={2} />
);

/** An antique for another one. */
export default (
  <Exchange
    from="原来的古玩"
    to="换来"
    gifts
    facts={
      <box {...whole} mouseThrough>
        {lines('listOld', 36)}
        {lines('listNew', 474)}
      </box>
    }
    words="同样稀有的，换到的机会都一样。结果先摆出来，看过再决定。"
  >
    <Button var="btnBag" x={194} y={56} width={290} label="选古玩" />
    <box var="boxRoll" {...whole} mouseThrough>
      <box var="boxNormal" x={32} y={0} width={290} height={150} mouseThrough>
        <Cost var="costNormal" x={55} y={4} width={180} />
        <Button var="btnNormal" kind="neutral" x={0} y={56} width={290} label="换一件没看过的" />
      </box>
      <box var="boxHigh" x={356} y={0} width={290} height={150} mouseThrough>
        <Cost var="costHigh" x={55} y={4} width={180} />
        <Button var="btnHigh" x={0} y={56} width={290} label="连等级一起换" />
      </box>
    </box>
    <box var="boxDone" {...whole} mouseThrough visible={false}>
      <Button var="btnCancel" kind="neutral" x={32} y={56} width={290} label="留原来的" />
      <Button var="btnKeep" x={356} y={56} width={290} label="换成新的" />
    </box>
    <box var="boxEff" x={584} y={-640} width={1} height={1} />
  </Exchange>
);
