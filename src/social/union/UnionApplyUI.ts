/*
 * Lists the applicants and swaps the column titles for a notice when there are none. Both
 * initilize and remove end in refresh, which reads the scroller's own list, so the view needs no
 * count of its own.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { UnionApplyData } from "../../net/req/union/UnionApplyData";
import { UnionApplyItem } from "./UnionApplyItem";

export class UnionApplyUI extends LayoutEUI {
    declare readonly groupNone: Box;
    declare readonly groupTitle: Box;
    readonly scroll = new ListScroller<UnionApplyData>();

    constructor() {
        super("UNION_APPLY_UI");
        this.scroll.setPosition(22, 37, 776, 330);
        this.scroll.setRender(UnionApplyItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
    }

    initilize(applicants: UnionApplyData[]): void {
        this.scroll.dataList = applicants;
        this.scroll.reset();
        this.refresh();
    }

    remove(applicant: UnionApplyData): void {
        this.scroll.removeData(applicant);
        this.refresh();
    }

    /**
     * Exactly one of the two groups is visible; removing the last applicant brings up groupNone.
     */
    private refresh(): void {
        this.groupTitle.visible = this.scroll.dataList.length > 0;
        this.groupNone.visible = !this.groupTitle.visible;
    }
}
