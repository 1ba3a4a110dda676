import { PlacedDialog, PriceButton, place } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** The gift that gives another choice. */
export default (
  <PlacedDialog title="千帖匣" width={620} height={480}>
    <list var="listRwd" {...place(222, 110, 190, 100)} columns={2} gapX={14} cell={rewardCell} />
    <richText var="htmlDesc" {...place(70, 236, 480, 80)} textAlign="center" />
    <PriceButton var="btnBuy" x={165} y={330} width={290} label="" />
  </PlacedDialog>
);
