/*
 * Shows the number of recorded heroes for each main attribute above the list of rewards.
 * initilize() writes the counts, resets the scroller and fills it; refresh() only fills it, which
 * is enough after a claim.
 */
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { CollectProxy } from "../../model/town/CollectProxy";
import type { CollectVO } from "../../model/town/CollectVO";
import { ConsultProxy } from "../../model/town/ConsultProxy";
import { BookText } from "./BookText";
import { CollectItem } from "./CollectItem";

/** How many heroes are recorded, and what that brings. */
export class CollectUI extends LayoutEUI {
    declare readonly txtTotal: Label;
    declare readonly btnClose: Image;
    private readonly scroll = new ListScroller<CollectVO>();

    constructor() {
        super("COLLECT_UI");
        this.scroll.setPosition(186, 146, 588, 314);
        this.scroll.setRender(CollectItem, { kind: "vertical", gap: 6 });
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        // The position in numList is the attribute's index: a 5 at index 2 becomes the name
        // ATT_NAME[2] followed by ：5.
        const counts = ConsultProxy.instance.numList.map((count, main) => `${Lang.ATT_NAME[main]}：${count}`);
        this.txtTotal.text = Lang.load(BookText.COLLECTED) + counts.join("  ");
        this.scroll.reset();
        this.refresh();
    }

    refresh(): void {
        // The copy gives the scroller an array of its own, so changes to its order or length do
        // not reach the proxy's list.
        this.scroll.dataList = [...CollectProxy.instance.list];
    }
}
