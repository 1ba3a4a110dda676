/*
 * Lays out the skin shop: tabs above a list of offers.
 */
import { FashionShopCell } from '#classes';
import { FullList, FullPanel, PriceButton, SubTabs, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * `FashionShopCell` reaches these nodes by `name`, so a renamed node has to be renamed there too.
 */
const offer = (
  <FashionShopCell width={678} height={208} ground="ink">
    <picture skin="card-dark" {...whole} />
    <picture name="imgBg" {...whole} mouseEnabled />
    <label name="lblFashionName" x={26} y={14} width={330} height={50} size="title" brush tone="title" />
    <label name="labRest" x={28} y={64} width={330} height={26} size="note" tone="notice" />
    <list name="listRwd" x={28} y={98} width={300} height={88} cell={rewardCell} columns={3} gapX={10} />
    <picture name="boxDiscnt" skin="badge" x={590} y={14} width={74} height={36}>
      <label name="labDiscnt" left={0} right={0} centerY={0} height={26} size="second" bold textAlign="center" />
    </picture>
    <PriceButton name="btnBuy" small x={340} y={120} />
  </FashionShopCell>
);

/**
 * The order of the tabs counts: the shop looks for the index plus 1 in `belong`, so 全部 is 1, 典藏 2
 * and 常服 3. Even the first tab lists just the rows that name it.
 */
export default (
  <FullPanel title="皮肤铺" coins={['gold', 'jade']}>
    <SubTabs var="tabType" items={['全部', '典藏', '常服']} />
    <FullList var="listItem" cell={offer} gapY={14} empty="新衣还在裁" />
  </FullPanel>
);
