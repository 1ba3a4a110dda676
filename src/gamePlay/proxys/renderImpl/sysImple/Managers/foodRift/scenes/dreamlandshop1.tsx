import { FRiftShopCell } from '#classes';
import { FullList, PlacedDialog, ShopWare } from '#kit';

/** What merchants have left on the way. */
export default (
  <PlacedDialog width={750} height={1000} title="货架">
    <FullList
      empty="还没有遇到行脚商"
      emptyVar="labNoGoodsTip"
      var="listGoods"
      cell={<ShopWare as={FRiftShopCell} />}
      columns={3}
      gapX={6}
      gapY={12}
      x={44}
      top={96}
      bottom={64}
      width={664}
    />
  </PlacedDialog>
);
