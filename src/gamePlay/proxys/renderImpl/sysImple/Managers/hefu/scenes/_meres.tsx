import { EventPage, FullPicture, place, whole } from '#kit';
import type { PictureProps } from '#kit/controls';
import type { SceneElement } from '#kit/element';

interface MeresPageProps {
  /** Another place beside the water. */
  art?: PictureProps['skin'];
  children: SceneElement | readonly SceneElement[];
  words?: SceneElement;
}

/** Where two waters have become one: what it brings stands in the sky, the button on the water. */
export const MeresPage = ({ art = 'ui/hefu/joinedMeres.webp', children, words }: MeresPageProps): SceneElement => (
  <EventPage words={words}>
    <box grow ground="ink" mouseThrough>
      <panel {...whole} mouseThrough>
        <FullPicture skin={art} width={678} height={900} />
      </panel>
      <picture skin="card-dark" {...place(89, 20, 500, 236)} />
      {children}
    </box>
  </EventPage>
);
