/** In units of the stage. */
export const HEIGHT = 540;
export const NARROWEST = 960;
/** As wide as the widest monitors for one player; beside it lies the page. */
export const WIDEST = 1290;
