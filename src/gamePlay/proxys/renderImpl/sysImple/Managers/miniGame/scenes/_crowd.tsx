import { GuyModel, ModelBox } from '#classes';
import { Caption, place } from '#kit';

/** A crowd with its leader, 300 wide; it stands on its middle. */
export const Crowd = ({ name, x, y, foe = false }: { name: string; x: number; y: number; foe?: boolean }) => (
  <GuyModel var={name} x={x} y={y} width={1} height={1}>
    <box name="crowd" {...place(0, foe ? -120 : 20, 1, 1)} />
    <box name="model" {...place(0, 0, 1, 1)} scaleX={0.62} scaleY={0.62}>
      <ModelBox flip={foe} />
    </box>
    <box name="eff" {...place(-60, -120, 120, 120)} />
    <Caption name="labHp" {...place(-100, -196, 200, 44)} size="title" tone="notice" />
    <Caption name="labName" {...place(-150, -232, 300, 34)} size="name" />
    {foe && <progressBar name="bar" skin="hp-foe" {...place(-70, -150, 140, 12)} value={1} visible={false} />}
  </GuyModel>
);
