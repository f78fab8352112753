import type { LayoutEUI } from "./LayoutEUI";
import { TweenPanel } from "./TweenPanel";

/** A page of a window, which it covers while it is open. */
export abstract class PagePanel<Window extends LayoutEUI, View extends LayoutEUI> extends TweenPanel<View> {
    /** Set it when the page has changed something that the window shows. */
    needRefresh = false;

    /** The view of the open window; none when the window went first. */
    protected abstract get window(): Window | null;
    protected abstract refreshWindow(window: Window): void;

    override show(): void {
        super.show();
        this.needRefresh = false;
        this.window!.visible = false;
    }

    override close(): void {
        super.close();
        const { window } = this;
        if (!window) return;
        window.visible = true;
        if (this.needRefresh) this.refreshWindow(window);
    }
}
