import { Button, ItemBox, RaiseSheet } from '#kit';

export default (
  <RaiseSheet title="古玩强化" label="强化">
    <box var="boxFood" height={92}>
      <label x={20} y={30} width={210} height={32} tone="soft" text="还要用掉同名古玩" />
      <ItemBox var="icnFood" side={88} x={246} />
      <ItemBox var="icnClay" side={88} x={246} visible={false} />
      <label var="labFood" x={350} y={30} width={100} height={32} size="name" bold />
      <Button var="btnFood" kind="mist" small label="选古玩" right={20} y={10} />
    </box>
  </RaiseSheet>
);
