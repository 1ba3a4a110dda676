/*
 * Fills the kit's raising sheet with a row for the two runes that are used up and a button to
 * choose them.
 */
import { Button, ItemBox, RaiseSheet } from '#kit';

export default (
  <RaiseSheet title="符文突破" label="突破">
    <box height={92}>
      <label x={20} y={30} width={210} height={32} tone="soft" text="用掉两枚同品质的" />
      <ItemBox var="icnFood0" side={92} x={236} />
      <ItemBox var="icnFood1" side={92} x={342} />
      <Button var="btnFood" kind="mist" small label="选符文" right={20} y={10} />
    </box>
  </RaiseSheet>
);
