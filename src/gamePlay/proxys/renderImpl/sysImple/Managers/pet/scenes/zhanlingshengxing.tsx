import { place, whole } from '#kit';
import { Change, Risen } from '#scenes/_risen';
import { PetModel, PetStars } from './_pet';

const Stand = ({ name, size, ...at }: { name: string; size: number; x: number; y: number }) => (
  <box var={`card${name}`} width={200 * size} height={280 * size} {...at}>
    <picture skin="card-dark" {...whole} />
    <PetModel var={`model${name}`} x={100 * size} y={225 * size} side={180 * size} />
    <PetStars var={`stars${name}`} centerX={0} bottom={12} width={180 * size} />
  </box>
);

/** A pet has another star. */
export default (
  <Risen
    both={[
      <label
        var="labName"
        ground="ink"
        {...place(60, 170, 240, 60)}
        size="title"
        brush
        tone="title"
        outline="dark"
        textAlign="center"
      />,
      <Stand name="Old" size={1} x={80} y={270} />,
      <Stand name="New" size={1.45} x={372} y={144} />,
    ]}
    facts={<Change label="星级" before="oldStar" after="newStar" y={22} />}
  />
);
