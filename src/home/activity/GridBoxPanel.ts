/*
 * Turns touches on the box window into moves on the grid model of ActivityProxy and has the view
 * redraw from that model. A chosen box is turned, opened in the model, saved and only then drawn;
 * a prize, if the move yields one, is announced after that. The panel keeps no game state of its
 * own, so hearts, points and boxes come from the model each time.
 */
import { Drop } from "../../config/ids/Reward";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
import type { RewardVO } from "../../model/good/RewardVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ConfirmFrame } from "../../ui/frames/ConfirmFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { TipManager } from "../../ui/tips/TipManager";
import { ActivityPanel } from "./ActivityPanel";
import { ActivityText } from "./ActivityText";
import type { GridBoxItem } from "./GridBoxItem";
import { GridBoxUI } from "./GridBoxUI";

/** From the worst to the best. */
const DROPS = [Drop.GRID_LOW, Drop.GRID_MIDDLE, Drop.GRID_HIGH];

/** Twelve boxes with points and hearts; at the third heart the points are worth a prize. */
export class GridBoxPanel extends ActivityPanel<GridBoxUI> {
    protected override readonly view = GridBoxUI;

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    protected override refresh(): void {
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<GridBoxUI, GridBoxItem>): void {
        // Every name other than these two closes the window, so a newly registered button needs
        // its own branch here.
        if (nameType === "selectItem") this.open(data);
        else if (nameType === "btnReward") this.showPrizes();
        else this.close();
    }

    private showPrizes(): void {
        const names = DROPS.map(id => row("drop", id).dropNameWithRate);
        TipManager.instance.show("PAPER", Lang.load(ActivityText.GRID_REWARDS, Ink.good, ...names));
    }

    /** Saves before showing what is inside, so that reloading the page cannot close the box again. */
    private open(item: GridBoxItem): void {
        const { grid } = ActivityProxy.instance;
        // An open box is passed over before the hearts are checked, so touching it with none left
        // shows no message.
        if (item.box.isActive) return;
        if (grid.leftHeart <= 0) {
            EffectManager.addPopLang(ActivityText.GRID_HEARTS_GONE);
            return;
        }
        Layers.setLock(true, this);
        SoundManager.audio.play("AUDIO_ROTATE");
        item.turn(async () => {
            Layers.setLock(false, this);
            const prize = grid.open(item.box);
            // Copied before the wait, so the total announced later is the one that belongs to this
            // move.
            const { curScore } = grid;
            await StoreProxy.instance.saveAwait();
            // The window may have closed during the save. The move is stored by then, and only the
            // drawing is dropped.
            if (!this.isOpen) return;
            item.refresh();
            this._ui.refresh();
            // An empty list is truthy and still reaches showResult, which then reports that there
            // was no score; a missing prize skips the announcement.
            if (prize) this.showResult(prize, curScore);
            if (item.box.isHeart) EffectManager.addScreenColor(Ink.bad, 500, "AUDIO_FAIL");
            else EffectManager.addScreenColor(Ink.good, 500, "AUDIO_REWARD");
        });
    }

    private showResult(prize: RewardVO[], score: number): void {
        if (!prize.length) {
            EffectManager.addPopLang(ActivityText.GRID_NO_SCORE);
            return;
        }
        ConfirmFrame.instance.create(Lang.load(ActivityText.GRID_TOTAL, Ink.good, score), () => RewardGetFrame.instance.create(prize));
    }
}
