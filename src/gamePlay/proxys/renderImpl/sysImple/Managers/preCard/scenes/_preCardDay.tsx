/*
 * Lays out the box of one day, small or large. The names given to the nodes are the ones
 * PreCardRwdBox looks up to fill in the item, number and marks, so they must change together. The
 * card has to stay the first child, because the panel inserts its selection frame at index 1, just
 * above it.
 */
import { PreCardRwdBox } from '#classes';
import type { Common } from '#kit';
import { ItemBox, place, RedDot, whole } from '#kit';

const strip = (width: number, y: number) => place(4, y, width - 8, 30);

interface DayProps extends Common {
  /** The last day stands out. */
  large?: boolean;
}

/** A day of a new hero. */
export const PreCardDay = ({ large, ...props }: DayProps) => {
  // The item is centred across the width: (84 - 74) / 2 and (138 - 128) / 2 both give x = 5.
  const [width, height, side, x, y] = large ? [138, 178, 128, 5, 8] : [84, 126, 74, 5, 10];
  // Top of the strip with the day: 178 - 34 = 144 in the large box, which leaves 4 under a strip
  // 30 high.
  const below = height - 34;
  return (
    <PreCardRwdBox width={width} height={height} mouseEnabled {...props}>
      <picture skin="card" {...whole} />
      <picture name="imgligt" skin="burst" {...place(x - 12, y - 12, side + 24, side + 24)} alpha={0.9} />
      <ItemBox name="imgIcon" side={side} x={x} y={y} mouseEnabled={false} />
      <label bgColor="#304C6C" {...strip(width, below)} text="" />
      <label name="imgMask" bgColor="#FFD16D" {...strip(width, below)} text="" visible={false} />
      <label
        name="dayText"
        {...place(0, below, width, 30)}
        size={large ? 'name' : 'second'}
        bold
        color="#EDEEF0"
        textAlign="center"
        text="第　 天"
      />
      <label
        name="day"
        {...place(0, below, width, 30)}
        size={large ? 'name' : 'second'}
        bold
        color="#EDEEF0"
        textAlign="center"
        text="01"
      />
      <picture name="img_rmb" skin="coin-jade" {...place(2, 2, 34, 34)} visible={false} />
      <picture name="imgGot" skin="check-on" {...place(x + side / 2 - 24, y + side / 2 - 24, 48, 48)} visible={false} />
      <RedDot name="tip" />
    </PreCardRwdBox>
  );
};
