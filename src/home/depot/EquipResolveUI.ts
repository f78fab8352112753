/*
 * Lets the player pick level bands and one of several filters, which share the same place and are
 * shown one at a time. The bands stay ticked when the filter changes, while the filter that comes
 * up starts with no ticks. The panel reads chooseList and curItem from here when a touch on the OK
 * button of a filter reaches it.
 */
import type { Container } from "pixi.js";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Image } from "../../engine/Image";
import { DepotText } from "./DepotText";
import { EquipResolveTypeItem } from "./EquipResolveTypeItem";
import { ResolveMenuItem } from "./ResolveMenuItem";

/** Levels at the left, one of five filters at the right. */
export class EquipResolveUI extends LayoutEUI {
    declare readonly btnChange: Image;
    declare readonly btnClose: Image;
    /**
     * The index of a text is the index of its band in the panel, so the texts must follow that
     * order. The callback looks up curItem at the time of the touch, when the filters below have
     * been built.
     */
    private readonly bands = Lang.load(DepotText.LEVEL_RANGES)
        .split("&")
        .map((text, i) => ResolveMenuItem.add(this, i, text, 283, 132 + 36 * i, () => this.curItem.refresh()));
    private readonly kinds = [0, 1, 2, 3, 4].map(kind => this.addKind(kind));
    private cur = 0;

    constructor() {
        super("EQUIP_RESOLVE_UI");
        this.initDisplayTouch([this.btnChange, this.btnClose]);
    }

    get chooseList(): number[] {
        return ResolveMenuItem.chosen(this.bands);
    }

    get hasChoose(): boolean {
        return this.chooseList.length > 0;
    }

    get curItem(): EquipResolveTypeItem {
        return this.kinds[this.cur];
    }

    initilize(): void {
        for (const band of this.bands) band.isChoose = false;
        // Opening the window goes back to the first filter, whichever was shown last.
        this.showKind(0);
    }

    private showKind(kind: number): void {
        // Must come before the loop, since curItem is looked up through cur.
        this.cur = kind;
        for (const item of this.kinds) item.visible = item === this.curItem;
        this.curItem.initilize();
    }

    private addKind(kind: number): EquipResolveTypeItem {
        const item = new EquipResolveTypeItem(kind, this);
        item.position.set(503, 85);
        return this.addChild(item);
    }

    protected override onDown(part: Container): void {
        // Changing the filter is settled inside the view; other parts go on to the base class.
        if (part === this.btnChange) this.changeKind();
        else super.onDown(part);
    }

    private changeKind(): void {
        // Wraps round after the last filter: from 4 it goes to (4 + 1) % 5 = 0.
        this.showKind((this.cur + 1) % this.kinds.length);
        SoundManager.audio.play("AUDIO_DIALOG");
    }
}
