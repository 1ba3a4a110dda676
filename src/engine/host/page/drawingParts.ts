/** What the drawing library needs on a page: it adds itself there. */
import 'pixi.js/webworker';
