import { GainCell, LostField, ModelBox, WonField } from '#classes';
import type { Common, SceneElement } from '#kit';
import { Button, ItemBox, NotchBand, place, Ribbon, Sight, whole } from '#kit';

const figure = (name: string, x: number, y: number, size = 1, flip = false) => (
  <box name={name} x={x} y={y} width={1} height={1} scaleX={size} scaleY={size}>
    <ModelBox flip={flip} />
  </box>
);

/** Height of the picture above the band. */
const FIELD = 330;

/**
 * How a battle was won: a ribbon over a band, which is as high as the code makes it. What a `below` puts under the band follows its edge.
 * With `field` those who have won stand above it at sunrise.
 */
export const Result = ({
  title,
  field,
  behind,
  children,
  ...props
}: Common & { title: string; field?: boolean; behind?: SceneElement }) => (
  <box var="boxResult" centerX={0} centerY={field ? 60 : -60} width={750} height={500} mouseThrough {...props}>
    <picture skin="band" left={0} right={0} top={0} bottom={0} />
    {behind}
    {field && (
      <WonField var="boxField" {...place(0, -FIELD, 750, FIELD)} mouseThrough>
        <picture skin="ui/combat/wonField.webp" {...whole} />
        {figure('own1', 206, 250)}
        {figure('own2', 548, 250, 1, true)}
        {figure('own0', 375, 262, 1.1)}
      </WonField>
    )}
    <picture var="imgBurst" skin="burst" centerX={0} top={0} anchorX={0.5} anchorY={0.5} />
    <box var="imgEff" centerX={0} top={-40} width={1} height={1} />
    <Ribbon var="labTitle" text={title} top={-66} />
    {children}
  </box>
);

/** How far the field goes on behind the sheet. */
const BEHIND = 40;

/** A defeat: whoever holds the field stands large in its light, and a sheet of this height says what would help. */
export const Defeat = ({ sheet, children }: Pick<Common, 'children'> & { sheet: number }) => (
  <box {...whole} mouseEnabled>
    <label bgColor="#0D1230" {...whole} />
    <Sight sheet={sheet - BEHIND}>
      <LostField var="boxField" {...place(0, 0, 750, 900)} mouseThrough>
        <picture skin="ui/combat/lostField.webp" {...place(0, 0, 750, 900)} />
        <box name="foe" x={490} y={650} width={1} height={1}>
          <ModelBox flip wide={440} high={510} />
        </box>
        {figure('own0', 226, 612)}
        {figure('own1', 138, 668)}
        {figure('own2', 288, 700)}
      </LostField>
    </Sight>
    <picture skin="shade-top" left={0} right={0} top={0} height={150} mouseEnabled={false} />
    <NotchBand />
    <label {...place(24, 70, 130, 320)} size="verdict" brush outline="dark" wrap text="惜败" />
    <picture skin="panel" left={0} right={0} bottom={0} height={sheet} />
    <picture skin="wash-foot" left={18} width={714} bottom={18} height={200} />
    <box left={36} right={36} bottom={36} height={sheet - 72} ground="paper" mouseThrough>
      {children}
    </box>
  </box>
);

/** Something won, with its name. */
export const gain = (width: number, side: number) => (
  <GainCell width={width} height={side + 24}>
    <ItemBox name="ctn" x={(width - side) / 2} side={side} />
    <label name="name" left={-8} right={-8} bottom={0} height={24} size="note" outline="dark" textAlign="center" />
  </GainCell>
);

/** A way to grow stronger: three share the width of the sheet. */
export const Advice = ({
  name,
  skin,
  label,
  at,
  top,
}: {
  name: string;
  skin: 'entry-lineup' | 'entry-strong' | 'nav-hero';
  label: string;
  at: 0 | 1 | 2;
  top: number;
}) => (
  <Button var={name} skin="card-parchment" {...place(at * 232, top, 214, 166)}>
    <picture skin="btn-round" {...place(59, 18, 96, 96)} />
    <picture skin={skin} {...(skin === 'nav-hero' ? place(73, 32, 68, 68) : place(59, 18, 96, 96))} />
    <label
      var={name.replace('btn', 'lab')}
      {...place(8, 120, 198, 32)}
      size="name"
      bold
      ground="paper"
      textAlign="center"
      text={label}
    />
  </Button>
);
