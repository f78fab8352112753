/*
 * Holds the scrolling list of members, one UnionMemberItem per row, and sorts it whenever it is
 * filled.
 */
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { UnionMemberData } from "../../model/union/UnionMemberData";
import { UnionMemberItem } from "./UnionMemberItem";

export class UnionMemberUI extends LayoutEUI {
    readonly scroll = new ListScroller<UnionMemberData>();

    constructor() {
        super("UNION_MEMBER_UI");
        this.scroll.setPosition(20, 38, 780, 330);
        this.scroll.setRender(UnionMemberItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
    }

    /** The members who did most for the guild come first. */
    initilize(members: UnionMemberData[]): void {
        // Sorts the caller's array itself, not a copy, by falling sortIndex: 10, 30, 20 becomes
        // 30, 20, 10.
        this.scroll.dataList = members.sort((one, other) => other.sortIndex - one.sortIndex);
    }
}
