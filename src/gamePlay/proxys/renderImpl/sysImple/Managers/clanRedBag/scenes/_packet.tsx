import { ViewSwitcher } from '#classes';

/** The picture of a packet, by the look of its tier. */
export const Packet = ({ side, x, y }: { side: number; x: number; y: number }) => (
  <box name="boxImgBg" x={x} y={y} width={side} height={side}>
    <ViewSwitcher />
    {[1, 2, 3, 4].map((look) => (
      <picture name={`${look}`} skin={`icon/packet_${look}.png`} x={0} y={0} width={side} height={side} />
    ))}
  </box>
);
