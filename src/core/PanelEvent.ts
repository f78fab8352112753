export const PANEL_EVENT = "PANEL_EVENT";

/** A touch on a named part of a view, or a word of the view to its panel. */
export interface PanelEvent<T = unknown> {
    nameType: string;
    data: T;
}
