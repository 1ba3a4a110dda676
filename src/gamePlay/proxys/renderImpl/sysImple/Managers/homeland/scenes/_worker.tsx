import { HomeLandCardCell, PetIcon } from '#classes';
import { Caption, ItemBox, RedDot, whole } from '#kit';

/** A pet's face with its stars. */
export const PetFace = ({ name, side, x = 0, y = 0 }: { name: string; side: number; x?: number; y?: number }) => (
  <PetIcon name={name} x={x} y={y} width={side} height={side} visible={false}>
    <picture name="frame" skin="cell-white" {...whole} />
    <picture name="face" skin="icon/pet_fox_1901_1.png" left={8} right={8} top={8} bottom={8} />
    <Caption name="star" right={8} bottom={5} width={70} height={24} size="note" textAlign="right" />
  </PetIcon>
);

/** A place in a building. */
export const workplace = (side = 104) => (
  <HomeLandCardCell width={side} height={side + 32} mouseEnabled>
    <picture skin="cell-empty" x={0} y={0} width={side} height={side} />
    <picture
      name="petBg"
      skin="icon/feather_701010.png"
      x={side / 2 - 30}
      y={side / 2 - 30}
      width={60}
      height={60}
      alpha={0.25}
    />
    <ItemBox name="card" side={side} />
    <PetFace name="pet" side={side} />
    <picture name="add" skin="btn-plus" x={side / 2 - 28} y={side / 2 - 28} width={56} height={56} />
    <picture name="lock" skin="lock" x={side / 2 - 26} y={side / 2 - 30} width={52} height={52} visible={false} />
    <picture name="selectBox" skin="cell-selected" x={-7} y={-7} width={side + 14} height={side + 14} visible={false} />
    <RedDot quiet name="redTip" />
    <label
      name="efficient"
      left={-8}
      right={-8}
      bottom={0}
      height={28}
      size="second"
      bold
      tone="gain"
      textAlign="center"
    />
    <label name="tip" left={-10} right={-10} bottom={0} height={28} size="second" tone="soft" textAlign="center" />
  </HomeLandCardCell>
);
