import { ClanSkillNode } from '#classes';
import type { Common } from '#kit';

interface NodeProps extends Common {
  level?: boolean;
  /** It stands in the night sky. */
  night?: boolean;
}

/** A skill in its round seat, with its name below. */
export const Node = ({ level = false, night = false, ...place }: NodeProps) => (
  <ClanSkillNode width={130} height={150} ground={night ? 'ink' : 'paper'} {...place}>
    <picture skin="btn-round" x={21} y={2} width={88} height={88} />
    <picture name="icon" skin="icon/buff_leaf.png" x={35} y={16} width={60} height={60} />
    <label
      name="name"
      x={-10}
      y={94}
      width={150}
      height={28}
      size="second"
      bold
      outline={night ? 'dark' : undefined}
      textAlign="center"
    />
    {level && (
      <label
        name="num"
        x={0}
        y={120}
        width={130}
        height={26}
        size="note"
        tone="notice"
        outline={night ? 'dark' : undefined}
        textAlign="center"
      />
    )}
  </ClanSkillNode>
);
