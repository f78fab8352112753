/*
 * A row for one member, adding a touchable btnOK to what AMemberItem lays out.
 */
import type { Button } from "../../engine/Button";
import { AMemberItem } from "./AMemberItem";

/** Somebody who could lead the guild. */
export class UnionCessionItem extends AMemberItem {
    declare readonly btnOK: Button;

    constructor() {
        super("UNION_CESSION_ITEM");
        this.initBtnTouch([this.btnOK]);
    }
}
