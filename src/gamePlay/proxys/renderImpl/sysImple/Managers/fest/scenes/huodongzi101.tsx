import { Button, Column, GrowingDialog, ItemBox, Row } from '#kit';

/** Whom the roses are for, and how many. */
export default (
  <GrowingDialog title="赠送蔷薇">
    <Row x={85} width={470} gap={20}>
      <ItemBox var="icon2" />
      <Column grow gap={8}>
        <Row gap={10}>
          <label width={60} tone="soft" text="持有" />
          <label var="labNumKey" grow size="name" bold text="0" />
        </Row>
        <label height={60} size="second" tone="soft" wrap text="带着露水送出去，两个人都会多几分情谊。" />
      </Column>
    </Row>
    <Row x={85} width={470} gap={12}>
      <picture skin="field" height={64} grow>
        <textInput
          var="inputWords"
          left={18}
          right={18}
          top={8}
          bottom={8}
          prompt="玩家编号"
          maxChars={19}
          restrict="0-9"
        />
      </picture>
      <Button var="btn" kind="mist" small width={120} label="道友" />
    </Row>
    <Column x={85} width={470} gap={18}>
      <Row gap={12}>
        <Button var="btnRec" skin="btn-minus" />
        <label var="labNum" grow size="name" bold textAlign="center" />
        <Button var="btnAdd" skin="btn-plus" />
      </Row>
      <slider var="sliderVal" skin="slider" min={1} step={1} showLabel={false} />
    </Column>
    <Row live centerX={0} gap={30}>
      <Button var="btnDone" label="送出" />
    </Row>
  </GrowingDialog>
);
