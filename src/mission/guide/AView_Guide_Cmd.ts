import type { Container } from "pixi.js";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { PANEL_EVENT, type PanelEvent } from "../../core/PanelEvent";
import { AGuideCmd } from "./AGuideCmd";

/**
 * Points into a view and waits for one of its events. Views come late, are closed by mistake and opened again:
 * the arrow is there whenever the view is.
 */
export class AView_Guide_Cmd extends AGuideCmd implements IRender {
    private _view: Container | null = null;

    override start(): void {
        GameCore.render.add(this, true);
        this.update();
    }

    update(): void {
        const view = this.findView();
        const seen = view?.visible ? view : null;
        if (seen === this._view) return;
        this.leaveView();
        this._view = seen;
        if (seen) {
            seen.on(PANEL_EVENT, this.onPanel, this);
            this.point(seen);
        } else this._handler?.obj.hideArrow();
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
