import { GrowWithParent } from '#classes';
import type { Common, PictureProps } from './controls';
import type { SceneElement } from './element';
import { place, whole } from './place';
import { stage } from './style';

/** So much more the tallest phones show. */
const BELOW = 760;
/** How many times as high a picture must be for that to be its last few lines. */
const LONG = 100;

/** It begins behind the picture: scaled screens would show a line between them. */
const UNDER = 4;

/** Below a picture that covers the screen: while it loads, nothing of what was open before shows through. */
export const Dusk = (): SceneElement => <label bgColor="#0E1B24" {...whole} />;

interface SceneryProps extends PictureProps {
  /** Field of what goes on below it, where the client changes the picture. */
  foot?: string;
  width: number;
  height: number;
}

/** A picture whose height belongs to what stands in it: taller phones see its last lines go on. */
export const Scenery = ({ foot, skin, x = 0, y = 0, width, height, ...picture }: SceneryProps): SceneElement => (
  <box>
    <panel {...place(x, y + height - UNDER, width, BELOW + UNDER)} mouseEnabled={false}>
      <picture var={foot} skin={skin} {...place(0, BELOW + UNDER - LONG * height, width, LONG * height)} />
    </panel>
    <picture skin={skin} {...place(x, y, width, height)} {...picture} />
  </box>
);

/** A picture from edge to edge that keeps its shape, as that of a full moon: taller phones see less of its sides. */
export const FullPicture = ({ height = stage.height, ...picture }: PictureProps): SceneElement => (
  <picture {...place(0, 0, stage.width, height)} anchorX={0.5} {...picture}>
    <GrowWithParent design={height} />
  </picture>
);

/** The sheet at the foot of the screen, below a `Sight`. */
export const FootSheet = ({ high, children }: { high: number; children: Common['children'] }): SceneElement => (
  <box left={0} right={0} bottom={0} height={high} ground="paper" mouseEnabled>
    <picture skin="panel" {...whole} />
    {children}
  </box>
);

interface SightProps {
  /** How high the sheet below it is. */
  sheet: number;
  /** Height of what both lie in, where that isn't the stage. */
  within?: number;
  children: Common['children'];
}

/** What stands above a sheet that keeps its height: taller phones show it larger, and less of its sides. */
export const Sight = ({ sheet, within = stage.height, children }: SightProps): SceneElement => (
  <box {...whole} bottom={sheet} mouseThrough>
    <box {...place(0, 0, stage.width, within)} anchorX={0.5} mouseThrough>
      <GrowWithParent design={within - sheet} />
      {children}
    </box>
  </box>
);

/** Size of each picture: its light lies in the middle. */
const glories = {
  dawn: { skin: 'ui/combat/wonField.webp', high: 330 },
  night: { skin: 'ui/rise/gloryNight.webp', high: 480 },
} as const;

/** Behind somebody or something new, on a band: the sunrise for those who have won or come, the moon for what they have gained. */
export const Glory = ({ of, y, high = glories[of].high }: { of: keyof typeof glories; y: number; high?: number }) => {
  const { high: own, skin } = glories[of];
  const width = Math.round((stage.width * high) / own);
  return (
    <panel x={0} y={y} width={stage.width} height={high} mouseThrough mouseEnabled={false}>
      <picture skin={skin} x={(stage.width - width) / 2} y={0} width={width} height={high} />
    </panel>
  );
};
