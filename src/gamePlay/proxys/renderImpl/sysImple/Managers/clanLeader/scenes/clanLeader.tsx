/*
 * Frames the window with title, coins and tabs around an empty box that grows.
 */
import { FullPanel, Tabs } from '#kit';

export default (
  <FullPanel title="宗门" coins={['gold', 'jade']} tabs={<Tabs var="tabLeaderMarket" />}>
    <box var="boxContent" grow />
  </FullPanel>
);
