import { FullPanel, Tabs } from '#kit';

/** The house of somebody who has come back. */
export default (
  <FullPanel title="久别重逢" coins={[]} tabs={<Tabs var="listTab" />}>
    <box var="boxContent" grow />
    <box free var="boxAct" left={-36} right={-36} top={-156} bottom={-32} mouseThrough />
  </FullPanel>
);
