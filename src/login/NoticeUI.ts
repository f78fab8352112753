/*
 * Splits a text resource into announcements and shows one of them beside a column of tabs. The
 * tabs are made once, in the constructor, and each keeps its own text. Opening the panel and
 * tapping a tab both go through showEntry, which keeps selection, text and scroll position
 * together.
 */
import type { Container } from "pixi.js";
import { Channel } from "../config/ids/Channel";
import { LayoutEUI } from "../core/panel/LayoutEUI";
import { SoundManager } from "../core/sound/SoundManager";
import type { Image } from "../engine/Image";
import type { Label } from "../engine/Label";
import { Resources } from "../engine/Resources";
import type { Scroller } from "../engine/Scroller";
import { ChannelProxy } from "../platform/ChannelProxy";
import { NoticeItem } from "./NoticeItem";

export class NoticeUI extends LayoutEUI {
    declare readonly scroller: Scroller;
    declare readonly txtContent: Label;
    declare readonly btnClose: Image;
    private readonly items: readonly NoticeItem[];

    constructor() {
        super("NOTICE_UI");
        const file = ChannelProxy.instance.curInfo.id === Channel.RZ ? "notice200_txt" : "notice_txt";
        // A missing file counts as an empty text, which still splits into one entry, so there is
        // one tab without a title.
        this.items = (Resources.getRes<string>(file) ?? "").split("###").map((entry, i) => {
            // "News&Hello" gives the title "News" and the content "Hello". Without "&" the content
            // is empty, and anything after a second "&" is dropped.
            const [title, content = ""] = entry.trim().split("&");
            const item = new NoticeItem(title, content);
            // Tabs stand 75 apart: the first at y = 85, the third at 235.
            item.position.set(87, 85 + 75 * i);
            return this.addChild(item);
        });
        this._scaleable = false;
        this.initDisplayTouch([this.btnClose, ...this.items]);
    }

    showEntry(index: number): void {
        // An index outside the list leaves all tabs unselected and the text empty.
        for (const [i, item] of this.items.entries()) item.selected = i === index;
        this.txtContent.textFlow = this.items[index]?.content ?? "";
        // A scroll still under way could carry the new text off its top, so it is stopped before
        // the position is set to 0.
        this.scroller.stopAnimation();
        this.scroller.scrollV = 0;
    }

    protected override onDown(part: Container): void {
        if (!(part instanceof NoticeItem)) return void super.onDown(part);
        // A tap on the open tab changes nothing, so the reader keeps the place in the text.
        if (part.selected) return;
        this.showEntry(this.items.indexOf(part));
        SoundManager.audio.play("AUDIO_TAB");
    }
}
