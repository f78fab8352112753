/*
 * Shows a role's icon and a text headed by the role's name.
 */
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";

export class MissionEvent_Dialog_UI extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly txtDialog: Label;

    constructor() {
        super("MISSION_EVENT_DIALOG_UI");
        // Pixi then leaves the dialog and its children out of hit tests, so taps reach what lies
        // beneath.
        this.eventMode = "none";
    }

    initilize({ icon, name }: RoleInforVO, text: string): void {
        this.imgIcon.source = icon;
        this.txtDialog.textFlow = `${name}：<br>${text}`;
    }
}
