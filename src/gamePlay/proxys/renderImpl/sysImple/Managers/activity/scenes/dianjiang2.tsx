import { CardTableRwdBox } from '#classes';
import { Button, Dialog, ItemBox, RedDot, Row } from '#kit';

const target = (
  <CardTableRwdBox width={96} height={150}>
    <ItemBox name="ctn" side={88} x={4} y={0} />
    <picture name="got" skin="check-on" x={30} y={26} width={36} height={36} visible={false} />
    <RedDot name="tip" right={0} top={-4} />
    <label bgColor="#D5C49C" x={0} y={106} width={96} height={8} text="" />
    <label name="bar" bgColor="#2CB48B" x={0} y={106} width={96} height={8} text="" />
    <picture skin="pill" x={28} y={98} width={40} height={24} />
    <picture name="node" skin="pill-lit" x={28} y={98} width={40} height={24} />
    <label name="num" left={0} right={0} bottom={0} height={26} size="note" bold textAlign="center" />
  </CardTableRwdBox>
);

export default (
  <Dialog title="累计有礼" width={700}>
    <Row gap={8} justify="center">
      <label var="labCountTip" width={260} tone="soft" textAlign="right" />
      <label var="labCount" width={100} size="head" bold tone="notice" />
    </Row>
    <list centred var="listRwd" width={528} height={150} scroll="horizontal" gapX={0} cell={target} />
    <label var="labTip" width={460} size="second" tone="soft" textAlign="center" wrap />
    <Button var="btnClose" kind="neutral" label="关闭" />
  </Dialog>
);
