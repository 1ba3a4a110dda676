import { FullPanel, Tabs } from '#kit';

/** The window around welfare that never ends. */
export default (
  <FullPanel title="长驻福利" coins={['jade']} tabs={<Tabs var="tabForeverfuli" />}>
    <box var="boxContent" grow />
  </FullPanel>
);
