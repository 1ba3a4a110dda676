import { Button, Overlay, Purse, Tabs, TitlePlate } from '#kit';

/** The furnace of the ember market; pages of features stand over it. */
export default (
  <Overlay decoration="无">
    <picture skin="ui/combine/forgeMarket.webp" x={0} y={0} width={750} height={800} mouseEnabled />
    <picture skin="ui/combine/forgeFurnace.webp" x={95} y={350} width={560} height={400} />
    <picture skin="ui/combine/forgeRise.webp" x={95} y={8} width={560} height={420} />
    <picture skin="shade-top" x={0} y={0} width={750} height={190} />
    <picture skin="panel" left={0} right={0} top={742} bottom={96} mouseEnabled />
    <picture skin="wash-foot" left={18} width={714} bottom={114} height={200} />
    <box var="boxContent" left={0} right={0} top={0} bottom={0} mouseThrough />
    <TitlePlate var="labTitle" text="合成" />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <box x={520} y={128} width={214} height={48}>
      <Purse coin="gold" />
    </box>
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs var="tabOper" />
  </Overlay>
);
