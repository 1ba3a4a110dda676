import { Button, ItemBox, RaiseSheet } from '#kit';

export default (
  <RaiseSheet title="神炼" label="提升">
    <box var="boxFood" height={92}>
      <label var="labFood" x={20} y={30} width={206} height={32} tone="soft" />
      <ItemBox var="icnFood0" side={92} x={230} />
      <ItemBox var="icnFood1" side={92} x={336} />
      <Button var="btnFood" kind="mist" small label="选宝石" right={20} y={10} />
    </box>
  </RaiseSheet>
);
