import { CardStarList, EditorImg, ModelBox, PetFace, PetGrid, StarRow, ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import { place, RedDot, whole } from '#kit';

export { petSkill } from '#scenes/_petSkill';

const qualities = ['white', 'green', 'blue', 'purple', 'orange', 'red'] as const;

/** The frame of a quality, by its number. */
const QualityFrame = (props: Common) => (
  <box name="ctn" {...whole} {...props}>
    <ViewSwitcher />
    {qualities.map((colour, i) => (
      <picture name={`${i}`} skin={`cell-${colour}`} {...whole} />
    ))}
  </box>
);

/** What `PetFace` shows. */
const face = (side: number) => [
  <QualityFrame />,
  <EditorImg name="icon" {...place(8, 6, side - 16, side - 16)} />,
  <box name="boxStarBg" left={4} right={4} bottom={4} height={24} visible={false}>
    <ViewSwitcher />
    <label name="-1" {...whole} bgColor="#101425" alpha={0.55} />
  </box>,
  <StarRow name="star" centerX={0} y={side - 27} width={20} height={20} />,
];

type SideProps = Common & { side?: number };

export const PetPicture = ({ side = 104, ...props }: SideProps) => (
  <PetFace width={side} height={side} {...props}>
    {face(side)}
  </PetFace>
);

/** A pet in a list. */
export const PetCell = ({ side = 104, children, ...props }: SideProps) => (
  <PetGrid width={side} height={side} mouseEnabled {...props}>
    {face(side)}
    <picture name="lock" skin="lock" {...place(side - 40, 6, 32, 32)} />
    <picture name="selectBox" skin="cell-selected" left={-8} right={-8} top={-8} bottom={-8} visible={false} />
    {children}
    <RedDot quiet name="tip" />
  </PetGrid>
);

/** Stars of a pet, beside or below its name. */
export const PetStars = (props: Common) => <CardStarList height={26} width={180} isCardStar={false} {...props} />;

/** A pet as it lives, standing on its place, as large as a square of this side has room for. */
export const PetModel = ({ side, ...props }: Common & { side: number }) => (
  <box width={1} height={1} {...props}>
    <ModelBox wide={side} high={side} />
  </box>
);
