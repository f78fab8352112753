import type { Container } from "pixi.js";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { PANEL_EVENT, type PanelEvent } from "../../core/PanelEvent";
import { AGuideCmd } from "./AGuideCmd";

/**
 * Points into a view and waits for one of its events. Views come late, are closed by mistake and opened again:
 * the arrow is there whenever the view is, and shows the way back to it.
 */
export class AView_Guide_Cmd extends AGuideCmd implements IRender {
    private _view: Container | null = null;

    override start(): void {
        GameCore.render.add(this, true);
        this.update();
    }

    update(): void {
        const seen = this.shownView;
        if (seen === this._view) return;
        // closed beside its button
        if (!seen && this.awaited === "btnClose") {
            this.skip();
            return;
        }
        if (!seen && this._handler?.goBack()) return;
        this.leaveView();
        this._view = seen;
        if (seen) {
            seen.on(PANEL_EVENT, this.onPanel, this);
            this.point(seen);
        } else this._handler?.obj.hideArrow();
    }

    get shownView(): Container | null {
        const view = this.findView();
        return view?.visible ? view : null;
    }

    protected findView(): Container | null {
        return null;
    }

    /** The event that ends the command. */
    protected get awaited(): string {
        return "";
    }

    protected point(_view: Container): void {}

    /** Goes on to the next command, as what this one points to does not exist. */
    protected skip(): void {
        this._handler?.execNext();
    }

    private onPanel({ nameType }: PanelEvent<never>): void {
        if (nameType === this.awaited) this._handler?.execNext();
    }

    private leaveView(): void {
        this._view?.off(PANEL_EVENT, this.onPanel, this);
        this._view = null;
    }

    override detroy(): void {
        GameCore.render.remove(this);
        this.leaveView();
        super.detroy();
    }
}
