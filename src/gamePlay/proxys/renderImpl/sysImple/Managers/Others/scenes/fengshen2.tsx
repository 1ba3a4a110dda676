/*
 * A small panel that lists attribute bonuses in two columns under a fixed heading.
 */
import { AttrCell } from '#classes';
import { Button } from '#kit';

/**
 * Two cells of 248 and the gap of 12 make up the list's 508; inside, 120 for each label leaves 8
 * between them.
 */
const cell = (
  <AttrCell width={248} height={33} ground="ink">
    <label name="labName" x={0} centerY={0} width={120} tone="soft" />
    <label name="labAttr" x={128} centerY={0} width={120} bold />
  </AttrCell>
);

export default (
  <box width={600} height={300} ground="ink">
    <picture var="imgBg" skin="tip" left={0} right={0} top={0} height={300} />
    <label x={46} y={40} width={508} size="head" bold textAlign="center" text="属性加成" />
    <list var="listUplevAttr" x={46} y={100} width={508} height={110} columns={2} gapX={12} gapY={6} cell={cell} />
    <Button var="btnClose" skin="btn-close" x={540} y={-20} />
  </box>
);
