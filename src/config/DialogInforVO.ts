import { BaseInforVO, type BaseInforVORow } from "./BaseInforVO";
import type { DialogData } from "./DialogData";
import { ParseUtils } from "./ParseUtils";

export interface DialogInforVORow extends BaseInforVORow {
    /**
     * Lines joined by a capital H; a line is speaker&name&left&content. The speaker is a picture key without "_png"
     * ("ROLE_ICON12") or "SECRET"; left 1 stands on the left. No field holds a capital H or "&".
     */
    list: string;
}

/** A dialogue shown before a battle, in a guide or by a secret. */
export class DialogInforVO extends BaseInforVO {
    readonly list: DialogData[];

    constructor(row: DialogInforVORow) {
        super(row);
        this.list = ParseUtils.newDialog(row.list);
    }
}
