import { FullPanel, Tabs } from '#kit';

export default (
  <FullPanel title="英雄殿" coins={['exp', 'gold', 'jade']} tabs={<Tabs var="tabCardOper" />}>
    <box var="boxContent" grow />
  </FullPanel>
);
