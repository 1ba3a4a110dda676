import { JingXuanShopCell } from '#classes';
import { Banner, FullList, FullPanel, ShopWare } from '#kit';

export default (
  <FullPanel title="每日精选" coins={['gold', 'jade']} purse="purse">
    <Banner art="market_3023" title="精选铺" words="挑了又挑，才敢摆上来。" />
    <FullList var="listItem" cell={<ShopWare as={JingXuanShopCell} />} columns={3} />
  </FullPanel>
);
