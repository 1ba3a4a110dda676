import { WishRow } from '#classes';
import { Button, Choice, Cost, ItemBox, Overlay, place, ResultPairs, Row, Sight, TitlePlate, whole } from '#kit';

/** From the lower edge up. */
const SHEET = 704;

/** Whom it is for, and beside it what it gives them. */
const wish = (
  <WishRow width={332} height={92} mouseEnabled>
    <picture skin="card-parchment" {...whole} />
    <label name="old" {...place(22, 10, 240, 30)} size="second" tone="soft" />
    <label name="wish" {...place(22, 44, 240, 34)} size="name" bold />
    <picture skin="btn-arrow" right={16} centerY={0} width={44} height={44} />
  </WishRow>
);

/** Rolls an antique again: it floats over the abyss that takes its old owner. */
export default (
  <Overlay decoration="无">
    <Sight sheet={SHEET}>
      <picture skin="ui/rune/reforgeAbyss.webp" x={0} y={0} width={750} height={640} mouseEnabled />
      <picture skin="burst" x={75} y={20} width={600} height={600} alpha={0.5} />
      <ItemBox var="boxItem" side={260} x={245} y={190} />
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
    <TitlePlate var="labTitle" text="古玩重洗" />
    <Button var="btnTip" skin="btn-help" x={660} y={20} />
    <box flow="column" gap={12} left={36} right={36} bottom={30} height={SHEET - 64}>
      <ResultPairs />
      <Row height={72} gap={14}>
        <Choice var="checkUseProp" label="指定" width={130} />
        <ItemBox var="icnProp" side={64} />
        <label var="labProp" width={260} height={32} bold />
      </Row>
      <box height={196}>
        <list var="listWish" cell={wish} columns={2} gapX={14} gapY={12} {...whole} />
        <label
          var="labFree"
          {...place(0, 112, 678, 64)}
          size="second"
          tone="soft"
          textAlign="center"
          wrap
          text="勾上「指定」，连属性也能自己挑。"
        />
      </box>
      <box height={44}>
        <Row live centerX={0} y={2} gap={20}>
          <Cost named var="boxCost1" width={200} />
          <Cost named var="boxCost2" width={200} />
        </Row>
      </box>
      <box height={80}>
        <Button var="btnRoll" kind="neutral" x={70} label="重洗" />
        <Button var="btnSave" x={388} label="留下新的" />
      </box>
    </box>
  </Overlay>
);
