import { Button, EventPage } from '#kit';
import { Treasures } from './_treasures';

/** A treasure for another one. */
export default (
  <EventPage>
    <Treasures
      from="原来的异宝"
      to="换成"
      gifts
      action="易主"
      words="造诣跟着走，异宝换个主人。不满意可以退回，香已经点过了。"
    >
      <box var="boxDone" left={0} right={0} top={0} bottom={0} mouseThrough visible={false}>
        <Button var="btnCancel" kind="neutral" x={32} y={56} width={290} label="退回" />
        <Button var="btnDone" x={356} y={56} width={290} label="留下" />
      </box>
      <box var="boxEff" x={508} y={-400} width={1} height={1} />
    </Treasures>
  </EventPage>
);
