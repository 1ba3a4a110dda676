import { Button, Exchange } from '#kit';
import { change } from './_change';
import { waiting } from './_waiting';

/** A treasure for another one. */
export default (
  <Exchange
    from="原来的异宝"
    to="换成"
    gifts
    facts={waiting}
    words="造诣跟着走，异宝换个主人。不满意可以退回，香已经点过了。"
  >
    {change('易主', '选异宝')}
    <box var="boxDone" left={0} right={0} top={0} bottom={0} mouseThrough visible={false}>
      <Button var="btnCancel" kind="neutral" x={32} y={56} width={290} label="退回" />
      <Button var="btnDone" x={356} y={56} width={290} label="留下" />
    </box>
    <box var="boxEff" x={584} y={-640} width={1} height={1} />
  </Exchange>
);
