import type { Box } from "../../engine/Box";
import type { BasePanel } from "./BasePanel";

/** The part `group` of a panel's view, where its tabs are shown. */
export function partGroup(panel: BasePanel): Box {
    return (panel.UI as unknown as { group: Box }).group;
}
