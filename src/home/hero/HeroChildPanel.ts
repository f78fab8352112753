import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { HeroUI } from "./HeroUI";

/** A page of the hero window, which it covers while it is open. */
export class HeroChildPanel<View extends LayoutEUI = LayoutEUI> extends TweenPanel<View> {
    /** It changed something that the window shows. */
    needRefresh = false;

    constructor() {
        super(true, 1, "UI_SCREEN_BG6_jpg");
    }

    /** The one whom the window shows. */
    protected get hero(): HeroGameVO {
        return HeroUI.shown!.vo;
    }

    override show(): void {
        super.show();
        this.needRefresh = false;
        HeroUI.shown!.visible = false;
    }

    override close(): void {
        super.close();
        const window = HeroUI.shown;
        if (!window) return;
        window.visible = true;
        if (this.needRefresh) window.refreshHero();
    }
}
