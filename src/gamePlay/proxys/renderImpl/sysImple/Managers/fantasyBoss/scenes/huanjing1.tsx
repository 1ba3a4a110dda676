import { ModelBox } from '#classes';
import { Button, PlacedDialog, PriceButton, place, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const Rewards = ({ list, words, y }: { list: string; words: string; y: number }) => (
  <box {...place(56, y, 528, 128)}>
    <label {...place(70, 0, 388, 30)} size="second" tone="soft" text={words} />
    <list var={list} {...place(70, 36, 388, 88)} columns={4} gapX={12} cell={rewardCell} />
  </box>
);

/** The boss of a floor. */
export default (
  <PlacedDialog title="幻境首领" width={640} height={980}>
    <box {...place(56, 92, 528, 400)} ground="ink">
      <panel {...whole} mouseThrough>
        <picture skin="map/battleSkyIsles.webp" {...place(-70, -330, 668, 1447)} />
      </panel>
      <picture skin="shade-top" {...place(0, 0, 528, 110)} />
      <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} />
      <label var="labFloor" {...place(24, 18, 240, 40)} size="head" bold />
      <label {...place(300, 22, 100, 32)} textAlign="right" text="战力" />
      <label var="labPower" {...place(408, 20, 104, 36)} size="name" bold tone="notice" />
      <box var="boxModel" {...place(264, 360, 1, 1)} scaleX={1.4} scaleY={1.4}>
        <ModelBox flip />
      </box>
    </box>
    <Rewards list="listKill" words="击败后可得" y={508} />
    <Rewards list="listAdd" words="击败后还能追加" y={644} />
    <Button var="btnFmt" kind="neutral" x={84} y={806} width={220} label="布阵" />
    <Button var="btnFight" x={336} y={806} width={220} label="挑战" />
    <PriceButton var="btnBuy" x={195} y={806} width={250} label="" />
    <label
      var="labAdd"
      {...place(56, 890, 528, 28)}
      size="note"
      tone="off"
      textAlign="center"
      text="先破了这一层，再看追加的货"
    />
  </PlacedDialog>
);
