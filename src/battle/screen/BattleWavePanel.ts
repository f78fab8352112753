/*
 * Ties a wave handler to its display in the top right corner of the battle. Every update steps the
 * handler and then draws its state, and a tap on the option button opens a pause panel that is
 * built once, together with this one.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { place } from "../../engine/Place";
import type { ABattle } from "../ABattle";
import type { WaveHandler } from "../wave/WaveHandler";
import { BattlePausePanel } from "./BattlePausePanel";
import { BattleWaveUI } from "./BattleWaveUI";

/** Shows when the next wave comes, and steps the wave handler. */
export class BattleWavePanel extends ScenePanel<BattleWaveUI> {
    protected override readonly view = BattleWaveUI;
    private readonly pause: BattlePausePanel;

    constructor(
        readonly handler: WaveHandler,
        battle: ABattle,
    ) {
        super(false);
        this.pause = new BattlePausePanel(battle);
    }

    initilize(title: string): void {
        // Comes before any write to `_ui`, as in the other panels here.
        this.show();
        this._ui.txtTitle.text = title;
    }

    update(): void {
        // Stepped before it is drawn, so the dial shows this frame's state and not that of the
        // last.
        this.handler.update();
        this._ui.waveSeq.showWave(this.handler);
    }

    override layout(): void {
        super.layout();
        place(this._ui, { right: 0, top: 0 });
    }

    override onPanel({ nameType }: PanelEvent<BattleWaveUI>): void {
        if (nameType === "btnOption") this.pause.show();
    }

    override destroy(): void {
        super.destroy();
        // The handler came from outside but ends here, so its creator must not use it afterwards.
        this.handler.destroy();
        this.pause.destroy();
    }
}
