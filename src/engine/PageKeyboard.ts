import type { Screen } from "./Screen";
import { type Keyboard, TextInput } from "./TextInput";
import { FONT } from "./TextLook";

const STYLE = `position:absolute;left:0;top:0;margin:0;padding:0 10px;border:0;outline:0;background:transparent;
    box-sizing:border-box;transform-origin:0 0;display:none;z-index:2;font-weight:bold`;
/** Milliseconds until an on-screen keyboard has closed. */
const SLIDE = 400;
/** `keyCode` of keys that an input method (IME) has handled. */
const COMPOSED = 229;

/** The page's only input element, placed over the text input that was touched, so that every keyboard and input method works. */
export class PageKeyboard implements Keyboard {
    private readonly element = document.createElement("input");
    private field: TextInput | null = null;
    private composing = false;

    constructor(
        private readonly screen: Screen,
        private readonly canvas: HTMLCanvasElement,
    ) {
        const { element } = this;
        element.style.cssText = STYLE;
        // Phones would begin an account's name with a capital letter and "correct" it.
        for (const aid of ["autocapitalize", "autocomplete", "autocorrect"]) element.setAttribute(aid, "off");
        element.addEventListener("compositionstart", () => (this.composing = true));
        element.addEventListener("compositionend", () => {
            this.composing = false;
            this.cut();
        });
        element.addEventListener("input", () => !this.composing && this.cut());
        element.addEventListener("blur", () => this.leave());
        element.addEventListener("keydown", event => {
            event.stopPropagation();
            // Safari ends the composition before the key event that confirms it, and marks that event only by its `keyCode`.
            if (!event.isComposing && event.keyCode !== COMPOSED) this.onKey(event);
        });
        document.body.append(element);
        TextInput.keyboard = this;
    }

    private onKey(event: KeyboardEvent): void {
        const { field } = this;
        const enter = event.key === "Enter";
        if (!field || (!enter && event.key !== "Tab")) return;
        event.preventDefault();
        if (field.next) this.open(field.next);
        else if (enter) {
            this.element.blur();
            field.submit?.();
        }
    }

    get isOpen(): boolean {
        return this.field !== null;
    }

    open(field: TextInput): void {
        this.leave();
        this.field = field;
        const { element, screen } = this;
        const { a, b, c, d, tx, ty } = field.worldTransform;
        const { offsetLeft: left, offsetTop: top } = this.canvas;
        const matrix = [a, b, c, d].map(part => part * screen.scale);
        element.type = field.masked ? "password" : "text";
        element.value = field.text;
        element.enterKeyHint = field.next ? "next" : "done";
        Object.assign(element.style, {
            display: "block",
            width: `${field.width}px`,
            height: `${field.height}px`,
            font: `bold ${field.shown.size}px ${FONT}`,
            color: field.colour,
            transform: `matrix(${matrix},${left + tx * screen.scale},${top + ty * screen.scale})`,
        });
        field.shown.visible = false;
        // The browser scrolls the page if the keyboard would cover the field.
        element.focus();
    }

    close(field: TextInput): void {
        if (this.field !== field) return;
        this.field = null;
        this.element.style.display = "none";
        this.element.blur();
        setTimeout(() => this.settle(), SLIDE);
        if (field.destroyed) return;
        field.shown.visible = true;
        field.type(this.element.value);
    }

    /** Closes the field with what was typed so far. */
    leave(): void {
        if (this.field) this.close(this.field);
    }

    /** The keyboard is closed: undoes the browser's scrolling, and resizes the stage if the window changed meanwhile. */
    private settle(): void {
        if (!this.field) scrollTo(0, 0);
        this.screen.fit();
    }

    private cut(): void {
        const text = this.field?.cut(this.element.value);
        if (text !== undefined && text !== this.element.value) this.element.value = text;
    }
}
