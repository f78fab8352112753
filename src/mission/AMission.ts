/*
 * Adds numbered waves, a pause panel and the option for automatic skills to the battle of
 * barracks. The order in `initilize` matters: the base builds the barracks and panels, `overInit`
 * creates the waves, and `start` sets the first one going. From then on wave and option events
 * reach the battle through listeners that last until `destroy`.
 */
import { BattleManager } from "../battle/BattleManager";
import type { WaveHandler } from "../battle/wave/WaveHandler";
import { Setting } from "../config/ids/Setting";
import { EventManager, type GameEvent } from "../core/EventManager";
import { EventName } from "../core/EventName";
import { SceneID } from "../core/scene/SceneID";
import { SceneManager } from "../core/scene/SceneManager";
import { OptionProxy } from "../model/option/OptionProxy";
import { ABarrackBattle } from "./ABarrackBattle";
import { BattleMissionPanel } from "./screen/BattleMissionPanel";
import { MissionPausePanel } from "./screen/MissionPausePanel";

/** A battle of barracks in which the enemies come in numbered waves; the last one decides. */
export abstract class AMission<Data = unknown> extends ABarrackBattle<Data> {
    /** Created by `overInit`. */
    declare wave: WaveHandler;
    /**
     * Narrows the type only; the object is the one that `newMain` returned to the base class.
     */
    declare main: BattleMissionPanel;
    protected _option: MissionPausePanel | null = null;

    override initilize(): void {
        super.initilize();
        EventManager.addListener(EventName.WAVE_OUT, this.onWaveOut, this);
        EventManager.addListener(EventName.REFERSH_OPTION, this.refreshOption, this);
        this.overInit();
        this.start();
    }

    protected newMain(): BattleMissionPanel {
        return new BattleMissionPanel(this);
    }

    /** Creates the waves and the rest of this battle. */
    protected abstract overInit(): void;

    /**
     * Needs the `wave` that `overInit` has made. A subclass may put off both steps, for example
     * until a dialog has ended.
     */
    protected start(): void {
        this.wave.startCur();
        this._active = true;
    }

    protected override overUpdate(): void {
        super.overUpdate();
        this.main.update();
    }

    /**
     * If a wave comes out while all barracks are free, the player gets the same countdown as after
     * the death of the last hero.
     */
    protected onWaveOut(): void {
        if (!BattleManager.isEnd && this.barrack.isAllFree) this._count.show();
    }

    override handleQuit(): void {
        void SceneManager.instance.create(SceneID.WORLD, null, true);
    }

    /**
     * Runs on a change of any option and simply reads the setting again; the event tells
     * subclasses which option it was.
     */
    protected refreshOption(_event: GameEvent<number>): void {
        const auto = OptionProxy.instance.isOpen(Setting.AUTO_SKILLS);
        for (const hero of this.barrack.heroRole) hero.skill.open_auto = auto;
    }

    override handleOption(): void {
        // The panel is built at the first pause and used again at later ones.
        this._option ??= new MissionPausePanel(this);
        this._option.show();
    }

    override destroy(): void {
        super.destroy();
        EventManager.removeListener(EventName.WAVE_OUT, this.onWaveOut, this);
        EventManager.removeListener(EventName.REFERSH_OPTION, this.refreshOption, this);
        this._option?.destroy();
    }
}
