import { CalendarPage } from '#kit';

/** The new hero sits at the door for seven days. */
export default <CalendarPage hour="Morning" guest="ui/doorstep/gown_4008.webp" />;
