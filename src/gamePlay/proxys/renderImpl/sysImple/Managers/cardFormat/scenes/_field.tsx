import { FormatBox, ModelBox, ViewSwitcher } from '#classes';
import type { Common } from '#kit';
import type { Skin } from '#skins';

const camps = [0, 1, 2, 3, 4, 5, 6];
const WIDTH = 170;
const HEIGHT = 150;

/** The feet of the six: three in front, then three behind, as in battles. */
const feet = [
  [480, 300],
  [480, 464],
  [480, 628],
  [250, 340],
  [250, 504],
  [250, 668],
] as const;

const Figure = (props: Common & { name: string }) => (
  <box x={WIDTH / 2} y={HEIGHT - 22} width={1} height={1} scaleX={0.62} scaleY={0.62} {...props}>
    <ModelBox />
  </box>
);

const Place = ({ index }: { index: number }) => {
  const [x, y] = feet[index];
  return (
    <FormatBox
      var={`box${index + 1}`}
      x={x - WIDTH / 2}
      y={y - HEIGHT + 22}
      width={WIDTH}
      height={HEIGHT}
      ground="ink"
      mouseEnabled
    >
      <picture name="imgLit" skin="place-lit" centerX={0} bottom={-13} visible={false} />
      <picture name="imgAdd" skin="btn-plus" centerX={0} bottom={2} width={40} height={40} visible={false} />
      <Figure name="boxModel" />
      <box name="boxHero" left={0} right={0} bottom={-10} height={26} visible={false}>
        <picture skin="plate" centerX={0} width={150} height={26} />
        <box name="boxCamp" x={6} y={-2} width={30} height={30}>
          <ViewSwitcher />
          {camps.map((camp) => (
            <picture name={`${camp}`} skin={`camp-${camp}` as Skin} width={30} height={30} />
          ))}
        </box>
        <label name="labName" x={38} width={70} height={26} size="note" bold outline="dark" />
        <label name="labLev" right={12} width={56} height={26} size="note" outline="dark" textAlign="right" />
      </box>
    </FormatBox>
  );
};

/** Nobody's hat covers the name of who stands behind. */
export const Places = () => (
  <box x={0} y={0} width={750} height={700} mouseThrough>
    {feet.map(([x, y]) => (
      <picture skin="place" x={x - 75} y={y - 28} />
    ))}
    {[5, 2, 4, 1, 3, 0].map((index) => (
      <Place index={index} />
    ))}
    <box var="boxCarried" width={1} height={1} scaleX={0.8} scaleY={0.8} mouseEnabled={false} visible={false}>
      <ModelBox />
    </box>
  </box>
);
