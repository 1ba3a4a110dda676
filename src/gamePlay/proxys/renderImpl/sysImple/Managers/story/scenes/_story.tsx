/*
 * Lays the pictures of a story over each other, later ones on top, each in a hidden box with its
 * two lines of words and a row of marks. Whoever opens the view shows the boxes by their names,
 * `img1` onwards. Each pair of lines needs an image file with the same number. The skip button
 * comes last, so it lies above them all.
 */
import { GrowWithParent } from '#classes';
import { Button, Overlay, place, whole } from '#kit';

/** Two lines: the second is the one to remember. */
type Lines = readonly [string, string];

/**
 * Seen while no picture is shown, and below the pictures where the stage is higher than their
 * fixed 1334.
 */
const NIGHT = '#070B16';
/**
 * The lines sit at 190 and 134 from the bottom, just this height apart; a change here must move
 * one of them too.
 */
const LINE = 56;
const MARK = 14;
/**
 * From one mark's middle to the next. A turned mark is about 20 wide, 24 when enlarged, so
 * neighbours don't touch.
 */
const GAP = 32;

/** Where in the story it is. */
const Marks = ({ count, now }: { count: number; now: number }) => (
  <box centerX={0} bottom={60} width={count * GAP} height={MARK} mouseEnabled={false}>
    {Array.from({ length: count }, (_, i) => (
      <label
        x={i * GAP + GAP / 2}
        y={MARK / 2}
        width={MARK}
        height={MARK}
        anchorX={0.5}
        anchorY={0.5}
        rotation={45}
        scaleX={i === now ? 1.2 : 0.7}
        scaleY={i === now ? 1.2 : 0.7}
        bgColor={i === now ? '#FFD16D' : '#DEC580'}
        alpha={i > now ? 0.35 : 1}
      />
    ))}
  </box>
);

/** A story's pictures, one upon the other, each with its words. */
export const StoryPictures = ({ name, lines }: { name: 'night' | 'piece' | 'ferry'; lines: readonly Lines[] }) => (
  <Overlay decoration="无">
    <label {...whole} bgColor={NIGHT} />
    {lines.map(([first, second], i) => (
      <box var={`img${i + 1}`} x={0} y={0} width={750} top={0} bottom={0} visible={false}>
        <picture name="ground" skin={`ui/common/story_${name}-${i + 1}.webp`} x={0} y={0} width={750} height={1334} />
        <label left={0} right={0} bottom={190} height={LINE} size="head" ground="ink" textAlign="center" text={first} />
        <label
          left={0}
          right={0}
          bottom={134}
          height={LINE}
          size="head"
          ground="ink"
          tone="gilt"
          textAlign="center"
          text={second}
        />
        <Marks count={lines.length} now={i} />
      </box>
    ))}
    {/* It lies on the shore, which stands lower on taller phones. */}
    <box {...place(0, 0, 750, 1334)} anchorX={0.5} mouseEnabled={false}>
      <GrowWithParent design={1334} />
      <box var="boxBgEff" {...place(375, 886, 1, 1)} scaleX={7} scaleY={2} alpha={0.2} />
    </box>
    <Button
      name="btnSkip"
      skin="pill"
      x={628}
      y={24}
      width={104}
      height={48}
      hitArea={[-12, -12, 128, 72]}
      label="跳过"
      labelColors="#EDEEF0"
      labelSize="body"
    />
  </Overlay>
);
