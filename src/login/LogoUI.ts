/*
 * Shows the layout of the logo scene, which is only looked at.
 */
import { LayoutEUI } from "../core/panel/LayoutEUI";
import type { Box } from "../engine/Box";

export class LogoUI extends LayoutEUI {
    declare readonly group: Box;

    constructor() {
        super("SCENE_LOGO_UI", true);
        // Pixi then passes over the children when it looks for the target of a touch.
        this.interactiveChildren = false;
    }
}
