import { ThreeRealmsSelectCell } from '#classes';
import { Button, Caption, Overlay, place, whole } from '#kit';

/** An army's flag: its order stands down the cloth, what it does on a slip below. */
const option = (
  <ThreeRealmsSelectCell width={216} height={462} anchorX={0.5} anchorY={0.5} ground="paper">
    <picture skin="ui/threeRealms/warFlagInk.webp" {...place(3, 0, 210, 320)} />
    <picture name="imgSelect" skin="ui/threeRealms/warFlagJade.webp" {...place(3, 0, 210, 320)} visible={false} />
    <label
      name="labName"
      {...place(76, 62, 64, 190)}
      size="ribbon"
      brush
      ground="ink"
      tone="title"
      textAlign="center"
      wrap
    />
    <picture skin="card" {...place(0, 312, 216, 150)} />
    <richText name="labText" {...place(12, 324, 192, 92)} size="second" textAlign="center" />
    <label name="labLimit" {...place(8, 424, 200, 28)} size="note" tone="notice" textAlign="center" />
    <Caption name="imgUsed" {...place(33, 238, 150, 30)} size="second" tone="gilt" text="已下令" />
  </ThreeRealmsSelectCell>
);

/** An option of the season for the player's teams, or an order for all. */
export default (
  <Overlay>
    <label var="imgAdptBg" bgColor="#101425" alpha={0.8} {...whole} mouseEnabled color="#EDEEF0" />
    <box var="boxChoice" centerX={0} centerY={0} width={690} height={700} mouseThrough>
      <label var="labBox" {...place(0, 0, 690, 60)} size="big" brush ground="ink" tone="title" textAlign="center" />
      <list
        var="listBuffs"
        cell={option}
        columns={3}
        gapX={21}
        gapY={14}
        left={0}
        right={0}
        top={80}
        bottom={120}
        selectEnabled
      />
      <Button var="btnSelect" centerX={0} bottom={0} label="选择" />
    </box>
  </Overlay>
);
