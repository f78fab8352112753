/*
 * Shows the day's tasks in a vertical list, which the panel fills on opening and after every
 * successful claim.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { UnionTaskProxy } from "../../model/union/UnionTaskProxy";
import type { UnionTaskVO } from "../../model/union/UnionTaskVO";
import { UnionTaskItem } from "./UnionTaskItem";

export class UnionTaskUI extends LayoutEUI {
    declare readonly btnClose: Image;
    private readonly scroll = new ListScroller<UnionTaskVO>();

    constructor() {
        super("UNION_TASK_UI");
        this.scroll.setPosition(110, 107, 740, 390);
        this.scroll.setRender(UnionTaskItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    /** What waits to be taken comes first. */
    initilize(): void {
        // sort works in place on the array that the proxy hands out. Tasks with equal sortIndex
        // keep their order, as the sort is stable.
        this.scroll.dataList = UnionTaskProxy.instance.list.sort((one, other) => other.sortIndex - one.sortIndex);
    }
}
