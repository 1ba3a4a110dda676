import { OrvRender } from '#src/game/orv/render/OrvRender';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';

/** Where a creature of this id stands on the screen's map; null when it isn't there. */
export const pixelsOf = (id: number): Place | null => OrvRender.orvAvatar?.avatarProxy?.getRolePixPoint(id) ?? null;
