import { place, whole } from '#kit';
import { Change, Risen } from '#scenes/_risen';
import { PetModel, PetStars } from './_pet';

/** A pet has another star. */
export default (
  <Risen
    both={[
      <label
        var="labName"
        ground="ink"
        {...place(32, 176, 240, 60)}
        size="title"
        brush
        tone="title"
        outline="dark"
        textAlign="center"
      />,
      <box var="cardOld" {...place(52, 250, 200, 280)}>
        <picture skin="card-dark" {...whole} />
        <PetModel var="modelOld" x={100} y={225} side={180} />
        <PetStars var="starsOld" centerX={0} bottom={12} width={180} />
      </box>,
      <box var="cardNew" {...place(330, 150, 360, 420)}>
        <PetModel var="modelNew" x={180} y={400} side={330} />
      </box>,
    ]}
    facts={<Change label="星级" before="oldStar" after="newStar" y={22} />}
  />
);
