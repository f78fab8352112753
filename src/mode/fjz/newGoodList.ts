import { ListScroller } from "../../core/comp/ListScroller";
import type { ListItem } from "../../engine/List";
import type { FjzGoodVO } from "./FjzGoodVO";

/** The goods below each other, in the middle of a window. */
export function newGoodList(item: new () => ListItem<FjzGoodVO>, y: number, height: number): ListScroller<FjzGoodVO> {
    const scroller = new ListScroller<FjzGoodVO>();
    scroller.setPosition(90, y, 780, height);
    scroller.setRender(item, { kind: "vertical", gap: 5 });
    return scroller;
}
