import { FullPanel, Tabs } from '#kit';

export default (
  <FullPanel title="充值" coins={['gold', 'jade']} tabs={<Tabs var="tabRecharge" />}>
    <box var="boxContent" grow />
  </FullPanel>
);
