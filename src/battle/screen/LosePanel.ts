import { Feature } from "../../config/ids/Feature";
import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SceneParam } from "../../core/scene/SceneParam";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import type { ABattle } from "../ABattle";
import { LoseUI } from "./LoseUI";

/** What each advice needs: heroes are fed, dressed, their troops trained, and items packed. */
const NEEDS = [Feature.FEED_HEROES, null, Feature.TRAIN_TROOPS, Feature.BATTLE_PACK];

/** The battle is lost: the way out, and advice for the next time. */
export class LosePanel extends CenterPanel<LoseUI> {
    protected override readonly view = LoseUI;
    /** The advice leads to the place in the town where it can be followed. */
    private open_jumphome = false;

    constructor(private battle: ABattle | null) {
        super(true, 0.75);
    }

    initilize(kind: number, jumpHome = false): void {
        this.open_jumphome = jumpHome;
        this.show();
        this._ui.initilize(
            kind,
            NEEDS.map(need => !need || UnlockProxy.instance.isOpen(need)),
        );
    }

    override onPanel({ nameType, data }: PanelEvent<LoseUI, number>): void {
        if (nameType === "btnClose") this.battle?.handleQuit();
        else if (nameType === "changeModule") this.changeModule(data);
    }

    changeModule(advice: number): void {
        if (!this.open_jumphome) {
            this.battle?.handleQuit();
            return;
        }
        const module = advice < 3 ? "btnBarrack" : "btnPack";
        void SceneManager.instance.create(SceneID.HOME, { type: SceneParam.SHOW_MODULE, data: module }, true);
    }

    override destroy(): void {
        super.destroy();
        this.battle = null;
    }
}
