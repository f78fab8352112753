/*
 * Shows the members it is given as a vertical list of candidate rows. It applies no filter of its
 * own, so the caller must leave out the present leader beforehand. Each initilize replaces the
 * list and resets the scroller.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { UnionMemberData } from "../../model/union/UnionMemberData";
import { UnionCessionItem } from "./UnionCessionItem";

export class UnionCessionUI extends LayoutEUI {
    declare readonly btnClose: Image;
    private readonly scroll = new ListScroller<UnionMemberData>();

    constructor() {
        super("UNION_CESSION_UI");
        this.scroll.setPosition(115, 132, 730, 338);
        this.scroll.setRender(UnionCessionItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(members: UnionMemberData[]): void {
        this.scroll.dataList = members;
        this.scroll.reset();
    }
}
