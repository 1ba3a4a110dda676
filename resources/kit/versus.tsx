import { LineUpsBox, ModelBox } from '#classes';
import { Button, TitlePlate } from './basics';
import type { Common } from './controls';
import type { SceneElement } from './element';
import type { Root } from './panel';
import { place, whole } from './place';
import { FootSheet } from './scenery';
import { stage } from './style';

/** Three in front, three behind: x from the middle, y of the feet, size. */
const places = [
  [118, 556, 0.58],
  [130, 700, 0.66],
  [142, 858, 0.74],
  [256, 566, 0.58],
  [282, 712, 0.66],
  [306, 872, 0.74],
] as const;

const fighter = (side: 'mine' | 'theirs', i: number): SceneElement => {
  const [away = 0, y = 0, size = 1] = places[i] ?? [];
  const foe = side === 'theirs';
  const spot = place(-88 * size, -38 * size, 176 * size, 75 * size);
  return (
    <box name={`${side}${i}`} x={375 + (foe ? away : -away)} y={y} width={1} height={1} mouseEnabled={false}>
      <picture name="free" skin="ui/contest/spotFree.webp" {...spot} />
      <picture name="spot" skin={foe ? 'ui/contest/spotFoe.webp' : 'ui/contest/spotOwn.webp'} {...spot} />
      <picture
        name="covered"
        skin="ui/contest/unknownRival.webp"
        {...place(-100 * size, -200 * size, 200 * size, 216 * size)}
      />
      <box name="model" x={0} y={0} width={1} height={1} scaleX={size} scaleY={size} visible={false}>
        <ModelBox flip={foe} />
      </box>
    </box>
  );
};

/** The first character of whose side it is, on its standard. */
const flag = (name: string, x: number): SceneElement => (
  <label
    name={name}
    {...place(x, 250, 96, 110)}
    size="ribbon"
    brush
    tone="title"
    outline="dark"
    textAlign="center"
    text=""
    mouseEnabled={false}
  />
);

/** A terrace of 750 x 940 on which two line-ups face each other: its `dataSource` is a `Bout`. */
const VersusStage = (props: Common): SceneElement => (
  <LineUpsBox left={0} width={750} height={940} ground="ink" mouseThrough {...props}>
    <picture skin="ui/contest/versusGround.webp" {...whole} />
    {flag('flagMine', 32)}
    {flag('flagTheirs', 622)}
    {[0, 3, 1, 4, 2, 5].flatMap((i) => [fighter('mine', i), fighter('theirs', i)])}
  </LineUpsBox>
);

interface PanelProps extends Common, Root {
  title: string;
  /** How high the sheet below the terrace is. */
  sheet: number;
}

const name = (side: 'Mine' | 'Theirs') => {
  const edge = side === 'Mine' ? { left: 20 } : { right: 20 };
  const words = { ...edge, width: 260, outline: 'dark', textAlign: side === 'Mine' ? 'left' : 'right' } as const;
  return [
    <label var={`lab${side}`} {...words} top={118} height={34} size="name" bold />,
    <label var={`note${side}`} {...words} top={152} height={30} size="second" />,
  ];
};

/** Before a fight: the terrace `boxStage`, whose they are, and a sheet for what you put there. */
export const VersusPanel = ({ children, sheet, title, ...root }: PanelProps): SceneElement => (
  <box width={stage.width} height={stage.height} top={0} bottom={0} decoration="无" ground="ink" {...root}>
    <label bgColor="#1B1E48" {...whole} />
    <VersusStage var="boxStage" bottom={sheet - 20} />
    <picture skin="shade-top" left={0} right={0} top={0} height={190} />
    {name('Mine')}
    {name('Theirs')}
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate text={title} />
    <FootSheet high={sheet}>{children}</FootSheet>
  </box>
);
