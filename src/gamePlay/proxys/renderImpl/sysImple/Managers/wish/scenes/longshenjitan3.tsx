/*
 * Lays out the preview of prizes: a tab for each camp, then two scrolling lists, each with a line
 * for its share. The tabs start with 人族 and then 仙族, so RwdPreviewPanel maps their index to a camp
 * number instead of using it directly.
 */
import { WishPrizeCell } from '#classes';
import { Dialog, ItemBox, SubTabs } from '#kit';

/**
 * WishPrizeCell finds the parts by these names. Five cells of 96 with four gaps of 10 fill the
 * list's width of 520.
 */
const prize = (
  <WishPrizeCell width={96} height={128}>
    <picture name="supreme" skin="cell-selected" x={-6} y={-6} width={108} height={108} visible={false} />
    <ItemBox name="ctn" side={96} />
    <picture name="lock" skin="lock" x={28} y={26} width={40} height={40} visible={false} />
    <label name="labRate" x={-4} y={98} width={104} height={28} bold tone="notice" textAlign="center" />
  </WishPrizeCell>
);

/** Two rows, and the heads of a third one where there is more. */
const HEIGHT = 296;

/** What wishes bring. */
export default (
  <Dialog title="抽奖概率">
    <SubTabs var="tabWishType" width={520} items={['人族', '仙族', '妖族', '雷部', '阴阳']} />
    <richText var="oppo1" height={34} />
    <list var="list1" cell={prize} scroll="vertical" columns={5} gapX={10} gapY={10} width={520} height={HEIGHT} />
    <label var="list2Label" height={32} size="name" bold />
    <richText var="oppo2" height={34} />
    <list var="list2" cell={prize} scroll="vertical" columns={5} gapX={10} gapY={10} width={520} height={HEIGHT} />
  </Dialog>
);
