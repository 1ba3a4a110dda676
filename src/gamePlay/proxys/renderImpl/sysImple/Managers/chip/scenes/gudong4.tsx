import { Button, Choice, Cost, ItemBox, Overlay, ResultPairs, Row, Sight, whole, wishCell } from '#kit';

/** From the lower edge up. */
const SHEET = 864;

/** Rolls an antique again: it floats over the abyss that takes its old owner. */
export default (
  <Overlay decoration="无">
    <Sight sheet={SHEET}>
      <picture skin="ui/rune/reforgeAbyss.webp" x={0} y={0} width={750} height={640} mouseEnabled />
      <picture skin="burst" x={155} y={40} width={440} height={440} alpha={0.5} />
      <ItemBox var="boxItem" side={190} x={280} y={150} />
    </Sight>
    <picture skin="shade-top" x={0} y={0} width={750} height={150} />
    <label
      var="labName"
      left={0}
      right={0}
      bottom={SHEET + 64}
      height={50}
      size="title"
      brush
      ground="ink"
      tone="title"
      outline="dark"
      textAlign="center"
    />
    <label
      left={0}
      right={0}
      bottom={SHEET + 26}
      height={32}
      ground="ink"
      outline="dark"
      textAlign="center"
      text="换个地方看，它又认了别家。"
    />
    <picture skin="panel" left={0} right={0} bottom={0} height={SHEET} mouseEnabled />
    <picture skin="wash-foot" left={18} right={18} bottom={18} height={200} />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <picture skin="title-label" x={235} y={26} width={280} height={66}>
      <label var="labTitle" {...whole} size="title" brush textAlign="center" text="古玩重洗" />
    </picture>
    <Button var="btnTip" skin="btn-help" x={660} y={20} />
    <box flow="column" gap={12} left={36} right={36} bottom={30} height={SHEET - 64}>
      <ResultPairs />
      <Row height={72} gap={14}>
        <Choice var="checkUseProp" label="指定" width={130} />
        <ItemBox var="icnProp" side={64} />
        <label var="labProp" width={260} height={32} bold />
      </Row>
      <list var="listWish" cell={wishCell} width={678} height={292} gapY={12} />
      <Row justify="center" gap={20} height={44}>
        <Cost var="boxCost1" width={200} />
        <Cost var="boxCost2" width={200} />
      </Row>
      <box height={80}>
        <Button var="btnRoll" kind="neutral" x={70} label="重洗" />
        <Button var="btnSave" x={388} label="留下新的" />
      </box>
    </box>
  </Overlay>
);
