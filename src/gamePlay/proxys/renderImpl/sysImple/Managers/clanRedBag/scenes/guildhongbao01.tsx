import { FullPanel, Tabs } from '#kit';

export default (
  <FullPanel title="红包树" coins={['jade']} tabs={<Tabs var="tabBag" />}>
    <box var="boxContent" grow />
  </FullPanel>
);
