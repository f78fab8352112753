import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { TextInput } from "../../engine/TextInput";
import type { RewardVO } from "../../model/good/RewardVO";
import { GmMailItem } from "./GmMailItem";

const LIST = { x: 532, y: 124, w: 360, h: 280 };

/** A letter and, beside it, what is attached. */
export abstract class AGmMailUI extends LayoutEUI {
    declare readonly txtTitle: TextInput;
    declare readonly txtContent: TextInput;
    declare readonly txtGood: TextInput;
    declare readonly btnClose: Button;
    declare readonly btnAdd: Button;
    declare readonly btnSend: Button;
    readonly scroll = new ListScroller<RewardVO>();

    constructor(skin: string) {
        super(skin);
        this.scroll.setPosition(LIST.x, LIST.y, LIST.w, LIST.h);
        this.scroll.setRender(GmMailItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
        this.initBtnTouch([this.btnClose, this.btnAdd, this.btnSend]);
    }

    /** All that a letter cannot be sent without, in the order of the request. */
    get fields(): TextInput[] {
        return [this.txtTitle, this.txtContent];
    }
}
