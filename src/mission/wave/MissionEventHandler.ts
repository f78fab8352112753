/*
 * Creates the events of a battle from pairs of numbers and starts them when their wave comes out.
 * The wave event only sets off an event's own delay; after that the event lives on the calls of
 * `update`. Events reach back to this handler for what they share: the dark layer, the dialog and
 * the battle.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { WaveBattle } from "../../battle/build/MissionBuild";
import { ConstData } from "../../core/ConstData";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { stepAll } from "../../core/stepAll";
import { Image } from "../../engine/Image";
import { Tween } from "../../engine/Tween";
import { EVENTS } from "./events";
import { MissionEvent_Dialog_Panel } from "./MissionEvent_Dialog_Panel";
import { MissionEventObj } from "./MissionEventObj";

/** The events of a mission: reinforcements, fire, stones and weather. */
export class MissionEventHandler {
    private readonly _list: MissionEventObj[];
    private _dark: Image | null = null;
    private _dialog: MissionEvent_Dialog_Panel | null = null;

    constructor(
        readonly battle: WaveBattle,
        events: readonly (readonly number[])[],
    ) {
        // Each entry is a pair of event id and wave. The classes take no constructor arguments, so
        // `initilize` has to follow before an event can be used.
        this._list = events.map(([id, wave]) => {
            const event = this.createObj(id);
            event.initilize(this, id, wave);
            return event;
        });
        EventManager.addListener(EventName.WAVE_OUT, this.listenWave, this);
    }

    createObj(id: number): MissionEventObj {
        const name = `MissionEvent${id}_Obj`;
        // Id 102 looks up "./MissionEvent102_Obj.ts" and in it the export `MissionEvent102_Obj`.
        // If either is absent, the base class stands in.
        return new (EVENTS[`./${name}.ts`]?.[name] ?? MissionEventObj)();
    }

    listenWave({ data: wave }: GameEvent<number>): void {
        // Several events may belong to the same wave, and all of them start, each after its own
        // random delay.
        for (const event of this._list) if (event.wave === wave) event.execute();
    }

    update(): void {
        stepAll(this._list);
    }

    /** Darkens the field for bad weather, only once. */
    changeDark(): void {
        if (this._dark) return;
        this._dark = new Image("UI_LOCK_BG_jpg");
        this._dark.width = 2 * ConstData.DESIGN_WIDTH;
        this._dark.height = ConstData.DESIGN_HEIGHT;
        this._dark.alpha = 0;
        BattleManager.instance.layer.bg.addChild(this._dark);
        Tween.get(this._dark).to({ alpha: 0.5 }, 1500);
    }

    /**
     * Created on first use and then shared, so a later announcement takes over the same panel.
     */
    get dialogPanel(): MissionEvent_Dialog_Panel {
        this._dialog ??= new MissionEvent_Dialog_Panel();
        return this._dialog;
    }

    destroy(): void {
        // Needs the same method and context as when the listener was added, or a later wave would
        // still reach this handler.
        EventManager.removeListener(EventName.WAVE_OUT, this.listenWave, this);
        for (const event of this._list) event.destroy();
        this._list.length = 0;
        this._dialog?.destroy();
    }
}
