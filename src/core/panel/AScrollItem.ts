import type { Container } from "pixi.js";
import { Tween } from "../../engine/Tween";
import { EventManager } from "../EventManager";
import { LayoutEUI } from "./LayoutEUI";

/** One item of a list; the panel that owns the list hears the touches on it, with its data. */
export class AScrollItem<T = unknown> extends LayoutEUI {
    protected _data!: T;

    constructor(skin: string, fadeIn = false) {
        super(skin);
        if (!fadeIn) return;
        this.alpha = 0;
        Tween.get(this).to({ alpha: 1 }, 200);
    }

    get data(): T {
        return this._data;
    }
    set data(value: T) {
        this._data = value;
        this.showData(value);
    }

    /** Items draw themselves here. */
    protected showData(_data: T): void {}

    /** Items show themselves whether they are chosen. */
    get selected(): boolean {
        return false;
    }
    set selected(_value: boolean) {}

    protected override onDown(part: Container): void {
        this.raise(part.label);
    }

    /** Tells the panel that owns the list. */
    protected raise(name: string): void {
        let view = this.parent;
        while (view && !(view instanceof LayoutEUI)) view = view.parent;
        if (view) EventManager.dispatchPanelEvent(view, name, this.data);
    }
}
