/*
 * Offers three rarities of hero tokens to tick and an OK button. Each touch goes through refresh,
 * which renews selectArr and the button together, so the panel can read selectArr without asking
 * the options.
 */
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { DepotText } from "./DepotText";
import { ResolveMenuItem } from "./ResolveMenuItem";

export class TokenResolveUI extends LayoutEUI {
    declare readonly btnOK: Button;
    declare readonly btnClose: Image;
    /** Rarities, counted from 1. */
    selectArr: number[] = [];
    /**
     * The first option has index 1, y 187 and colour 3; the last has index 3, y 277 and colour 5.
     * The index is what ends up in selectArr.
     */
    private readonly options = [0, 1, 2].map(rare =>
        ResolveMenuItem.add(
            this,
            rare + 1,
            Lang.load(DepotText.TOKENS_OF, null, Lang.RARE_NAME[rare]),
            420,
            187 + 45 * rare,
            () => this.refresh(),
            ConstData.COLOR[rare + 3],
        ),
    );

    constructor() {
        super("TOKEN_RESOLVE_UI");
        this.initBtnTouch([this.btnOK]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        // Old ticks are cleared without a callback, so the refresh below is what empties selectArr
        // and disables the button.
        for (const option of this.options) option.isChoose = false;
        this.refresh();
    }

    private refresh(): void {
        this.selectArr = ResolveMenuItem.chosen(this.options);
        this.btnOK.enabled = this.selectArr.length > 0;
    }
}
