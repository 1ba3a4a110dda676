import { ShopCell } from '#classes';
import { CampTabs, FullList, FullPanel, ShopWare } from '#kit';

export default (
  <FullPanel title="英雄碎片" coins={['gold', 'jade']} purse="purse">
    <CampTabs var="tabShop" campsOnly />
    <FullList var="listItem" cell={<ShopWare as={ShopCell} />} columns={3} empty="这个阵营还没有货" />
  </FullPanel>
);
