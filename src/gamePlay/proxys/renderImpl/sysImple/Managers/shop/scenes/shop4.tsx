import { ShopCell } from '#classes';
import { FullList, FullPanel, ShopWare } from '#kit';
import { Face } from './_face';

export default (
  <FullPanel title="商店" coins={['gold', 'jade']} purse="purse">
    <Face />
    <FullList var="listItem" cell={<ShopWare as={ShopCell} />} columns={3} empty="货还在路上" />
  </FullPanel>
);
