/*
 * Shows a scrolling list of chat lines above an input field and a send button. The list follows
 * new lines as long as the player is near its end; `onScroll` notes when the player has moved
 * away, and `showNew` respects that.
 */
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { TextInput } from "../../engine/TextInput";
import type { ChatData } from "../../model/chat/ChatData";
import { ChatItem } from "./ChatItem";
import { ChatText } from "./ChatText";

/** Pixels scrolled up from the end beyond which new lines no longer scroll the list down. */
const READING = 65;

export abstract class AChatUI extends LayoutEUI {
    /**
     * Filled by the base constructor from the skin; without `declare` the field definition would
     * reset it to undefined.
     */
    declare readonly txtInput: TextInput;
    declare readonly btnSend: Button;
    protected readonly scroll = new ListScroller<ChatData>();
    /**
     * True while the player is reading older lines.
     */
    private isChanged = false;

    constructor(skin: string, x: number, y: number, height: number) {
        super(skin);
        this.scroll.setPosition(x, y, 500, height);
        this.scroll.setRender(ChatItem, { kind: "vertical", gap: 5 });
        this.scroll.on("change", this.onScroll, this);
        this.addChild(this.scroll);
        this.txtInput.hint = Lang.load(ChatText.INPUT_HINT);
        this.initBtnTouch([this.btnSend]);
        this.initForm([this.txtInput], this.btnSend);
    }

    initilize(): void {
        this.txtInput.text = "";
    }

    showLines(lines: ChatData[]): void {
        this.scroll.dataList = lines;
        this.goBottom();
        // Cleared last, since moving the list may itself trigger `onScroll`.
        this.isChanged = false;
    }

    /** Shows new lines, and scrolls to them unless the player is reading older ones. */
    showNew(): void {
        // Remembered before the refresh, because a longer list raises `maxV` and `onScroll` could
        // then take a player at the end for one who is reading.
        const { isChanged } = this;
        this.scroll.refresh(true);
        if (!isChanged) this.goBottom();
        this.isChanged = isChanged;
    }

    showRest(seconds: number): void {
        this.btnSend.text = seconds > 0 ? String(seconds) : Lang.load(ChatText.SEND);
        // The button stays locked while it shows the remaining seconds.
        this.btnSend.enabled = seconds <= 0;
    }

    private goBottom(): void {
        this.scroll.reset();
        this.scroll.scrollV = this.scroll.maxV;
    }

    private onScroll(): void {
        // With `maxV` at 1000, a position of 934 counts as reading, while 935 still follows new
        // lines.
        this.isChanged = this.scroll.scrollV < this.scroll.maxV - READING;
    }
}
