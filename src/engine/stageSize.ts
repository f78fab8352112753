/** In units of the stage. */
export const HEIGHT = 540;
export const NARROWEST = 960;
/** The widest stage, for very wide monitors; beyond it there are borders. */
export const WIDEST = 1290;
