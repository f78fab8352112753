/*
 * Draws the skills as a scrolling grid of three columns, with the player's merit in txtNum.
 * Calling initilize assigns the list and then refreshes, while refresh alone redraws the tiles and
 * the merit, which suffices after a skill has been learned.
 */
import { Good } from "../../config/ids/Good";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import type { UnionAttVO } from "../../model/lord/UnionAttVO";
import { UnionAttItem } from "./UnionAttItem";

export class UnionAttUI extends LayoutEUI {
    declare readonly txtNum: Label;
    declare readonly btnClose: Image;
    private readonly scroll = new ListScroller<UnionAttVO>();

    constructor() {
        super("UNION_ATT_UI");
        this.scroll.setPosition(115, 146, 730, 350);
        this.scroll.setRender(UnionAttItem, { kind: "tile", columns: 3, gap: 35, rowGap: 30 });
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        // The list is assigned on each showing; later refreshes rely on the same skill objects
        // having changed in place.
        this.scroll.dataList = LordProxy.instance.vo.gongfa.list;
        this.refresh();
    }

    refresh(): void {
        this.scroll.refresh();
        this.txtNum.text = String(GoodProxy.instance.getNum(Good.MERIT));
    }
}
