import { place, TitlePlate } from '#kit';
import { Area } from './_parts';

/** The compass that finds where something has happened. */
export default (
  <box width={660} height={740} ground="ink">
    <TitlePlate {...place(190, 0, 280, 66)} text="此行何处" />
    <picture skin="ui/shanhaijing/seasDisc.webp" {...place(10, 90, 640, 640)} />
    <Area var="area0" x={255} y={108} />
    <Area var="area1" x={476} y={322} />
    <Area var="area2" x={255} y={532} />
    <Area var="area3" x={34} y={322} />
    <picture
      var="arrow"
      skin="ui/shanhaijing/seasNeedle.png"
      {...place(290, 295, 80, 230)}
      anchorX={0.5}
      anchorY={0.5}
    />
  </box>
);
