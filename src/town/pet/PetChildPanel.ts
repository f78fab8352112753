import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { PetUI } from "./PetUI";

/** A page of the pet window, which it covers while it is open. */
export abstract class PetChildPanel<View extends LayoutEUI = LayoutEUI> extends TweenPanel<View> {
    /** It changed something that the window shows. */
    needRefresh = false;

    constructor() {
        super(true, 1, "UI_SCREEN_BG7_jpg");
    }

    /** The one that the window shows. */
    protected get pet(): PetGameVO {
        return PetUI.shown!.vo;
    }

    override show(): void {
        super.show();
        this.needRefresh = false;
        PetUI.shown!.visible = false;
    }

    override close(): void {
        super.close();
        const window = PetUI.shown;
        if (!window) return;
        window.visible = true;
        if (this.needRefresh) this.refreshWindow(window);
    }

    protected refreshWindow(window: PetUI): void {
        window.refreshPet();
    }
}
