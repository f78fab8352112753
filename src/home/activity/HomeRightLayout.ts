/*
 * Builds the column of activity buttons and keeps it in order. layout asks chooseButtons which
 * offers apply and creates their buttons; after that update steps them and closes the gaps when
 * some have left. The conditions are evaluated only in layout, so an offer that becomes available
 * later appears with the next call of it. The list array stays the same object throughout and is
 * emptied in place.
 */
import { Activity } from "../../config/ids/Activity";
import { Counter } from "../../config/ids/Counter";
import { Feature } from "../../config/ids/Feature";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { stepAll } from "../../core/stepAll";
import type { Box } from "../../engine/Box";
import { settle } from "../../engine/Place";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { OnlineProxy } from "../../model/option/OnlineProxy";
import { IndentProxy } from "../../model/pay/IndentProxy";
import { SevenProxy } from "../../model/task/SevenProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { UnlockManager } from "../../model/unlock/UnlockManager";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { ActivitySevenBtn } from "./ActivitySevenBtn";
import { ActivityTimeBtn } from "./ActivityTimeBtn";
import type { HomeActivityBtn } from "./HomeActivityBtn";
import { OnlineRewardBtn } from "./OnlineRewardBtn";
import { PayFirstBtn } from "./PayFirstBtn";
import { PayFreshBtn } from "./PayFreshBtn";
import { TimeboxBtn } from "./TimeboxBtn";

/** Buttons below each other in a column. */
const ROWS = 3;
/**
 * Distance between neighbouring buttons, both across and down.
 */
const STEP = 65;

/** The buttons of everything currently on offer: presents, goals, dated activities and packs. */
export class HomeRightLayout implements IRender {
    private readonly list: HomeActivityBtn[] = [];

    constructor(private readonly container: Box) {
        this.layout();
        GameCore.render.add(this, true);
    }

    /** Creates the buttons anew, for what is available today. */
    layout(): void {
        // The old buttons go first, or they would stay in the container beside the new ones. Their
        // windows are destroyed with them.
        this.clean();
        this.list.push(...chooseButtons());
        for (const button of this.list) this.container.addChild(button);
        this.refreshPos();
    }

    update(): void {
        // A copy of the number, taken before the step, so that the comparison below notices
        // removed buttons.
        const { length } = this.list;
        stepAll(this.list);
        if (this.list.length < length) this.refreshPos();
    }

    /** Fills the columns from the top, beginning at the right edge. */
    private refreshPos(): void {
        // With seven buttons there are three columns. Index 0 stands at x 30 + 65 * 2 = 160, index
        // 3 begins the next column at x 95, and index 6 stands alone at x 30, all three at y 30.
        const columns = Math.ceil(this.list.length / ROWS);
        this.list.forEach((button, i) => {
            button.position.set(30 + STEP * (columns - 1 - Math.floor(i / ROWS)), 30 + STEP * (i % ROWS));
        });
        // Comes after the loop, since the container's extent depends on where the buttons now
        // stand.
        settle(this.container);
    }

    private clean(): void {
        // splice(0) empties the list and hands over its former entries, so no destroyed button
        // remains in it.
        for (const button of this.list.splice(0)) button.destroy();
    }

    destroy(): void {
        // Leaves the render loop before the buttons are destroyed, so that no later step reaches
        // them.
        GameCore.render.remove(this);
        this.clean();
    }
}

/** The buttons in display order. */
function* chooseButtons(): Generator<HomeActivityBtn> {
    // Says whether the given floor of the tower is finished; most offers wait for one.
    const passed = (floor: number): boolean => HellProxy.instance.isFinish(floor);
    const isPayOpen = UnlockManager.isPayOpen();
    const { roulette, pay, grid, party, hellGrow } = ActivityProxy.instance;
    const page = ActivityProxy.instance.getInfo(Activity.OUTSIDE_PAGE);
    const birds = ActivityProxy.instance.getInfo(Activity.BIRD_ARENA);
    const { fresh, timebox } = IndentProxy.instance;

    // The order of these lines is the order on screen: the first button yielded takes the top of
    // the rightmost column, and moving a line moves its button.
    if (OnlineProxy.instance.curInfo && passed(1)) yield new OnlineRewardBtn();
    if (!SevenProxy.instance.markVO.isFinish && passed(2)) yield new ActivitySevenBtn();
    // The page entry can be missing, so it is tested before its properties are read.
    if (page && UnlockProxy.instance.isOpen(Feature.PHONE) && !page.isBanChannel && page.isOpen) yield new ActivityTimeBtn(page);
    if (isPayOpen && !MarkProxy.instance.isFinish(Counter.FIRST_PAY_GIFT)) yield new PayFirstBtn();
    if (passed(18) && fresh.isActive) yield new PayFreshBtn();
    // Unlike the dated offers below, the pass is not tested for isOpen and stays until all its
    // floors are claimed.
    if (isPayOpen && !hellGrow.isAllGet) yield new ActivityTimeBtn(hellGrow.baseInfo, true);
    if (isPayOpen && passed(19) && pay.baseInfo.isOpen && !pay.isAllGet) yield new ActivityTimeBtn(pay.baseInfo);
    if (isPayOpen && passed(22) && party.baseInfo.isOpen) yield new ActivityTimeBtn(party.baseInfo, true);
    // Without hearts no further box can be opened, so the button is left out even while the
    // activity runs.
    if (passed(15) && grid.baseInfo.isOpen && grid.leftHeart > 0) yield new ActivityTimeBtn(grid.baseInfo, true);
    if (passed(20) && roulette.baseInfo.isOpen && !roulette.isAllGet) yield new ActivityTimeBtn(roulette.baseInfo, true);
    if (timebox.isActive && !timebox.isCooldown) yield new TimeboxBtn();
    if (birds && UnlockProxy.instance.isOpen(Feature.BIRDS)) yield new ActivityTimeBtn(birds, true);
}
