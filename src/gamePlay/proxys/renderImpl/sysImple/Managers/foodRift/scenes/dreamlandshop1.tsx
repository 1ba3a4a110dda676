import { FRiftShopCell } from '#classes';
import { PlacedDialog, ShopWare } from '#kit';

/** What merchants have left on the way. */
export default (
  <PlacedDialog width={750} height={1000} title="货架">
    <list
      var="listGoods"
      cell={<ShopWare as={FRiftShopCell} />}
      scroll="vertical"
      columns={3}
      gapX={6}
      gapY={12}
      x={44}
      top={96}
      bottom={64}
      width={664}
    />
    <label
      var="labNoGoodsTip"
      centerX={0}
      y={460}
      width={500}
      height={40}
      tone="off"
      textAlign="center"
      text="还没有遇到行脚商"
      visible={false}
    />
  </PlacedDialog>
);
