import { FubenProxy } from "../../../model/fuben/FubenProxy";
import { ARankBoardPanel } from "./ARankBoardPanel";
import { RankFjzUI } from "./RankFjzUI";
import type { RankFubenPanel } from "./RankFubenPanel";

/** The board of the ambush. */
export class RankFjzPanel extends ARankBoardPanel {
    constructor(parent: RankFubenPanel) {
        super(parent, 4);
    }

    protected get level(): number {
        return FubenProxy.instance.getVO(4).cur.v - 1;
    }

    protected newUI(): RankFjzUI {
        return new RankFjzUI();
    }
}
