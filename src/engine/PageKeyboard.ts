import type { Container } from "pixi.js";
import type { Screen } from "./Screen";
import { Stage } from "./Stage";
import { type Keyboard, TextInput } from "./TextInput";
import { FONT } from "./TextLook";

/** The transition keeps browsers from colouring what they have filled in. */
const STYLE = `position:absolute;left:0;top:0;margin:0;padding:0 10px;border:0;outline:0;background:transparent;
    box-sizing:border-box;transform-origin:0 0;display:none;z-index:2;font-weight:bold;transition:background-color 0s 1e6s`;
/** Milliseconds until an on-screen keyboard has closed. */
const SLIDE = 400;
/** `keyCode` of keys that an input method (IME) has handled. */
const COMPOSED = 229;

/** Input elements of the page, placed over the text inputs, so that every keyboard, input method and password manager works. */
export class PageKeyboard implements Keyboard {
    /** For all fields but those of logins: a password manager would save whatever is typed into an element that once held a password. */
    private readonly common = this.makeElement();
    /** The elements of the login on the screen. They are removed with its window: browsers then offer to save the password. */
    private readonly login = new Map<TextInput, HTMLInputElement>();
    private field: TextInput | null = null;
    private composing = false;

    constructor(
        private readonly screen: Screen,
        private readonly canvas: HTMLCanvasElement,
    ) {
        document.body.append(this.common);
        TextInput.keyboard = this;
    }

    /** `owner`: the only field that the element is for. */
    private makeElement(owner: TextInput | null = null): HTMLInputElement {
        const element = document.createElement("input");
        element.style.cssText = STYLE;
        // Only a tap opens a field: it may be covered.
        element.tabIndex = -1;
        // Phones would begin an account's name with a capital letter and "correct" it.
        for (const aid of ["autocapitalize", "autocomplete", "autocorrect"]) element.setAttribute(aid, "off");
        const read = (): void => {
            const field = owner ?? this.field;
            if (!field || this.composing) return;
            const text = field.cut(element.value);
            if (text !== element.value) element.value = text;
            // filled in by the browser
            if (field !== this.field) field.type(text);
        };
        element.addEventListener("compositionstart", () => (this.composing = true));
        element.addEventListener("compositionend", () => {
            this.composing = false;
            read();
        });
        element.addEventListener("input", read);
        // Chromium also sends both events to fields that it fills in while the focus is elsewhere.
        element.addEventListener("focus", () => owner && owner !== this.field && document.activeElement === element && this.open(owner));
        element.addEventListener("blur", () => (!owner || owner === this.field) && this.leave());
        element.addEventListener("keydown", event => {
            event.stopPropagation();
            // Safari ends the composition before the key event that confirms it, and marks that event only by its `keyCode`.
            if (!event.isComposing && event.keyCode !== COMPOSED) this.onKey(event);
        });
        return element;
    }

    private onKey(event: KeyboardEvent): void {
        const { field } = this;
        const enter = event.key === "Enter";
        if (!field || (!enter && event.key !== "Tab")) return;
        event.preventDefault();
        if (field.next) this.open(field.next);
        else if (enter) {
            this.leave();
            field.submit?.();
        }
    }

    get isOpen(): boolean {
        return this.field !== null;
    }

    open(field: TextInput): void {
        this.leave();
        if (field.form.some(({ masked }) => masked)) this.showLogin(field.form);
        this.field = field;
        const element = this.elementOf(field);
        this.place(element, field);
        show(element, true);
        element.enterKeyHint = field.next ? "next" : "done";
        field.shown.visible = false;
        // The browser scrolls the page if the keyboard would cover the field.
        element.focus();
    }

    private elementOf(field: TextInput): HTMLInputElement {
        return this.login.get(field) ?? this.common;
    }

    /** Browsers fill in a whole login at once, so all its elements are there while one is written in. */
    private showLogin(fields: readonly TextInput[]): void {
        if (!this.login.has(fields[0])) {
            this.endLogin();
            const form = document.createElement("form");
            form.addEventListener("submit", event => event.preventDefault());
            // As "new-password", browsers would make one up that the game refuses.
            const secret = fields.filter(({ masked }) => masked).length > 1 ? "off" : "current-password";
            for (const field of fields) {
                const element = this.makeElement(field);
                element.type = field.masked ? "password" : "text";
                element.name = field.masked ? "password" : "username";
                element.autocomplete = field.masked ? secret : "username";
                this.login.set(field, element);
                form.append(element);
                show(element, false);
            }
            document.body.append(form);
        }
        for (const [field, element] of this.login) this.place(element, field);
    }

    private endLogin(): void {
        for (const { form } of this.login.values()) form?.remove();
        this.login.clear();
    }

    private place(element: HTMLInputElement, field: TextInput): void {
        const { screen } = this;
        const { a, b, c, d, tx, ty } = field.worldTransform;
        const { offsetLeft: left, offsetTop: top } = this.canvas;
        const matrix = [a, b, c, d].map(part => part * screen.scale);
        if (element.value !== field.text) element.value = field.text;
        Object.assign(element.style, {
            width: `${field.width}px`,
            height: `${field.height}px`,
            font: `bold ${field.shown.size}px ${FONT}`,
            color: field.colour,
            transform: `matrix(${matrix},${left + tx * screen.scale},${top + ty * screen.scale})`,
        });
    }

    close(field: TextInput): void {
        if (this.field !== field) return;
        this.field = null;
        const element = this.elementOf(field);
        element.blur();
        show(element, false);
        setTimeout(() => this.settle(), SLIDE);
        if (field.destroyed) return;
        field.shown.visible = true;
        field.type(element.value);
    }

    /** Closes the field with what was typed so far. */
    leave(): void {
        if (this.field) this.close(this.field);
    }

    /** Called for each frame: elements go with the window that they belong to. */
    update(): void {
        if (this.field && !isSeen(this.field)) this.leave();
        if (this.login.size && ![...this.login.keys()].some(isSeen)) this.endLogin();
    }

    /** The keyboard is closed: undoes the browser's scrolling, and resizes the stage if the window changed meanwhile. */
    private settle(): void {
        if (!this.field) scrollTo(0, 0);
        this.screen.fit();
    }
}

/** Hidden elements of a login stay where they are, as browsers only fill in what is laid out. */
function show({ style, form }: HTMLInputElement, on: boolean): void {
    Object.assign(style, { display: on || form ? "block" : "none", opacity: on ? 1 : 0, pointerEvents: on ? "auto" : "none" });
}

const isSeen = (node: Container): boolean => node === Stage.root || (node.visible && node.parent !== null && isSeen(node.parent));
