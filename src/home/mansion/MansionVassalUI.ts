/*
 * Shows the vassals in a vertical list, or another group in its place when there are none. The
 * vassals belong to the proxy, so refresh() has to be called after each change to them.
 */
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { VassalProxy } from "../../model/hero/VassalProxy";
import type { VassalVO } from "../../model/hero/VassalVO";
import { HelpTip } from "../../ui/tips/HelpTip";
import { MansionText } from "./MansionText";
import { MansionVassalItem } from "./MansionVassalItem";

/** The vassals, the rare ones first. */
export class MansionVassalUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly groupMain: Box;
    declare readonly groupNone: Box;
    private readonly scroll = new ListScroller<VassalVO>();

    constructor() {
        super("MANSION_VASSAL_UI");
        HelpTip.create(this.btnHelp, Lang.load(MansionText.VASSAL_HELP));
        this.scroll.setPosition(30, 50, 740, 400);
        this.scroll.setRender(MansionVassalItem, { kind: "vertical", gap: 5 });
        this.groupMain.addChild(this.scroll);
    }

    refresh(): void {
        const { list } = VassalProxy.instance;
        // Sorts in place the array handed out by the proxy; the scroller then gets a copy of it.
        list.sort((a, b) => rankOf(b) - rankOf(a));
        this.scroll.dataList = [...list];
        this.groupNone.visible = !list.length;
        this.groupMain.visible = list.length > 0;
    }
}

/**
 * Rarity weighs 1000, status 100 and a star 1. Rarity 1 with 3 stars and status 0 gives 2003,
 * ahead of rarity 0 with 3 stars and status 1 at 1103.
 */
const rankOf = ({ heroInfo, star, status }: VassalVO): number => 1000 * (heroInfo.rare + 1) + star.v + 100 * status;
