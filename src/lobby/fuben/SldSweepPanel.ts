/*
 * Carries a sweep from the chosen amount to the reward window. `show` proposes the tries that are
 * left, the player changes the number in the UI, and the OK button starts `sweep`. That method
 * settles the entries, announces the change, saves, and then shows the rewards.
 */
import type { DropInforVO } from "../../config/goods/DropInforVO";
import type { HonorGoal } from "../../config/ids/Progress";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import type { FubenNumVO } from "../../model/fuben/FubenNumVO";
import { sweep } from "../../model/fuben/useEntry";
import { StoreProxy } from "../../net/store/StoreProxy";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { SldSweepUI } from "./SldSweepUI";

/** Asks for a number of entries and grants their rewards at once, without battles. */
export class SldSweepPanel extends CenterPanel<SldSweepUI> {
    protected override readonly daily = true;

    /** `honor`: the achievement for which each entry counts; `refresh`: refreshes the window behind. */
    constructor(
        protected readonly _vo: FubenNumVO,
        private readonly honor: HonorGoal,
        private readonly refresh: () => void,
    ) {
        super(true);
        this.open_mask_touch = true;
    }

    override show(): void {
        super.show();
        this._ui.setAmount(this._vo.leftEnterNum);
    }

    override onPanel({ nameType }: PanelEvent<SldSweepUI>): void {
        if (nameType === "btnOK") void this.sweep(this._ui.amount);
    }

    /**
     * Used in place of a `view` class, because this UI needs the dungeon in its constructor.
     */
    protected override newUI(): SldSweepUI {
        return new SldSweepUI(this._vo);
    }

    /**
     * Protected, so a subclass can sweep for other drops by overriding this getter.
     */
    protected get drop(): DropInforVO {
        return this._vo.dropInfo;
    }

    private async sweep(amount: number): Promise<void> {
        // The bare name calls the imported function, not this method. An empty result ends here
        // and leaves the panel open.
        const rewards = sweep(this._vo, amount, this.drop, this.honor);
        if (!rewards) return;
        EventManager.dispatchEvent(EventName.REFRESH_FUBEN);
        // The rewards wait for the save; if it rejects, no reward window appears and the panel
        // stays open.
        await StoreProxy.instance.saveAwait();
        RewardGetFrame.instance.create(rewards);
        this.refresh();
        this.close();
    }
}
