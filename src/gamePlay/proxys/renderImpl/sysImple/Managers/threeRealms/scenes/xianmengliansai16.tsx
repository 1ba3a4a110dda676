import { ThreeRealmsSelectCell } from '#classes';
import { Button, Overlay, place, whole } from '#kit';

const option = (
  <ThreeRealmsSelectCell width={620} height={132} anchorX={0.5} anchorY={0.5} ground="paper">
    <picture skin="row" {...whole} />
    <picture name="imgSelect" skin="row-selected" {...whole} visible={false} />
    <label name="labName" {...place(26, 34, 130, 60)} size="title" brush />
    <richText name="labText" {...place(164, 18, 430, 68)} size="second" />
    <label name="labLimit" {...place(164, 92, 430, 28)} size="note" tone="notice" />
    <label name="imgUsed" {...place(500, 90, 100, 30)} size="second" bold tone="off" textAlign="right" text="已下令" />
  </ThreeRealmsSelectCell>
);

/** An option of the season for the player's teams, or an order for all. */
export default (
  <Overlay>
    <label var="imgAdptBg" bgColor="#101425" alpha={0.8} {...whole} mouseEnabled color="#EDEEF0" />
    <label var="labBox" {...place(75, 180, 600, 60)} size="title" brush ground="ink" tone="title" textAlign="center" />
    <list var="listBuffs" cell={option} gapY={12} {...place(65, 270, 620, 720)} selectEnabled />
    <Button var="btnSelect" x={265} y={1040} label="选择" />
  </Overlay>
);
