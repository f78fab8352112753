/*
 * Builds the horizontal list of day gifts and the claim button. The value object and the scroller
 * are open to the owning panel, which refreshes them after a claim.
 */
import { App } from "../../config/ids/App";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { snum } from "../../core/snum";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { PhoneProxy } from "../../model/phone/PhoneProxy";
import { PhoneSevenItem } from "./PhoneSevenItem";

/** The seven gifts in a row. */
export class PhoneSevenUI extends LayoutEUI {
    declare readonly btnGet: Button;
    declare readonly btnClose: Image;
    /**
     * The same shared object that the rows look up, so a claim made through it is seen by both.
     */
    readonly vo = PhoneProxy.instance.getVO(App.SEVEN_DAYS);
    readonly scroll = new ListScroller<snum>();

    constructor() {
        super("PHONE_SEVEN_UI");
        this.scroll.setPosition(15, 92, 760, 194);
        // The row runs sideways, so vertical scrolling is switched off.
        this.scroll.scrollPolicyV = "off";
        this.scroll.setRender(PhoneSevenItem, { kind: "horizontal", gap: 5 });
        // Entry 0 is left out because days are counted from 1. The slice holds the same counter
        // objects as the full list, which the rows need in order to find their day.
        this.scroll.dataList = this.vo.list.slice(1);
        this.addChild(this.scroll);
        this.initBtnTouch([this.btnGet]);
        this.initDisplayTouch([this.btnClose]);
    }
}
