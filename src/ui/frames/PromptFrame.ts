import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { Ease, type Easing } from "../../engine/Ease";
import { forget, single } from "../../engine/single";
import { Tween } from "../../engine/Tween";
import { PromptUI } from "./PromptUI";

/** Asks for a confirmation. */
export class PromptFrame extends CenterPanel<PromptUI> {
    protected override readonly view = PromptUI;
    static get instance(): PromptFrame {
        return single(PromptFrame);
    }

    private _func: (() => void) | null = null;
    private _auto = true;

    /** Without `auto` it stays open after OK; the caller has to destroy it. */
    create(html: string, callback: (() => void) | null, owner: unknown = null, pause = false, auto = true): void {
        this._func = callback?.bind(owner) ?? null;
        this._auto = auto;
        this.show();
        this._ui.txtInfor.textFlow = html;
        if (pause) this.pauseGame();
    }

    override layout(): void {
        super.layout();
        this._ui.label = "PromptUI";
    }

    /** The title drops in while the window shrinks to its size. */
    override show(): void {
        super.show();
        this._ui.title.y = -200;
        this._ui.groupMain.scale.set(2);
        this.move(0, 1, 500, Ease.backOut, () => this.stopMoves());
    }

    override onPanel({ nameType }: PanelEvent<PromptUI>): void {
        if (nameType === "btnOK") this.handleOK();
        else if (nameType === "btnCancel") this.handleClose();
    }

    handleOK(): void {
        this._func?.();
        if (this._auto) this.destroy();
    }

    handleClose(): void {
        this.move(-200, 2, 400, Ease.backIn, () => this.close());
    }

    override close(): void {
        this.destroy();
    }

    override destroy(): void {
        if (!this._active) return;
        this.stopMoves();
        super.destroy();
        this._func = null;
        forget(PromptFrame);
    }

    private move(titleY: number, scale: number, ms: number, ease: Easing, done: () => void): void {
        const { title, groupMain } = this._ui;
        this.stopMoves();
        Layers.setLock(true, this);
        Tween.get(title).to({ y: titleY }, ms, ease);
        Tween.get(groupMain).to({ scale }, ms, ease).call(done);
    }

    private stopMoves(): void {
        Layers.setLock(false, this);
        Tween.removeTweens(this._ui.title);
        Tween.removeTweens(this._ui.groupMain);
    }
}
