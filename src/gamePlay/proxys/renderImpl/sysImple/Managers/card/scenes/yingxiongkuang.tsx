/*
 * Lays out a titled full panel with tabs and growing content.
 */
import { FullPanel, Tabs } from '#kit';

export default (
  <FullPanel title="英雄" coins={['exp', 'gold', 'jade']} tabs={<Tabs var="tabCardFunc" />}>
    <box var="boxContent" grow />
  </FullPanel>
);
