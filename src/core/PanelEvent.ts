import type { Container } from "pixi.js";
import type { LayoutEUI } from "./panel/LayoutEUI";

export const PANEL_EVENT = "PANEL_EVENT";

/** Events that views raise themselves, besides the names of touched parts. */
type Word =
    | `select${"Body" | "Box" | "Exp" | "Fu" | "Item" | "Join" | "Main" | "Pet" | "Rival" | "Soul" | "Swap" | "Team" | "Town"}`
    | `change${"Module" | "Server" | "Tab"}`
    | `btn${"Grail" | "Lock" | "Tower"}`
    | "nothingLeft"
    | "onResult";

/** The parts of a view that can be touched, by their names. */
type PartName<View> = View extends LayoutEUI
    ? { [Name in Exclude<keyof View, keyof LayoutEUI>]: NonNullable<View[Name]> extends Container ? Name : never }[Exclude<
          keyof View,
          keyof LayoutEUI
      >]
    : never;

export type Touched<View> = PartName<View> | Word;

/** A touch on a named part of a view or of its list items, or an event that the view raises. */
export interface PanelEvent<View, Data = unknown> {
    nameType: Touched<View>;
    data: Data;
}
