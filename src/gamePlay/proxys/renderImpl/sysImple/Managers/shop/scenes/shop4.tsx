import { ShopCell } from '#classes';
import { Button, FullList, FullPanel, ShopWare } from '#kit';
import { Face } from './_face';

export default (
  <FullPanel title="商店" coins={['gold', 'jade']} purse="purse">
    <Face>
      <Button var="btnKin" kind="mist" small left={24} bottom={14} />
    </Face>
    <FullList var="listItem" cell={<ShopWare as={ShopCell} />} columns={3} empty="货还在路上" />
  </FullPanel>
);
