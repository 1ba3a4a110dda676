import type { Common } from '#kit';

/** A quality, stamped in red. */
export const Seal = ({ words, name, ...props }: Common & { words: string }) => (
  <box name={name} width={68} height={116} rotation={-5} anchorX={0.5} anchorY={0.5} {...props}>
    <label bgColor="#CF4343" left={0} right={0} top={0} bottom={0} />
    <label bgColor="#FFF5C2" left={3} right={3} top={3} bottom={3} />
    <label bgColor="#CF4343" left={5} right={5} top={5} bottom={5} />
    {[...words].map((word, i) => (
      <label
        left={0}
        right={0}
        y={8 + i * 48}
        height={50}
        size="big"
        brush
        color="#FFFFFF"
        textAlign="center"
        text={word}
      />
    ))}
  </box>
);
