import { Button, Column, Cost, GrowingDialog, ItemBox, Row } from '#kit';

export default (
  <GrowingDialog title="购买">
    <Row x={85} width={470} gap={20}>
      <ItemBox var="boxItem" />
      <Column grow gap={6}>
        <label var="labName" size="head" bold />
        <label var="labHave" size="second" tone="soft" />
        <label var="labLimit" size="second" tone="soft" />
      </Column>
    </Row>
    <Column var="boxNum" x={85} width={470} gap={18}>
      <Row gap={12}>
        <Button var="btnReduce" skin="btn-minus" />
        <picture skin="field" height={64} grow>
          <label var="labCount" left={0} right={0} centerY={0} size="name" bold textAlign="center" />
        </picture>
        <Button var="btnAdd" skin="btn-plus" />
        <Button var="btnMax" kind="mist" small label="最多" width={100} />
      </Row>
      <slider var="sliderNum" skin="slider" min={1} step={1} showLabel={false} />
    </Column>
    <Cost named var="boxCost" centerX={0} />
    <Row live centerX={0} gap={30}>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnBuy" label="购买" />
    </Row>
  </GrowingDialog>
);
