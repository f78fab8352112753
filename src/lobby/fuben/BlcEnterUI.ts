/*
 * Shows the state of the daily climb: a row of floors, the rewards of the next one and the price
 * of a restart. The parts are built once in the constructor, while `initilize` reads the dungeon
 * afresh and can be called again at any time, as the panel does after a restart. Button names
 * reach the panel, which decides what a tap does.
 */
import { Dungeon } from "../../config/ids/Dungeon";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { HelpTip } from "../../ui/tips/HelpTip";
import { BlcEnterItem } from "./BlcEnterItem";
import { showPrice } from "./checkEntry";
import { FubenText } from "./FubenText";

const FLOORS = 5;
/**
 * Floors stand in one row: x runs 197, 313, 429, 545, 661 for indexes 0 to 4.
 */
const CELLS = { x: 197, y: 156, gap: 116 };

export class BlcEnterUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly btnReset: Button;
    declare readonly btnEnter: Button;
    declare readonly txtNeed: Label;
    declare readonly btnClose: Image;
    declare readonly groupNext: Box;
    /** Stands there when no floor is left. */
    declare readonly groupDone: Box;
    private readonly items: BlcEnterItem[];
    private readonly rewards: RewardGroup;
    /**
     * Field values are set right after `super()` returns, so the constructor can already use `vo`
     * for the help text.
     */
    private readonly vo = FubenProxy.instance.getVO(Dungeon.BLC);

    constructor() {
        super("BLC_ENTER_UI");
        HelpTip.create(this.btnHelp, this.vo.baseInfo.des);
        this.items = Array.from({ length: FLOORS }, (_, index) => {
            const item = this.addChild(new BlcEnterItem(index));
            item.position.set(CELLS.x + index * CELLS.gap, CELLS.y);
            return item;
        });
        this.rewards = new RewardGroup(4, 0, 322, 70, 0.75, true, this);
        this.initBtnTouch([this.btnReset, this.btnEnter]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        const { isFinish, curInfo, curPrice, status, curNum, maxEnterNum, cur } = this.vo;
        this.groupNext.visible = !isFinish;
        this.groupDone.visible = isFinish;
        // A finished climb has no next floor, so the group gets null instead of a reward list.
        this.rewards.show(isFinish ? null : curInfo.rewardArr);
        showPrice(this.txtNeed, curPrice);
        this.btnReset.text = Lang.load(FubenText.RESET, null, status);
        // Needs both an unused restart and at least one cleared floor. With `curNum` 1 of 2 and
        // `cur` 0 the button stays off, since the climb is still at its start.
        this.btnReset.enabled = curNum.v < maxEnterNum && cur.v > 0;
        this.btnEnter.enabled = !isFinish;
        for (const item of this.items) item.refresh(cur.v);
    }
}
