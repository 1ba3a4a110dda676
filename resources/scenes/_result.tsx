import { GainCell } from '#classes';
import type { Common } from '#kit';
import { Button, ItemBox, place, whole } from '#kit';

/** How a battle ended: a ribbon over a band, which is as high as the code makes it. What a `below` puts under the band follows its edge. */
export const Result = ({ title, lost = false, children, ...props }: Common & { title: string; lost?: boolean }) => (
  <box var="boxResult" centerX={0} centerY={-60} width={750} height={500} mouseThrough {...props}>
    <picture skin="band" left={0} right={0} top={0} bottom={0} />
    {!lost && <picture var="imgBurst" skin="burst" centerX={0} top={0} anchorX={0.5} anchorY={0.5} />}
    {!lost && <box var="imgEff" centerX={0} top={-40} width={1} height={1} />}
    {lost ? (
      <picture skin="toast" centerX={0} top={-40} width={560} height={76}>
        <label {...whole} size="big" brush tone="soft" textAlign="center" text={title} />
      </picture>
    ) : (
      <picture skin="ribbon" centerX={0} top={-66} width={620}>
        <label
          var="labTitle"
          left={0}
          right={0}
          top={0}
          height={112}
          size="ribbon"
          brush
          textAlign="center"
          text={title}
        />
      </picture>
    )}
    {children}
  </box>
);

/** Something won, with its name. */
export const gain = (width: number, side: number) => (
  <GainCell width={width} height={side + 24}>
    <ItemBox name="ctn" x={(width - side) / 2} side={side} />
    <label name="name" left={-8} right={-8} bottom={0} height={24} size="note" outline="dark" textAlign="center" />
  </GainCell>
);

/** A way to grow stronger. */
export const Advice = ({
  name,
  skin,
  label,
  x,
  top = 214,
}: {
  name: string;
  skin: 'entry-lineup' | 'entry-strong' | 'btn-round';
  label: string;
  x: number;
  top?: number;
}) => (
  <Button var={name} skin={skin} centerX={x} top={top} width={110} height={110} hitArea={[-20, 0, 150, 150]}>
    {skin === 'btn-round' && <picture skin="nav-hero" x={18} y={16} width={74} height={74} />}
    <label
      var={name.replace('btn', 'lab')}
      {...place(-30, 114, 170, 32)}
      size="name"
      outline="dark"
      textAlign="center"
      text={label}
    />
  </Button>
);
