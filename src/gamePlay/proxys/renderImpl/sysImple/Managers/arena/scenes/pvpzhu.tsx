/*
 * Frames the arenas' pages: tabs, and boxContent as the room for a page.
 */
import { FullPanel, Tabs } from '#kit';

export default (
  <FullPanel title="论剑台" coins={['gold', 'jade']} tabs={<Tabs var="tabPvp" />}>
    <box var="boxContent" grow />
  </FullPanel>
);
