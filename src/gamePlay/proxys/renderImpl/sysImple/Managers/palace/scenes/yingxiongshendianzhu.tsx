/*
 * Frames the palace: tabs and coins around one growing box, left empty here for a page.
 */
import { Button, FullPanel, Tabs } from '#kit';

export default (
  <FullPanel title="英雄殿" coins={['exp', 'gold', 'jade']} tabs={<Tabs var="tabCardOper" />}>
    <box var="boxContent" grow />
    <Button free var="btnCrys" kind="mist" small label="水晶" dot="imgTipMakeStuff" left={488} width={120} top={-191} />
  </FullPanel>
);
