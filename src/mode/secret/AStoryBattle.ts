/*
 * Supplies the setup, the way out and the cleanup shared by the story battles that extend it. A
 * subclass calls prepare from its own initilize, and teardown lets the base class finish before it
 * releases the boss bar.
 */
import { ConstRole } from "../../battle/ConstRole";
import { ManaManager } from "../../battle/manager/ManaManager";
import { BattleBossPanel } from "../../battle/screen/BattleBossPanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { AModeBattle } from "../AModeBattle";

/** A battle of the story: it cannot be left, and shows a health bar for its boss. */
export abstract class AStoryBattle<Data = unknown> extends AModeBattle<Data> {
    /**
     * Exists from construction on, but shows nobody until a role has been handed to it.
     */
    protected readonly _bar = new BattleBossPanel();

    protected prepare(title: string): void {
        this.useStandard();
        ManaManager.instance.setFull(ConstRole.CAMP_ENEMY);
        this.showTitle(title, false);
    }

    override handleQuit(): void {
        void SceneManager.instance.create(SceneID.HOME, null, true);
    }

    override destroy(): void {
        super.destroy();
        this._bar.destroy();
    }
}
