import { EditorImg, PrivilegeCell } from '#classes';
import type { SceneElement } from '#kit';
import { PriceButton } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** A privilege for sale. */
export const pack = (width: number): SceneElement => (
  <PrivilegeCell width={width} height={218}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <EditorImg name="icon" x={16} y={14} width={80} height={80} />
    <label name="labName" x={110} y={14} width={220} height={34} size="name" bold />
    <label name="labState" right={24} y={16} width={200} height={30} size="second" textAlign="right" />
    <richText name="labDesc" x={110} y={48} width={width - 134} height={56} size="second" tone="soft" wrap />
    <list name="listRwd" cell={rewardCell} columns={4} gapX={10} x={16} y={118} width={382} height={88} />
    <PriceButton name="btnBuy" small right={24} y={126} />
  </PrivilegeCell>
);
