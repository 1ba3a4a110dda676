import { EventPage, FullPicture, place, whole } from '#kit';
import type { SceneElement } from '#kit/element';

interface MeresPageProps {
  children: SceneElement | readonly SceneElement[];
  words?: SceneElement;
}

/** Where two waters have become one: what it brings stands in the sky, the button on the water. */
export const MeresPage = ({ children, words }: MeresPageProps): SceneElement => (
  <EventPage words={words}>
    <box grow ground="ink" mouseThrough>
      <panel {...whole} mouseThrough>
        <FullPicture skin="ui/hefu/joinedMeres.webp" width={678} height={900} />
      </panel>
      <picture skin="card-dark" {...place(89, 20, 500, 236)} />
      {children}
    </box>
  </EventPage>
);
