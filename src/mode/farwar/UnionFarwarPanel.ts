/*
 * Runs the map of the guild war and the windows over it. Taps come in through onPanel: some names
 * are handled here, and the rest go to openSide. Choosing a stage fetches the state first, redraws
 * the map and only then opens the entry window.
 */
import { Lang } from "../../config/Lang";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { openSide } from "../../home/modules";
import { WindowSet } from "../../home/WindowSet";
import { FarwarProxy } from "../../model/union/FarwarProxy";
import type { FarwarVO } from "../../model/union/FarwarVO";
import { UnionProxy } from "../../model/union/UnionProxy";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { FarwarEnterPanel } from "./FarwarEnterPanel";
import { FarwarRewardPanel } from "./FarwarRewardPanel";
import { FarwarText } from "./FarwarText";
import { UnionFarwarUI } from "./UnionFarwarUI";

/** The map of the guild war. */
export class UnionFarwarPanel extends ScenePanel<UnionFarwarUI> {
    protected override readonly view = UnionFarwarUI;
    protected override readonly daily = true;
    private readonly windows = new WindowSet();
    /**
     * Both windows are made at their first use, then kept and filled again until destroy.
     */
    private enter: FarwarEnterPanel | null = null;
    private reward: FarwarRewardPanel | null = null;

    constructor() {
        super(false);
    }

    override layout(): void {
        super.layout();
        // Claiming in FarwarRewardPanel sends this event, so the dot changes while the map stays
        // as it is.
        this.listen(EventName.REFRESH_RED_DOT, this._ui.refreshDot, this._ui);
    }

    /** The guild war is reset daily. */
    protected override enterDay(): Promise<boolean> {
        return FarwarProxy.instance.fetchState();
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent<UnionFarwarUI, FarwarVO>): void {
        if (nameType === "btnClose") this.leave();
        else if (nameType === "btnBox") this.showReward();
        else if (nameType === "selectTown") void this.selectTown(data);
        else openSide(nameType, this.windows);
    }

    /** The player may have lost his guild meanwhile. */
    private leave(): void {
        void SceneManager.instance.create(UnionProxy.instance.data ? SceneID.UNION : SceneID.HOME);
    }

    private showReward(): void {
        this.reward ??= new FarwarRewardPanel();
        this.reward.show();
    }

    /** Asks first for what the others have won or begun since the map was opened. */
    private async selectTown(stage: FarwarVO): Promise<void> {
        // A won stage is turned away without a fetch. _active is tested after the await, as the
        // panel may have been left while the answer was on its way.
        if (stage.isFinish || !(await FarwarProxy.instance.fetchState()) || !this._active) return;
        this._ui.initilize();
        // Tests the same object a second time, so a win by others is noticed here only if
        // fetchState writes it into the existing stages instead of replacing them.
        if (stage.isFinish) return;
        // A lock doesn't bar the way; it only puts a question before the entry window.
        if (stage.isLock) PromptFrame.instance.create(Lang.load(FarwarText.ASK_TAKE_OVER), () => this.showEnter(stage));
        else this.showEnter(stage);
    }

    private showEnter(stage: FarwarVO): void {
        this.enter ??= new FarwarEnterPanel();
        this.enter.initilize(stage);
    }

    override destroy(): void {
        this.windows.destroy();
        this.enter?.destroy();
        this.reward?.destroy();
        super.destroy();
    }
}
