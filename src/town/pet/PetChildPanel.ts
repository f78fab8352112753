/*
 * Gives the pages a common way to the open pet window. They keep no pet of their own but read it
 * from the window when needed, and so follow its selection.
 */
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { PagePanel } from "../../core/panel/PagePanel";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { PetUI } from "./PetUI";

/** A page of the pet window. */
export abstract class PetChildPanel<View extends LayoutEUI = LayoutEUI> extends PagePanel<PetUI, View> {
    constructor() {
        super(true, 1, "UI_SCREEN_BG7_jpg");
    }

    protected get window(): PetUI | null {
        return PetUI.shown;
    }

    /** The one that the window shows. */
    protected get pet(): PetGameVO {
        // Valid only while the window is shown; otherwise this throws.
        return this.window!.vo;
    }

    protected refreshWindow(window: PetUI): void {
        window.refreshPet();
    }
}
