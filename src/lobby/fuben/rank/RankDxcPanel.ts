import { FubenProxy } from "../../../model/fuben/FubenProxy";
import { ARankBoardPanel } from "./ARankBoardPanel";
import { RankDxcUI } from "./RankDxcUI";
import type { RankFubenPanel } from "./RankFubenPanel";

/** The board of the maze. */
export class RankDxcPanel extends ARankBoardPanel {
    constructor(parent: RankFubenPanel) {
        super(parent, 5);
    }

    protected get level(): number {
        return FubenProxy.instance.getVO(5).curInfo.id - 1;
    }

    protected newUI(): RankDxcUI {
        return new RankDxcUI();
    }
}
