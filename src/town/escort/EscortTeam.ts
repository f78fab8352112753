import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { Box } from "../../engine/Box";
import type { VassalVO } from "../../model/hero/VassalVO";
import { VassalItem } from "../../ui/items/VassalItem";

const MOST = 7;
const GAP = 86;

/** The places of an escort's vassals, in the middle of their ground. */
export class EscortTeam {
    private readonly items: VassalItem[];

    constructor(private readonly ground: Box) {
        this.items = ArrayUtils.createNumArr(MOST).map(() => ground.addChild(new VassalItem()));
    }

    /** A fixed number of places; those without a vassal stay empty. */
    show(vassals: readonly (VassalVO | null)[], places: number): void {
        const left = (this.ground.width - GAP * places) / 2;
        this.items.forEach((item, i) => {
            item.initData(vassals[i] ?? null);
            item.visible = i < places;
            item.x = left + GAP * i;
        });
    }

    get ids(): number[] {
        return [...new Set(this.items.flatMap(({ vo }) => vo?.roleInfo.id ?? []))];
    }
}
