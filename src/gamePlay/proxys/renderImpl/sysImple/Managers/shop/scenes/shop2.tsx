import { Page } from '#kit';
import { RandShop } from './_randShop';

export default (
  <Page>
    <RandShop />
  </Page>
);
