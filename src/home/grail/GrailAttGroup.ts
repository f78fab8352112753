/*
 * Shows a grail's attributes as a column of rows that are built once and reused by each call of
 * show().
 */
import type { AttData } from "../../config/AttData";
import { Box } from "../../engine/Box";
import type { GrailVO } from "../../model/grail/GrailVO";
import { GrailWashItem } from "./GrailWashItem";

/**
 * Attributes past this count are not shown.
 */
const MOST = 6;

/** The attributes of a grail below each other. */
export class GrailAttGroup extends Box {
    private readonly items = Array.from({ length: MOST }, () => this.addChild(new GrailWashItem()));

    constructor(private readonly gap: number) {
        super();
    }

    /** `barOf` gives the texture of each attribute's bar. */
    show({ baseInfo }: GrailVO, atts: readonly AttData[], barOf?: (att: AttData) => string): void {
        // Walks the rows, not the attributes, so that rows left over from a longer list are
        // hidden. With a gap of 30 the third row sits at y = 60.
        this.items.forEach((item, i) => {
            const att = atts[i];
            item.visible = !!att;
            item.y = att ? this.gap * i : 0;
            if (!att) return;
            item.initData(att, baseInfo.getAttInfo(att.id, att.per)!);
            if (barOf) item.imgBar.source = barOf(att);
        });
    }
}
