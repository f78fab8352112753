import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { BattleOrderPanel } from "./BattleOrderPanel";
import { BattleStarPanel } from "./BattleStarPanel";
import type { MissionScreen } from "./MissionScreen";

type Stage = Pick<MissionScreen, "star" | "handleOption">;

/** The top bar of a stage whose stars can be won, with the orders to the heroes. */
export abstract class AStagePanel<View extends LayoutEUI, Battle extends Stage = Stage> extends ScenePanel<View> {
    readonly order = new BattleOrderPanel();
    private _star: BattleStarPanel | null = null;

    constructor(protected readonly battle: Battle) {
        super(false);
    }

    /** Shows the star conditions. */
    starPop(): void {
        this._star ??= new BattleStarPanel();
        this._star.initilize(this.battle.star!.list);
    }

    /** Called when the battle has its result. */
    clean(): void {
        this.close();
        this.order.setVisible(false);
    }

    override get UI(): View {
        return this._ui;
    }

    override destroy(): void {
        super.destroy();
        this.order.destroy();
        this._star?.destroy();
    }
}
