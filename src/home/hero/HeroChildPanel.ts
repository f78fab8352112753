/*
 * Gives the pages of the hero window access to that window and its selected hero. Both are looked
 * up at each access, so a page follows the selection.
 */
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { PagePanel } from "../../core/panel/PagePanel";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { HeroUI } from "./HeroUI";

/** A page of the hero window. */
export class HeroChildPanel<View extends LayoutEUI = LayoutEUI> extends PagePanel<HeroUI, View> {
    constructor() {
        super(true, 1, "UI_SCREEN_BG6_jpg");
    }

    protected get window(): HeroUI | null {
        return HeroUI.shown;
    }

    /** The one whom the window shows. */
    protected get hero(): HeroGameVO {
        // Needs an open window; without one this read throws.
        return this.window!.vo;
    }

    protected refreshWindow(window: HeroUI): void {
        window.refreshHero();
    }
}
