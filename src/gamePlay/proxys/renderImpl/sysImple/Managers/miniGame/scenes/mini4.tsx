import { place, whole } from '#kit';
import { picture, Riddle } from './_riddle';

/** Beds around the one that is tapped, the far ones smaller. */
const others = [
  [70, 408, 124],
  [506, 408, 124],
  [66, 636, 170],
  [464, 636, 170],
] as const;

/** Taps change a picture, such as what grows in a bed. */
export default (
  <Riddle>
    <picture var="imgBg" {...picture} />
    <box var="boxField" {...whole} mouseThrough>
      {others.map(([x, y, width]) => (
        <picture skin="ui/farm/farmBed1.webp" {...place(x, y, width, width / 2)} />
      ))}
      <picture skin="ui/farm/farmBed1.webp" {...place(150, 419, 400, 200)} />
    </box>
    <box var="imgRes" {...place(150, 312, 400, 320)} anchorX={0.5} anchorY={0.5} mouseEnabled>
      <picture var="imgCrop" {...place(0, 0, 400, 293)} />
      <picture var="imgThing" {...place(50, 10, 300, 300)} />
    </box>
  </Riddle>
);
