/*
 * Fills the shared frame for a finished star-up with the old hero as a framed portrait and the new
 * one as a free figure. Below them go two facts, stars and level cap, each with a label for before
 * and after.
 */
import { EditorImg, FreeHero } from '#classes';
import { place, whole } from '#kit';
import { Change, Risen } from '#scenes/_risen';
import { Portrait } from './_portrait';

export default (
  <Risen
    both={[
      <Portrait name="cardOld" height={240} x={52} y={300}>
        <label
          name="labName"
          left={-40}
          right={-40}
          top={-64}
          height={52}
          size="title"
          brush
          ground="ink"
          textAlign="center"
        />
      </Portrait>,
      <FreeHero var="cardNew" {...place(315, 150, 390, 520)}>
        <EditorImg name="art" {...whole} />
      </FreeHero>,
    ]}
    facts={[
      <Change label="星级" before="oldStar" after="newStar" y={0} />,
      <Change label="等级上限" before="labLev1" after="labLev2" y={42} />,
    ]}
  />
);
