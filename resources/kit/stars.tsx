import { EditorImg, StarSkyBox } from '#classes';
import type { Common } from './controls';
import type { SceneElement } from './element';
import { place } from './place';

/** As high as its picture: taller phones see more of the night above it. */
const HEIGHT = 930;
/** What the sheet below covers of it. */
const COVERED = 30;
const FIGURE = place(25, 126, 700, 700);

interface SkyProps extends Common {
  /** Who looks up from the hill. */
  hill: 'ui/stars/starHill.webp' | 'ui/stars/starHall.webp';
  /** How high the sheet below it is. */
  sheet: number;
  /** Its stars, 100 high, named from 1 on; what stands on the hill is for the place around it. */
  stars: readonly SceneElement[];
}

/** The night with a figure that lights up star by star: its `dataSource` says which and how far. */
export const StarSky = ({ hill, sheet, stars, ...props }: SkyProps): SceneElement => (
  <StarSkyBox left={0} right={0} bottom={sheet - COVERED} height={HEIGHT} mouseThrough {...props}>
    <picture skin="ui/stars/starNight.webp" {...place(0, 0, 750, HEIGHT)} />
    {/* The milky way fades before its picture ends. */}
    <picture skin="shade-top" {...place(0, 0, 750, 240)} />
    <EditorImg name="imgFigure" {...FIGURE} />
    <EditorImg name="imgLit" {...FIGURE} alpha={0} />
    <picture skin={hill} {...place(0, 670, 750, 270)} />
    <box name="threads" {...FIGURE} mouseEnabled={false}>
      {stars.slice(1).map((_, i) => (
        <label name={`${i + 1}`} ground="paper" bgColor="#FFF5C2" {...place(0, 0, 10, 3)} text="" />
      ))}
    </box>
    <box name="seats" {...FIGURE} mouseThrough>
      {stars}
    </box>
  </StarSkyBox>
);

/** The three looks of a star, one of which shows, in a node `width` wide and 100 high. */
export const starLooks = (width = 100): readonly SceneElement[] => [
  <picture name="lit" skin="ui/stars/starSeat.webp" {...place(width / 2 - 70, -20, 140, 140)} />,
  <picture name="next" skin="ui/stars/starNext.webp" {...place(width / 2 - 70, -20, 140, 140)} />,
  <picture name="far" skin="ui/stars/starFar.webp" {...place(width / 2 - 22, 28, 44, 44)} />,
];
