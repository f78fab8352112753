/*
 * Cuts a list into pages of a fixed size and keeps the view's two buttons and optional page label
 * in step. Button presses and jumps to a page end in the same step, which cuts the new slice,
 * updates the view and then calls back.
 */
import type { Container } from "pixi.js";
import type { Label } from "../../engine/Label";
import { SoundManager } from "../sound/SoundManager";
import { MethodUtils } from "../utils/MethodUtils";

interface PagedView extends Container {
    readonly btnPrev: Container;
    readonly btnNext: Container;
    readonly txtPage?: Label;
}

/** Shows a list a page at a time. */
export class PageCompt<T = unknown> {
    /** At the ends the buttons are greyed, else hidden. */
    gray = true;
    sound: string | null = null;
    private page = 1;
    private total = 1;
    private _list: readonly T[] = [];
    private slice: readonly T[] = [];

    /** The callback runs on the view at each change. */
    constructor(
        private readonly size: number,
        private readonly onChange: () => void,
        private readonly view: PagedView,
    ) {
        view.btnPrev.on("pointerdown", () => this.turn(-1));
        view.btnNext.on("pointerdown", () => this.turn(1));
    }

    /** Takes effect with the next `gotoPage` or `refresh`. */
    set dataList(list: readonly T[]) {
        this._list = list;
        // An empty list still has one page, so the label reads 1/1.
        this.total = Math.max(1, Math.ceil(list.length / this.size));
    }

    gotoPage(page: number): void {
        // When the list has shrunk from 3 pages to 2, page 3 becomes page 2.
        this.page = Math.min(page, this.total);
        this.change();
    }

    /**
     * With 5 to a page, index 7 is on page 2. An element that isn't in the list changes nothing,
     * and the callback doesn't run.
     */
    gotoElementPage(element: T): void {
        const index = this._list.indexOf(element);
        if (index >= 0) this.gotoPage(Math.floor(index / this.size) + 1);
    }

    refresh(): void {
        // Counts the pages anew, as the same array may have grown or shrunk since it was set.
        this.dataList = this._list;
        this.gotoPage(this.page);
    }

    get curPageArr(): readonly T[] {
        return this.slice;
    }
    get list(): readonly T[] {
        return this._list;
    }
    get curPage(): number {
        return this.page;
    }
    /** The first entry's place in the whole list. */
    get curPageIndex(): number {
        return (this.page - 1) * this.size;
    }
    get length(): number {
        return this._list.length;
    }

    private turn(step: number): void {
        this.page += step;
        this.change();
        if (this.sound) SoundManager.audio.play(this.sound);
    }

    private change(): void {
        const { btnPrev, btnNext, txtPage } = this.view;
        // Page 2 of size 5 takes indexes 5 to 9; the last page may be shorter.
        this.slice = this._list.slice(this.curPageIndex, this.page * this.size);
        this.show(btnPrev, this.page > 1);
        this.show(btnNext, this.page < this.total);
        if (txtPage) txtPage.text = `${this.page}/${this.total}`;
        // Comes last, so that the callback already reads the new page and slice.
        this.onChange.call(this.view);
    }

    private show(button: Container, on: boolean): void {
        if (this.gray) MethodUtils.imgEnabled(button, on);
        else button.visible = on;
    }
}
