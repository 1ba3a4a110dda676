const WIDTH = 750;

/** Two pictures at each side of the game; the outer ones are mirrored, so that they join. */
export default (
  <box width={5 * WIDTH} height={1334} mouseEnabled={false}>
    <picture skin="ui/code/aside.webp" x={0} y={0} width={WIDTH} height={1334} anchorX={0.5} scaleX={-1} />
    <picture skin="ui/code/aside.webp" x={WIDTH} y={0} width={WIDTH} height={1334} />
    <picture skin="ui/code/asideEast.webp" x={3 * WIDTH} y={0} width={WIDTH} height={1334} />
    <picture skin="ui/code/asideEast.webp" x={4 * WIDTH} y={0} width={WIDTH} height={1334} anchorX={0.5} scaleX={-1} />
  </box>
);
