import { Button, Overlay, Tabs } from '#kit';

/** A window whose pages fill it down to their tabs. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <box var="boxContent" left={0} right={0} top={0} bottom={96} mouseThrough />
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs var="tabKuaFuBossZhu" />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
  </Overlay>
);
