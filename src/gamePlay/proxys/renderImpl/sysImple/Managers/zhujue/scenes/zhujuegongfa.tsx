/*
 * Lays out the page of techniques: two purses on top, the tiers in a list, and three buttons at
 * the foot. The list x_list repeats a TierRow as GongFaItem, and that row in turn repeats the
 * technique cell, so the data is nested the same way. The buttons with their gaps take 3 * 214 + 2
 * * 18 = 678, the full width between the margins of 36, so a fourth needs narrower ones.
 */
import { EditorImg, GongFaIconGrid, GongFaItem } from '#classes';
import { Button, FullList, Purse, place, RedDot, Row, TierRow, whole } from '#kit';

/**
 * One technique in a tier. The icon of 80 sits in the middle of the frame of 96, as both are
 * centred on 66, 52 + 0 from their own offsets of 8.
 */
const technique = (
  <GongFaIconGrid width={132} height={180} mouseEnabled>
    <picture skin="cell-empty" {...place(18, 4, 96, 96)} />
    <EditorImg name="ctn" {...place(26, 12, 80, 80)} />
    <label name="name" {...place(0, 108, 132, 32)} size="name" bold textAlign="center" />
    <label name="level" {...place(0, 142, 132, 28)} size="second" tone="soft" textAlign="center" />
    <RedDot quiet name="imgTip" right={14} top={0} />
  </GongFaIconGrid>
);

/** The tree of techniques, tier below tier. */
export default (
  <box width={750} height={1238} top={0} bottom={0} mouseThrough>
    <Button var="btnTip" skin="btn-help" x={660} y={20} />
    <label bgColor="#0C2A2A" left={0} right={0} top={116} height={70} />
    <box {...place(296, 126, 438, 48)}>
      <Purse var="coin1" x={0} />
      <Purse var="coin2" x={224} />
    </box>
    <box left={0} right={0} top={176} bottom={0} mouseEnabled>
      <picture skin="panel" {...whole} />
      <box flow="column" gap={16} left={36} right={36} top={30} bottom={30}>
        <FullList var="x_list" cell={<TierRow as={GongFaItem} cell={technique} />} gapY={0} empty="还没有功法" />
        <Row justify="center" gap={18} height={80}>
          <Button var="btnRe" kind="neutral" label="重置功法" width={214} />
          <Button var="btnAddItem" kind="neutral" label="兑换点数" width={214} />
          <Button var="btnDetails" kind="neutral" label="加成一览" width={214} />
        </Row>
      </box>
    </box>
  </box>
);
