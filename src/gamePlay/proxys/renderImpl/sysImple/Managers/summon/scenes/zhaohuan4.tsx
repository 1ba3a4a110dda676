import { Dialog, FullList, ItemBox } from '#kit';

/** Whom a pool can bring. */
export default (
  <Dialog title="可得英雄">
    <FullList var="listStar5" cell={<ItemBox side={104} />} columns={4} rows={6} gapX={18} gapY={14} />
  </Dialog>
);
