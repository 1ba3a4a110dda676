import { FullPanel } from '#kit';
import { Face } from './_face';
import { RandShop } from './_randShop';

export default (
  <FullPanel title="商店" coins={['gold', 'jade']} purse="purse">
    <Face />
    <RandShop />
  </FullPanel>
);
