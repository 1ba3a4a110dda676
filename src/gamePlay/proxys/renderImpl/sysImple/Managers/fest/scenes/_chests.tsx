import { prints } from '#art/backdrop/roadWay';
import { ChestRoad, ModelBox } from '#classes';
import type { Common, SceneElement } from '#kit';
import { ArtWords, Caption, EventPlace, FullList, place, RedDot, whole } from '#kit';
import itemCell from '#scenes/itemCell';
import rewardCell from '#scenes/rewardCell';

/** Where the picture of the road begins. */
const TOP = 112;

interface ChestPageProps {
  /** The road that goes by there. */
  art: `ui/road/${string}`;
  print: `ui/road/${string}`;
  /** It comes from the right. */
  flip?: boolean;
  /** Whoever waits at its end carries the last chest here. */
  carried?: readonly [x: number, y: number];
  chest: (props: Common) => SceneElement;
  task: SceneElement;
}

/** A chest of the road: what was taken leaves a mark. */
export const chestParts = [
  <Caption name="count" {...place(0, 0, 98, 28)} size="second" />,
  <picture name="rwd" skin="chest" {...place(12, 26, 74, 74)} />,
  <picture name="got" skin="check-on" {...place(31, 58, 36, 36)} visible={false} />,
  <RedDot name="tip" right={8} top={24} />,
];

interface ErrandProps {
  words: string;
  items: string;
  bar: string;
  done: string;
}

/** What is to be done, how far it is and what it brings; the button stands at x = 506. */
export const errand = ({ bar, done, items, words }: ErrandProps) => [
  <picture skin="row" {...whole} />,
  <list name={items} {...place(16, 18, 170, 80)} columns={2} gapX={8} scaleX={0.8} scaleY={0.8} cell={itemCell} />,
  <richText name={words} {...place(192, 20, 306, 34)} bold />,
  <progressBar name={bar} skin="progress" {...place(192, 66, 236, 24)} value={0}>
    <Caption name={done} {...whole} size="note" />
  </progressBar>,
];

/** Tasks, and chests along the road for so many of them; what one holds shows in a bubble beside it. */
export const ChestPage = ({ art, carried = [499, 188], chest: Chest, flip = false, print, task }: ChestPageProps) => {
  const turned = (x: number) => (flip ? 750 - x : x);
  return (
    <EventPlace
      art={art}
      high={720}
      sheet={800}
      scene={
        <ChestRoad var="road" {...place(0, 0, 750, 800)} mouseThrough>
          <box name="prints" {...place(0, TOP, 750, 690)} mouseThrough>
            {prints.map(([x, y, turn], i) => {
              const size = 0.36 + ((y - 300) / 380) * 0.78;
              return (
                <picture
                  skin={print}
                  {...place(Math.round(turned(x) - 30), Math.round(y - 24 + (i % 2 ? 7 : -7) * size), 60, 48)}
                  anchorX={0.5}
                  anchorY={0.5}
                  rotation={Math.round(flip ? -turn : turn)}
                  scaleX={size * (flip ? -0.92 : 0.92)}
                  scaleY={size * 0.7}
                />
              );
            })}
          </box>
          {[0, 1, 2, 3, 4].map((i) => (
            <Chest name={`chest${i}`} {...place(...carried, 98, 100)} mouseEnabled />
          ))}
          <box name="player" {...place(60, 760, 1, 1)} scaleX={0.72} scaleY={0.72}>
            <ModelBox flip={!flip} />
          </box>
          <picture name="sign" skin="card-dark" {...place(flip ? 290 : 264, 470, 236, 52)} ground="ink">
            <label name="labFar" {...whole} bold textAlign="center" />
          </picture>
        </ChestRoad>
      }
      words={
        <ArtWords
          name="labWords"
          {...(flip ? place(526, 20, 206, 110) : place(100, 84, 190, 110))}
          textAlign={flip ? 'right' : 'left'}
          wrap
        />
      }
    >
      <box left={36} right={36} top={824} bottom={124} flow="column">
        <FullList var="listTask" cell={task} gapY={10} />
      </box>
      <box var="boxPreview" {...place(160, 440, 330, 150)} mouseEnabled visible={false}>
        <picture skin="card-parchment" {...whole} />
        <label var="labPreview" {...place(20, 10, 290, 28)} size="second" bold textAlign="center" />
        <list var="listShowItem" {...place(23, 46, 284, 88)} columns={3} gapX={10} centred cell={rewardCell} />
      </box>
    </EventPlace>
  );
};
