import { Button, Overlay, Tabs } from '#kit';

/** The window around the gem bounty and the secret passage. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <box var="boxContent" left={0} right={0} top={0} bottom={96} mouseThrough />
    <box var="boxTabs" left={0} right={0} bottom={0} height={102} mouseThrough>
      <picture skin="tabbar" left={0} right={0} top={0} bottom={0} />
      <Tabs var="tabGemIns" />
    </box>
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
  </Overlay>
);
